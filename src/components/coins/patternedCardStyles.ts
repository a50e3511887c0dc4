import { StyleSheet } from 'react-native';

import { width } from '@/core/config';

import { Colors } from '../theme/Colors';

/** A card of figures with a pattern behind them. */
export const patternedCardStyles = StyleSheet.create({
  card: { marginTop: width(2), borderRadius: width(4), overflow: 'hidden', backgroundColor: Colors.WHITE },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
});
