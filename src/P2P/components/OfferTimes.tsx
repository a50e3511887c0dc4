import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Card } from '@/components/cards/Card';
import { Colors } from '@/components/theme/Colors';
import { Caption } from '@/components/typography/texts';
import { trimSeparator } from '@/core/appHelpers';
import { fontFamily, sp, width } from '@/core/config';
import { divide, isPositive, type Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

type Props = { times: { label: string; seconds: Numeric }[]; cellStyle?: StyleProp<ViewStyle> };

/** The time limits of an offer's deals, side by side and in minutes. One that is not set is left out. */
export function OfferTimes({ times, cellStyle }: Props) {
  const t = useTranslate();
  const shown = times.filter(({ seconds }) => isPositive(seconds));
  if (shown.length === 0) return null;

  return (
    <View style={styles.row}>
      {shown.map(({ label, seconds }) => (
        <Card key={label} style={[styles.cell, cellStyle]}>
          <Caption style={styles.label}>{label}</Caption>
          <Text style={styles.time}>{`${trimSeparator(divide(seconds, 60))} ${t('tradeOfferDetail.minutes')}`}</Text>
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: width(8) },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: sp(4) },
  label: { textAlign: 'center' },
  time: { fontFamily: fontFamily.Roboto500, fontSize: sp(18), color: Colors.YELLOW },
});
