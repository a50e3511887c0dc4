import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

export const signUpStyles = StyleSheet.create({
  link: { ...Font.fieldFont, color: Colors.BLUE },

  checklist: { marginTop: height(10), gap: height(4) },
  rule: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  dot: { width: sp(5), height: sp(5), borderRadius: sp(3), backgroundColor: Colors.SECONDARY_TEXT_COLOR },
  metDot: { backgroundColor: Colors.GREEN },
  ruleText: { ...Font.fieldFont, flex: 1 },
  metText: { color: Colors.GREEN },

  documents: {
    paddingHorizontal: width(12),
    paddingTop: height(12),
    paddingBottom: height(6),
    borderRadius: width(4),
    backgroundColor: Colors.BACKGROUND,
  },
  documentsLead: { ...Font.fieldFont, marginBottom: height(4), lineHeight: sp(16), color: Colors.TEXT_COLOR },
  document: { justifyContent: 'center', minHeight: Math.max(24, height(26)) },

  notice: { ...Font.font, lineHeight: sp(20), textAlign: 'center' },
  email: { fontFamily: fontFamily.Roboto700 },
  countdown: { ...Font.fieldFont, fontVariant: ['tabular-nums'] },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: width(16) },
  support: { marginLeft: 'auto' },
});
