import { StyleSheet } from 'react-native';

import { disabledLook } from '../theme/disabledLook';
import { fieldLook } from '../theme/fieldLook';
import { Textarea as preset } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { TextInput, type TextInputProps } from './TextInput';
import { useFocusFlag } from './useFocusFlag';

/** The boxed input for several lines. A caller that passes `onFocus` draws the focus border itself. */
export function Textarea({ style, onEndEditing, ...props }: TextInputProps) {
  const isDark = useDarkLook(props.isDarkMode);
  const { isFocused, focusHandlers } = useFocusFlag(onEndEditing, props.disabled);

  return (
    <TextInput
      multiline
      {...focusHandlers}
      style={[styles.textarea, fieldLook(isDark, isFocused), props.disabled && disabledLook(isDark).ground, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  // Growing from a basis of nothing, it would lose its height in a column.
  textarea: { ...preset.textarea, minHeight: preset.textarea.height },
});
