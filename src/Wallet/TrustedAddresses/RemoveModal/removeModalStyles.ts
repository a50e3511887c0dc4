import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp } from '@/core/config';

export const removeModalStyles = StyleSheet.create({
  form: { gap: height(14) },
  question: { textAlign: 'center' },
  name: { fontFamily: fontFamily.Roboto700, fontSize: sp(16), textAlign: 'center' },
  delete: { borderColor: Colors.ERROR },
  deleteTitle: { color: Colors.ERROR },
});
