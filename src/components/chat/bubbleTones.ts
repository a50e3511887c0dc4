import { createContext } from 'react';

import { darkMode } from '@/core/config';

import { Colors } from '../theme/Colors';

/** The fill of a bubble, by who speaks or by what the service reports. */
export const bubbleFills = {
  own: { light: Colors.BACKGROUND, dark: darkMode.SECONDARY_COLOR },
  other: { light: '#B8DAFF', dark: darkMode.STATUS_BAR_COLOR },
  staff: { light: '#FAE4B3', dark: '#FAE4B3' },
  info: { light: Colors.LAVENDER, dark: Colors.MIDNIGHT_BLUE },
  success: { light: Colors.LIGHT_GREEN, dark: Colors.DARK_YELLOW_GREEN },
  danger: { light: Colors.PASTEL_PINK, dark: Colors.FUZI_WOOZI },
};

export type BubbleTone = keyof typeof bubbleFills;

/** Whether the bubble around a text is a dark one: that of the staff stays light in both themes. */
export const DarkBubbleContext = createContext(false);
