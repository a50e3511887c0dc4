import type { ReactNode } from 'react';
import ContentLoader, { Rect } from 'react-content-loader/native';
import { StyleSheet, View } from 'react-native';

import { useDarkLook } from '@/components/theme/useDarkLook';
import { darkMode, lightMode, width as scaled } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Sizes are in design points, also those of the shapes. */
type Props = {
  width: number;
  height: number;
  children: ReactNode;
  speed?: number;
  backgroundColor?: string;
  foregroundColor?: string;
};

/** Shimmering shapes in place of what is loading. */
export function LoaderAdaptive({ width, height, ...settings }: Props) {
  const palette = useDarkLook() ? darkMode : lightMode;
  const frame = { width: scaled(width), height: scaled(height), viewBox: `0 0 ${width} ${height}` };

  return (
    <ContentLoader
      {...frame}
      speed={2}
      backgroundColor={palette.LOADER_BACK_COLOR}
      foregroundColor={palette.LOADER_FORE_COLOR}
      {...settings}
    />
  );
}

/** Lies over the whole statistics card. With `hasPrice` it leaves the place of the price free. */
export function LoaderExchangeStatistic({ hasPrice }: { hasPrice: boolean }) {
  const t = useTranslate();

  return (
    <View accessible role="progressbar" aria-label={t('added.loading')} style={StyleSheet.absoluteFill}>
      <LoaderAdaptive width={382} height={100}>
        {!hasPrice && <Rect x={10} y={20} width={140} height={20} rx={2} />}
        <Rect x={10} y={60} width={60} height={20} rx={2} />
        <Rect x={90} y={60} width={60} height={20} rx={2} />
        <Rect x={220} y={20} width={150} height={12} rx={2} />
        <Rect x={220} y={44} width={150} height={12} rx={2} />
        <Rect x={220} y={69} width={150} height={12} rx={2} />
      </LoaderAdaptive>
    </View>
  );
}
