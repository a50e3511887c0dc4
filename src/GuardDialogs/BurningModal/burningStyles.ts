import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp } from '@/core/config';

export const burningStyles = StyleSheet.create({
  explanation: { ...Font.font, marginBottom: height(20), textAlign: 'center', fontSize: sp(15), lineHeight: sp(21) },
  field: { height: height(50) },
  paste: { ...Font.font, fontFamily: fontFamily.Roboto500, color: Colors.BLUE },
  save: { marginTop: height(24) },
  decline: { marginTop: height(8) },
  declineTitle: { fontSize: sp(14), color: Colors.SECONDARY_TEXT_COLOR },
});
