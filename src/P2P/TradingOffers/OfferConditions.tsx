import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText, Caption } from '@/components/typography/texts';
import { trimSeparator } from '@/core/appHelpers';
import { fontFamily, height, sp, width } from '@/core/config';
import { divide, isPositive, type Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { PaymentTypeChips } from '../components/PaymentTypeChips';
import { SuspiciousMark } from '../components/SuspiciousMark';
import { TraderLine } from '../components/TraderLine';
import { formatRate } from '../rules/formatRate';
import { dealRange, dealRangeInCoins, formatRange } from '../rules/offerRange';
import { SALE_OFFER } from '../rules/offerSides';
import type { P2POffer } from '../state/offerRecords';

type Props = { offer: P2POffer; userId: number | null; onOpenAuthor: () => void };

export function OfferConditions({ offer, userId, onOpenAuthor }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const { user, currency, crypto_cur: coin } = offer;
  const terms = offer.rules.trim();

  const timeRow = (label: string, seconds: Numeric) =>
    isPositive(seconds) && (
      <Row label={label}>
        <BodyText>{`${trimSeparator(divide(seconds, 60))} ${t('tradeOfferDetail.minutes')}`}</BodyText>
      </Row>
    );

  return (
    <>
      <Row label={t(offer.type === SALE_OFFER ? 'tradeOfferDetail.seller' : 'tradeOfferDetail.buyer')}>
        <TraderLine
          isInline
          trader={user}
          isOnline={userId !== null && user.online}
          isUnreliable={offer.user_id !== userId && user.canceled_orders_count > 0}
          onPress={onOpenAuthor}
        />
        {offer.canceled_orders_count > 0 && (
          <Caption style={[styles.right, styles.warning]}>
            {`${t('tradeOfferDetail.cancellationDeals')}: ${offer.canceled_orders_count}`}
          </Caption>
        )}
      </Row>
      <Row label={t('tradeOfferDetail.rate')}>
        <View style={styles.rateRow}>
          <BodyText style={styles.rate}>{`${formatRate(offer.price)} ${currency}`}</BodyText>
          {offer.is_suspicious && <SuspiciousMark />}
        </View>
      </Row>
      <Row label={t('tradeOfferDetail.paymentMethod')}>
        <PaymentTypeChips offer={offer} style={styles.payments} />
      </Row>
      <Row label={t('tradeOfferDetail.limitPerTrade')}>
        <BodyText style={styles.right}>{`${formatRange(dealRange(offer), currency)} ${currency}`}</BodyText>
        <Caption style={styles.right}>{`(${formatRange(dealRangeInCoins(offer), coin)}) ${coin}`}</Caption>
      </Row>
      {timeRow(t('tradeOfferDetail.dealTime'), offer.transaction_time)}
      {timeRow(t('muOfferDetail.reactionTime'), offer.reaction_time)}
      {terms ? (
        <View style={styles.terms}>
          <Caption>{t('tradeOfferDetail.termsTransaction')}</Caption>
          <ScrollView
            nestedScrollEnabled
            persistentScrollbar
            style={[styles.termsBox, isDark && darkModeStyles.secondaryColor]}
          >
            <BodyText selectable style={styles.termsText}>
              {terms}
            </BodyText>
          </ScrollView>
        </View>
      ) : null}
    </>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Caption style={styles.label}>{label}</Caption>
    <View style={styles.value}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: width(12) },
  label: { flex: 2, marginTop: sp(1) },
  value: { flex: 3, alignItems: 'flex-end', gap: sp(4) },
  right: { textAlign: 'right' },
  warning: { color: Colors.ERROR },
  rateRow: { flexDirection: 'row', alignItems: 'center', gap: width(6) },
  rate: { fontFamily: fontFamily.Roboto700 },
  payments: { justifyContent: 'flex-end', maxWidth: '100%' },
  terms: { gap: height(6) },
  termsBox: { maxHeight: height(100), borderRadius: width(4), backgroundColor: Colors.BACKGROUND },
  termsText: { padding: width(10), lineHeight: sp(19) },
});
