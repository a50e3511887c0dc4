import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Caption } from '@/components/texts';
import { sp, width } from '@/core/config';

import { paymentTypesOf } from '../rules/paymentTypes';
import type { P2POffer } from '../state/offerRecords';
import { PaymentMethodIcon } from './PaymentMethodIcon';

type Props = { offer: Pick<P2POffer, 'payment_types'>; style?: StyleProp<ViewStyle> };

/** The ways to pay an offer, each behind the glyph of its method, in a row that wraps. Nothing without any. */
export function PaymentTypeChips({ offer, style }: Props) {
  const types = paymentTypesOf(offer);
  if (types.length === 0) return null;

  return (
    <View style={[styles.chips, style]}>
      {types.map(({ mathodId, typeId, name }) => (
        <View key={`${mathodId}-${typeId}-${name}`} style={styles.chip}>
          <PaymentMethodIcon id={mathodId} />
          <Caption style={styles.name}>{name}</Caption>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: width(14), rowGap: sp(6) },
  chip: { flexDirection: 'row', alignItems: 'center', gap: width(5), maxWidth: '100%' },
  name: { flexShrink: 1 },
});
