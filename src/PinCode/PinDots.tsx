import { View } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useIsDarkMode } from '@/store/hooks';

import { pinCodeStyles as styles } from './pinCodeStyles';
import { Shake } from './Shake';
import { PIN_LENGTH } from './usePinEntry';

const positions = Array.from({ length: PIN_LENGTH }, (_, position) => position);

export function PinDots({ count, isWrong }: { count: number; isWrong: boolean }) {
  const isDark = useIsDarkMode();

  const inactive = [styles.dot, isDark && styles.dimDot];
  const active = [
    styles.dot,
    styles.activeDot,
    isDark && darkModeStyles.blueBackgroundColor,
    isWrong && styles.wrongDot,
  ];

  return (
    <Shake isOn={isWrong}>
      <View
        accessible
        role="progressbar"
        aria-label="PIN"
        aria-valuemin={0}
        aria-valuemax={PIN_LENGTH}
        aria-valuenow={count}
        testID="pin-dots"
        style={styles.dots}
      >
        {positions.map((position) => (
          <View key={position} style={position < count ? active : inactive} />
        ))}
      </View>
    </Shake>
  );
}
