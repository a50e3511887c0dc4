import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { sp } from '@/core/config';

import { AppIcon, type IconName } from '../icons/AppIcon';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Icon } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { Touchable, type TouchableProps } from './Touchable';

export type IconButtonProps = Omit<TouchableProps, 'children'> & {
  iconName: IconName;
  /** The spoken name, which a glyph does not have. */
  label: string;
  /** In design points. Like `color`, it wins over `iconStyle`. */
  size?: number;
  color?: string;
  darkMode?: boolean;
  iconStyle?: StyleProp<TextStyle>;
};

export function IconButton({ iconName, size, color, darkMode, iconStyle, style, ...touchableProps }: IconButtonProps) {
  const isDark = useDarkLook(darkMode);

  return (
    <Touchable {...touchableProps} style={[styles.button, style, touchableProps.disabled && styles.disabled]}>
      <AppIcon
        name={iconName}
        style={[
          styles.icon,
          isDark && darkModeStyles.iconMainColor,
          iconStyle,
          color ? { color } : null,
          size ? { fontSize: sp(size) } : null,
        ]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  icon: Icon.icon,
});
