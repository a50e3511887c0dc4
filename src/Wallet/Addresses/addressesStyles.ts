import { StyleSheet } from 'react-native';

import { floatingButtonRoom } from '@/components/buttons/FloatingButton';
import { fontFamily, height, sp, width } from '@/core/config';

export const addressesStyles = StyleSheet.create({
  tab: { flex: 1 },
  notice: { padding: width(16) },
  rows: { paddingTop: 1, paddingHorizontal: width(16), paddingBottom: floatingButtonRoom },

  question: { lineHeight: sp(20), textAlign: 'center' },
  addressesLeft: { marginTop: height(8), fontFamily: fontFamily.Roboto700, fontSize: sp(18), textAlign: 'center' },
  types: { marginTop: height(16) },
  segwitNote: { marginTop: height(4), lineHeight: sp(16) },
  generate: { marginTop: height(24) },
});
