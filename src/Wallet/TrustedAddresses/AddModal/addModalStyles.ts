import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { height, sp } from '@/core/config';

export const addModalStyles = StyleSheet.create({
  form: { gap: height(14) },
  warning: { ...Font.fieldFont, lineHeight: sp(16), color: Colors.ERROR },
  secure: { marginVertical: height(4) },
});
