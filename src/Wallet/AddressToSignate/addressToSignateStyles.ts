import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Font } from '@/components/theme/theme';
import { height, sp, width } from '@/core/config';

export const addressToSignateStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BACKGROUND },
  column: { gap: width(16), padding: width(16) },
  cards: { flexGrow: 1, gap: width(8) },
  address: { ...Font.font, marginTop: height(4), lineHeight: sp(20) },
  spinner: { marginTop: height(24) },
});
