import { useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { pinCodeStyles as styles } from './pinCodeStyles';
import { PIN_LENGTH } from './usePinEntry';

const positions = Array.from({ length: PIN_LENGTH }, (_, position) => position);
const useNativeDriver = Platform.OS !== 'web';

const shake = (offset: Animated.Value) =>
  Animated.sequence(
    [14, -14, 9, -9, 4, 0].map((toValue) => Animated.timing(offset, { toValue, duration: 60, useNativeDriver })),
  );

export function PinDots({ count, isWrong }: { count: number; isWrong: boolean }) {
  const isDark = useIsDarkMode();
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isWrong) shake(offset).start();
  }, [isWrong, offset]);

  const inactive = [styles.dot, isDark && styles.dimDot];
  const active = [
    styles.dot,
    styles.activeDot,
    isDark && darkModeStyles.blueBackgroundColor,
    isWrong && styles.wrongDot,
  ];

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label="PIN"
      aria-valuemin={0}
      aria-valuemax={PIN_LENGTH}
      aria-valuenow={count}
      testID="pin-dots"
      style={[styles.dots, { transform: [{ translateX: offset }] }]}
    >
      {positions.map((position) => (
        <View key={position} style={position < count ? active : inactive} />
      ))}
    </Animated.View>
  );
}
