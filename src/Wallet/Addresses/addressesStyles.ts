import { StyleSheet } from 'react-native';

import { floatingButtonRoom } from '@/components/buttons/FloatingButton';
import { Font } from '@/components/theme/theme';
import { fontFamily, height, sp, width } from '@/core/config';

export const addressesStyles = StyleSheet.create({
  tab: { flex: 1 },
  notice: { padding: width(16) },
  rows: { paddingTop: 1, paddingHorizontal: width(16), paddingBottom: floatingButtonRoom },

  question: { ...Font.font, lineHeight: sp(20), textAlign: 'center' },
  addressesLeft: {
    ...Font.font,
    marginTop: height(8),
    fontFamily: fontFamily.Roboto700,
    fontSize: sp(18),
    textAlign: 'center',
  },
  types: { marginTop: height(16) },
  segwitNote: { ...Font.fieldFont, marginTop: height(4), lineHeight: sp(16) },
  generate: { marginTop: height(24) },
});
