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
      <RadioMark checked={checked} />
    </Touchable>
  );
}

/** The round mark alone. It only shows: the control around it is the radio. */
export function RadioMark({ checked, size = width(24) }: { checked: boolean; size?: number }) {
  const isDark = useDarkLook();
  const checkedRing = isDark ? darkModeStyles.blueBorderColor : styles.checkedRing;

  return (
    <View style={[styles.ring, circle(size), checked && checkedRing]}>
      {checked && <View style={[styles.dot, circle(size / 2), isDark && darkModeStyles.blueBackgroundColor]} />}
    </View>
  );
}

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(12), minHeight: 44 },
  label: { ...Font.font, flex: 1, minWidth: 0, fontSize: sp(16) },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: Colors.ICON_COLOR },
  checkedRing: { borderColor: Colors.BLUE },
  dot: { backgroundColor: Colors.BLUE },
});
