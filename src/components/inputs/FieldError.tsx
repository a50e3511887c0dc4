import { Text, type StyleProp, type TextStyle } from 'react-native';

import { fieldStyles } from './fieldStyles';

/** The red line under a field; nothing without a text. */
export function FieldError({ error, style }: { error?: string | null; style?: StyleProp<TextStyle> }) {
  if (!error) return null;
  return (
    <Text role="alert" style={[fieldStyles.error, style]}>
      {error}
    </Text>
  );
}
