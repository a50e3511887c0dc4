import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { textStyles } from '@/components/typography/texts';
import { sp, width } from '@/core/config';

import { paymentTypesOf } from '../rules/paymentTypes';
import type { P2POffer } from '../state/offerRecords';
import { paymentGlyph } from './PaymentMethodIcon';

type Props = { offer: Pick<P2POffer, 'payment_types'>; style?: StyleProp<ViewStyle> };

/** The ways to pay an offer, each behind the glyph of its method, in a row that wraps. Nothing without any. */
export function PaymentTypeChips({ offer, style }: Props) {
  const isDark = useDarkLook();
  const { caption } = textStyles(isDark);
  const types = paymentTypesOf(offer);
  if (types.length === 0) return null;

  return (
    <View style={[styles.chips, style]}>
      {types.map(({ mathodId, typeId, name }) => (
        <View key={`${mathodId}-${typeId}-${name}`} style={styles.chip}>
          <AppIcon name={paymentGlyph(mathodId)} size={sp(14)} style={isDark && darkModeStyles.iconMainColor} />
          <Text style={[caption, styles.name]}>{name}</Text>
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
