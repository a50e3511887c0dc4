import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Rect, Svg } from 'react-native-svg';

import { useDarkLook } from '@/components/theme/useDarkLook';
import { darkMode, lightMode, width as scaled } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Sizes are in design points, also those of the shapes. */
type Props = {
  width: number;
  height: number;
  children: ReactNode;
};

/** Shapes in place of what is loading, shimmering between two shades. */
export function LoaderAdaptive({ width, height, children }: Props) {
  const palette = useDarkLook() ? darkMode : lightMode;
  const frame = { width: scaled(width), height: scaled(height), viewBox: `0 0 ${width} ${height}` };
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true });
    const shimmer = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0)]));
    shimmer.start();
    return () => shimmer.stop();
  }, [opacity]);

  return (
    <View>
      <Svg {...frame} fill={palette.LOADER_BACK_COLOR}>
        {children}
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <Svg {...frame} fill={palette.LOADER_FORE_COLOR}>
          {children}
        </Svg>
      </Animated.View>
    </View>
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
