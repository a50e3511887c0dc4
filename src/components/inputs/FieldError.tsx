import { Text, type StyleProp, type TextStyle } from 'react-native';

import { useDarkLook } from '../theme/useDarkLook';
import { fieldStyles } from './fieldStyles';

/** The red line under a field; nothing without a text. */
export function FieldError({ error, style }: { error?: string | null; style?: StyleProp<TextStyle> }) {
  const isDark = useDarkLook();
  if (!error) return null;
  return (
    <Text role="alert" style={[fieldStyles.error, isDark && fieldStyles.darkError, style]}>
      {error}
    </Text>
  );
}
