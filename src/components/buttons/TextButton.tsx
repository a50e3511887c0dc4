import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { fontFamily, sp } from '@/core/config';

import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { useDarkLook } from '../theme/useDarkLook';
import { Touchable } from './Touchable';
import { usePressAfterEditing } from './usePressAfterEditing';

type Props = { title: string; onPress: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** A small action beside a field, drawn as its title alone. Like `Button`, it ends the editing first. */
export function TextButton({ title, onPress, disabled, style }: Props) {
  const isDark = useDarkLook();
  const press = usePressAfterEditing(disabled ? undefined : onPress);

  return (
    <Touchable disabled={disabled} onPress={press} style={style}>
      <Text style={[styles.title, isDark && darkModeStyles.blueColor, disabled && disabledLook(isDark).text]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fontFamily.Roboto500, fontSize: sp(14), color: Colors.BLUE },
});
