import { StyleSheet, View } from 'react-native';

import { FoldingCard } from '@/components/cards/FoldingCard';
import { Colors } from '@/components/theme/Colors';
import { Figure } from '@/components/typography/figures';
import { trimSeparator } from '@/core/appHelpers';
import { width } from '@/core/config';
import { divide, isPositive, type Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import type { DealOrder } from '../../state/deals/dealRecords';
import { Quote } from './Quote';

export function TermsOfTransactionsCard({ order }: { order: DealOrder }) {
  const t = useTranslate();

  return (
    <FoldingCard title={t('dealDetail.termsTransaction')}>
      {order.rules ? <Quote text={order.rules} /> : null}
      <View style={styles.times}>
        {isPositive(order.reaction_time) && (
          <Minutes label={t('dealDetail.reactionTime')} seconds={order.reaction_time} />
        )}
        <Minutes label={t('dealDetail.paymentTime')} seconds={order.transaction_time} />
      </View>
    </FoldingCard>
  );
}

function Minutes({ label, seconds }: { label: string; seconds: Numeric }) {
  const t = useTranslate();
  const value = `${trimSeparator(divide(seconds, 60))} ${t('dealDetail.minutes')}`;
  return <Figure isColumn label={label} value={value} style={styles.time} valueStyle={styles.minutes} />;
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: width(12) },
  time: { alignItems: 'center' },
  minutes: { color: Colors.YELLOW },
});
