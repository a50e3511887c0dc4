import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

export const codeWordStyles = StyleSheet.create({
  help: { gap: height(12) },
  topic: { gap: height(3) },
  heading: { ...Font.font, fontFamily: fontFamily.Roboto700, lineHeight: sp(18) },
  text: { ...Font.font, fontSize: sp(13), lineHeight: sp(17) },
  markRow: { flexDirection: 'row' },
  markBox: { width: width(17), height: width(17), alignItems: 'center', justifyContent: 'center' },
  mark: { width: width(5), height: width(5), borderRadius: width(5), backgroundColor: Colors.SECONDARY_TEXT_COLOR },
  markText: { flex: 1 },
  link: { alignSelf: 'flex-start' },
  linkText: { color: Colors.BLUE },
  field: { marginTop: height(16) },
  hint: { ...Font.fieldFont, marginTop: height(5) },
  button: { marginTop: height(20) },
});
