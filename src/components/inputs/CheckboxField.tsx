import { StyleSheet, Text, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';

import { sp, width } from '@/core/config';

import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';
import { CheckBox } from './CheckBox';
import { FieldError } from './FieldError';
import { fieldStyles as common } from './fieldStyles';

type Props = {
  text: string;
  value?: boolean;
  /** A press on the box; the caller flips its own flag. */
  onChange?: (event: GestureResponderEvent) => void;
  title?: string;
  error?: string | null;
  fieldStyles?: StyleProp<ViewStyle>;
  isDarkMode?: boolean;
};

/** A yes/no field of a form: a text with a check box at its right. */
export function CheckboxField({ text, value, onChange, title, error, fieldStyles, isDarkMode }: Props) {
  const isDark = useDarkLook(isDarkMode);

  return (
    <View style={fieldStyles}>
      {title ? <Text style={[common.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text> : null}
      <View style={checkboxFieldStyles.row}>
        <Text style={[checkboxFieldStyles.text, isDark && darkModeStyles.textWhiteColor]}>{text}</Text>
        <CheckBox label={text} checked={value} onPress={onChange} isDarkMode={isDark} />
      </View>
      <FieldError error={error} />
    </View>
  );
}

export const CheckboxFieldContainer = CheckboxField;

const checkboxFieldStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: width(15) },
  text: { ...Font.font, flex: 1, minWidth: 0, lineHeight: sp(20) },
});
