import { StyleSheet } from 'react-native';

import { floatingButtonRoom } from '@/components/buttons/FloatingButton';
import { width } from '@/core/config';

export const tradingOffersStyles = StyleSheet.create({
  screen: { flex: 1 },
  online: { flexDirection: 'row', alignItems: 'center', gap: width(8), minHeight: 44, paddingHorizontal: width(16) },
  listAbovePlus: { paddingBottom: floatingButtonRoom },
});
