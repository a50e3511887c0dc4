import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { Colors } from '@/components/theme/Colors';
import { FigureRow } from '@/components/typography/figures';
import { BodyText } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { push } from '@/core/navigationService';

import { PaymentMethodIcon } from '../../components/PaymentMethodIcon';
import { TraderLine } from '../../components/TraderLine';
import { formatRate } from '../../rules/formatRate';
import type { DealParty, DealView } from '../rules/dealView';

export function DealInfoCard({ deal }: { deal: DealView }) {
  const t = useTranslate();
  const { order, iBuyer } = deal;
  const { currency, bank_account_number: number, bank_account_description: description } = order;

  return (
    <Card style={styles.card}>
      <FigureRow
        label={t('dealDetail.rate')}
        value={`${formatRate(order.price)} ${currency}`}
        valueStyle={styles.bold}
      />
      <FigureRow
        label={t(iBuyer ? 'dealDetail.toPay' : 'dealDetail.youGet')}
        value={`${formatRate(order.sum)} ${currency}`}
        valueStyle={styles.sum}
      />
      <FigureRow label={t('dealDetail.paymentMethod')}>
        <BodyText style={styles.value}>
          <PaymentMethodIcon id={deal.paymentMethod} />
          {`  ${deal.paymentName}`}
        </BodyText>
      </FigureRow>
      <FigureRow label={t('dealDetail.commission')} value={`0 ${order.crypto_cur} (0%)`} />
      <PartyRow label={t('dealDetail.buyer')} party={deal.buyer} isCounterpart={!iBuyer} />
      <PartyRow label={t('dealDetail.seller')} party={deal.seller} isCounterpart={iBuyer} />
      {number || description ? (
        <FigureRow label={t('dealDetail.requisites')}>
          {number ? <Requisite value={number} /> : null}
          {description ? <Requisite value={description} /> : null}
        </FigureRow>
      ) : null}
    </Card>
  );
}

// The two names stand too close for the usual room around a control: each takes the gaps beside its own row.
const PartyRow = ({ label, party, isCounterpart }: { label: string; party: DealParty; isCounterpart: boolean }) => (
  <FigureRow label={label}>
    <TraderLine
      isInline
      adjoins
      trader={party}
      isOnline={party.online}
      isUnreliable={isCounterpart && party.hasCanceledDeals}
      onPress={() => push('AlienProfile', { id: party.id })}
      style={styles.party}
    />
  </FigureRow>
);

function Requisite({ value }: { value: string }) {
  const t = useTranslate();

  return (
    <View style={styles.requisite}>
      <BodyText selectable style={styles.value}>
        {value}
      </BodyText>
      <IconButton
        adjoins
        iconName="copy"
        label={`${t('added.copy')} ${value}`}
        size={20}
        color={Colors.VERY_PALE_BLUE}
        onPress={() => void copyWithNotice(value, t('dealDetail.requisiteCopied', { value }))}
        style={styles.copy}
      />
    </View>
  );
}

const GAP = width(12);

const styles = StyleSheet.create({
  card: { gap: GAP, paddingVertical: GAP },
  bold: { fontFamily: fontFamily.Roboto700 },
  // It is typed into the bank's form, so the eye has to find it first.
  sum: { fontFamily: fontFamily.Roboto900, fontSize: sp(24) },
  value: { flexShrink: 1, minWidth: 0, maxWidth: '100%', textAlign: 'right' },
  party: { marginVertical: -GAP / 2, paddingVertical: GAP / 2 },
  requisite: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  copy: { width: 44, minHeight: 36, marginRight: -12 },
});
