import { StyleSheet, Text, View } from 'react-native';

import { sp, width } from '@/core/config';

import { Touchable } from '../buttons/Touchable';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

type Props = { label: string; checked: boolean; onPress: () => void };

/** One of several choices: its label and a round mark. The rows go into a view with the role "radiogroup". */
export function RadioRow({ label, checked, onPress }: Props) {
  const isDark = useDarkLook();

  return (
    <Touchable adjoins role="radio" aria-checked={checked} onPress={onPress} style={styles.row}>
      <Text style={[styles.label, isDark && darkModeStyles.textWhiteColor]}>{label}</Text>
      <View style={[styles.ring, checked && (isDark ? darkModeStyles.blueBorderColor : styles.checkedRing)]}>
        {checked && <View style={[styles.dot, isDark && darkModeStyles.blueBackgroundColor]} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(12), minHeight: 44 },
  label: { ...Font.font, flex: 1, minWidth: 0, fontSize: sp(16) },
  ring: {
    width: width(24),
    height: width(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: width(12),
    borderColor: Colors.ICON_COLOR,
  },
  checkedRing: { borderColor: Colors.BLUE },
  dot: { width: width(12), height: width(12), borderRadius: width(6), backgroundColor: Colors.BLUE },
});
