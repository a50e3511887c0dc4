import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

export const CARD_GAP = width(10);

export const profileStyles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingHorizontal: width(16), paddingBottom: width(16) },
  cards: { gap: CARD_GAP, marginTop: CARD_GAP },
});
