import { StyleSheet } from 'react-native';

import { Card } from '@/components/cards/Card';
import { lightShadow } from '@/components/theme/theme';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, height, sp } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import type { DealView } from '../rules/dealView';

export function DealPriceCard({ deal: { iBuyer, amount, order } }: { deal: DealView }) {
  const t = useTranslate();

  return (
    <Card style={styles.card}>
      <Caption style={styles.label}>
        {iBuyer ? t('dealDetail.youBuying') : `${t('dealDetail.youSelling')}\n(+ ${t('dealDetail.fee')})`}
      </Caption>
      <BodyText style={styles.amount}>{`${amount} ${order.crypto_cur}`}</BodyText>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { ...lightShadow, zIndex: 1, gap: height(2), paddingVertical: height(8), borderRadius: 0 },
  label: { textAlign: 'center' },
  amount: { textAlign: 'center', fontFamily: fontFamily.Roboto700, fontSize: sp(18) },
});
