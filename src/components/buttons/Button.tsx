import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { Spinner } from '../Spinner';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { Button as preset, Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { Touchable } from './Touchable';
import { usePressAfterEditing } from './usePressAfterEditing';

export type ButtonProps = {
  title?: string;
  onPress?: () => unknown;
  disabled?: boolean;
  /** Shows the busy indicator. The button can still be pressed unless it is also `disabled`. */
  isLoading?: boolean;
  darkMode?: boolean;
  noBorder?: boolean;
  transparent?: boolean;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  testID?: string;
};

export function Button({
  title,
  onPress,
  disabled,
  isLoading,
  darkMode,
  noBorder,
  transparent,
  style,
  styleText,
  testID,
}: ButtonProps) {
  const isDark = useDarkLook(darkMode);
  const press = usePressAfterEditing(disabled ? undefined : onPress);

  return (
    <Touchable
      label={title}
      aria-busy={isLoading}
      testID={testID}
      disabled={disabled}
      onPress={press}
      style={[
        styles.button,
        isDark && darkModeStyles.buttonWithBorder,
        style,
        disabled && disabledLook(isDark).ground,
        noBorder && styles.noBorder,
        transparent && styles.transparent,
      ]}
    >
      {/* The label keeps its place under the indicator, so that the button keeps its size. */}
      <Text
        numberOfLines={2}
        style={[
          styles.title,
          isDark && darkModeStyles.buttonTextColor,
          disabled && disabledLook(isDark).text,
          styleText,
          isLoading && styles.unseen,
        ]}
      >
        {title}
      </Text>
      {isLoading && <Spinner size="small" isDarkMode={isDark} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { ...preset.container, ...preset.buttonBorderRadius, ...preset.buttonLightTheme },
  noBorder: { borderWidth: 0 },
  transparent: { backgroundColor: Colors.TRANSPARENT },
  title: { ...Font.buttonFont, maxWidth: '100%' },
  unseen: { opacity: 0 },
});
