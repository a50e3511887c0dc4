/*
 * Picks the colours that a chart page is painted with, by theme and by kind of chart; the depth
 * chart differs from the price chart in the light theme only.
 */
import { Colors } from '@/components/theme/Colors';
import { darkMode } from '@/core/config';

import type { ChartColors } from './protocol';

const light: ChartColors = {
  background: Colors.WHITE,
  text: Colors.TEXT_COLOR,
  secondaryText: Colors.SECONDARY_TEXT_COLOR,
  line: Colors.BACKGROUND,
  accent: Colors.BLUE,
  up: Colors.GREEN,
  down: Colors.ERROR,
};

/**
 * `up` and `down` are not overridden, so they stay those of the light theme.
 */
const dark: ChartColors = {
  ...light,
  background: darkMode.BACKGROUND_FILL_COLOR,
  text: darkMode.TEXT_WHITE_COLOR,
  secondaryText: darkMode.SECONDARY_TEXT_COLOR,
  line: darkMode.SECONDARY_COLOR,
  accent: darkMode.BLUE_COLOR,
};

export const priceChartColors = (isDarkMode: boolean): ChartColors => (isDarkMode ? dark : light);

export const depthChartColors = (isDarkMode: boolean): ChartColors =>
  isDarkMode ? dark : { ...light, background: Colors.BACKGROUND, line: Colors.INPUT_BORDER_COLOR };
