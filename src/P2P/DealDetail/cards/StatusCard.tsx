import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { dealStatusName, isDealStatusKnown } from '../../rules/dealStatus';
import { dealStatusColor, dealStatusColors, dealStatusTextColor } from '../../rules/dealStatusColor';
import type { DealView } from '../rules/dealView';

export function StatusCard({ deal: { order, iBuyer }, hint }: { deal: DealView; hint: string | undefined }) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const isKnown = isDealStatusKnown(order.status);
  const color = isKnown ? dealStatusColor(order.status, iBuyer) : undefined;
  const titleColor = isKnown ? dealStatusTextColor(order.status, iBuyer, isDark) : dealStatusColors.counterpartsMove;

  return (
    <Card testID="deal-status" style={styles.card}>
      <View style={[styles.stripe, { backgroundColor: color }]} />
      <BodyText role="heading" style={[styles.title, { color: titleColor }]}>
        {dealStatusName(t, order.status, order.status_name)}
      </BodyText>
      {hint ? <Caption style={styles.hint}>{hint}</Caption> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: height(4), paddingVertical: width(12), overflow: 'hidden' },
  stripe: { position: 'absolute', top: 0, bottom: 0, left: 0, width: width(4) },
  title: { fontFamily: fontFamily.Roboto700, fontSize: sp(18) },
  hint: { fontSize: sp(14), lineHeight: sp(19) },
});
