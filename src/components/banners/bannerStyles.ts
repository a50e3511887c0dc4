import { StyleSheet } from 'react-native';

import { fontFamily, sp, width } from '@/core/config';

import { Colors } from '../theme/Colors';

export const bannerStyles = StyleSheet.create({
  banner: {
    marginTop: width(8),
    paddingHorizontal: width(12),
    paddingVertical: width(8),
    borderRadius: width(8),
    backgroundColor: Colors.YELLOW,
  },
  margins: { marginHorizontal: width(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(12) },
  text: { fontFamily: fontFamily.Roboto700, fontSize: sp(12), lineHeight: sp(16), color: Colors.WHITE },
  label: { flex: 1 },
  timer: { fontVariant: ['tabular-nums'] },
});
