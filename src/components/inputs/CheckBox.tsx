import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';

import { sp, width } from '@/core/config';

import { Touchable } from '../buttons/Touchable';
import { AppIcon, type IconName } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';

type Props = {
  /** The spoken name: the text that stands beside the box. */
  label: string;
  checked?: boolean;
  /** The box does not toggle itself. */
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** "minus" marks a group of which only some members are ticked. */
  iconName?: IconName | null;
  isDarkMode?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CheckBox({ label, checked = false, onPress, disabled, iconName, isDarkMode, style }: Props) {
  const isDark = useDarkLook(isDarkMode);

  return (
    <Touchable
      role="checkbox"
      label={label}
      aria-checked={checked && iconName === 'minus' ? 'mixed' : checked}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, style, boxLook(checked, isDark)]}
    >
      <AppIcon name={iconName ?? 'check'} style={[styles.glyph, checked && styles.checkedGlyph]} />
    </Touchable>
  );
}

export const CheckBoxContainer = CheckBox;

/** The box alone, for a row that is the check box as a whole. */
export function CheckMark({ checked }: { checked: boolean }) {
  const isDark = useDarkLook();
  return (
    <View style={[styles.box, boxLook(checked, isDark)]}>
      <AppIcon name="check" style={[styles.glyph, checked && styles.checkedGlyph]} />
    </View>
  );
}

const boxLook = (checked: boolean, isDark: boolean) => [
  checked && styles.checkedBox,
  isDark && darkModeStyles.blueBorderColor,
  isDark && checked && darkModeStyles.checkboxColor,
];

const styles = StyleSheet.create({
  box: {
    width: sp(20),
    height: sp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: width(3),
    borderColor: Colors.ICON_COLOR,
  },
  checkedBox: { backgroundColor: Colors.BLUE, borderColor: Colors.BLUE },
  glyph: { fontSize: sp(12), color: Colors.TRANSPARENT },
  checkedGlyph: { color: Colors.WHITE },
});
