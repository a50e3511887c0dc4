import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp } from '@/core/config';

export const codeWordStyles = StyleSheet.create({
  help: { gap: height(12) },
  topic: { gap: height(3) },
  heading: { ...Font.font, fontFamily: fontFamily.Roboto700, lineHeight: sp(18) },
  text: { ...Font.font, fontSize: sp(13), lineHeight: sp(17) },
  link: { alignSelf: 'flex-start' },
  linkText: { color: Colors.BLUE },
  field: { marginTop: height(16) },
  hint: { ...Font.fieldFont, marginTop: height(5) },
  paragraph: { marginBottom: height(12), lineHeight: sp(19) },
  // As high as the fields in which the word is created.
  wordBox: { height: Math.max(46, height(50)) },
  eyeSlot: { paddingHorizontal: 0 },
  eye: { width: 44, height: '100%' },
  button: { marginTop: height(20) },
});
