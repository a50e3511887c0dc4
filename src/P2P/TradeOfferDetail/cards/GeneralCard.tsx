import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { FieldError } from '@/components/inputs/FieldError';
import { TextInputRightItem, type TextInputRightItemProps } from '@/components/inputs/TextInputRightItem';
import { Colors } from '@/components/theme/Colors';
import { FigureRow } from '@/components/typography/figures';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { fontFamily, height, sp, width } from '@/core/config';
import { divide, isPositive, max, type Numeric, roundUp } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { amountInputStyle } from '../../components/amountInputStyle';
import { SuspiciousMark } from '../../components/SuspiciousMark';
import { formatRatesApart, type Rate } from '../../rules/formatRate';
import { dealRange } from '../../rules/offerRange';
import { SALE_OFFER } from '../../rules/offerSides';
import type { P2POffer } from '../../state/offerRecords';
import { type AmountField, type DealDraft, type DealEvent, isInHundreds } from '../form/dealDraft';
import { limitError } from '../form/dealOrder';

type Props = {
  offer: P2POffer;
  draft: DealDraft;
  change: (event: DealEvent) => void;
  formerRate: Rate | undefined;
  isAuthorized: boolean;
  /** Undefined while it is not known. */
  availableBalance: Numeric;
};

/** The rate and the two linked amounts, the one that the user gives first. */
export function GeneralCard({ offer, draft, change, formerRate, isAuthorized, availableBalance }: Props) {
  const t = useTranslate();
  const { crypto_cur: coin, currency } = offer;
  const isBuying = offer.type === SALE_OFFER;
  const isBalanceKnown = availableBalance !== undefined;
  const [oldRate, rate] = formatRatesApart(formerRate?.price ?? offer.price, offer.price);
  const error = limitError(draft.countInCurrency, offer);
  const { least, most } = dealRange(offer);

  const rangeIn = (unit: string, rate: Numeric) => {
    const digits = countDigitsForCcy(unit);
    // Cut like the upper end, it would name an amount that is refused as too small.
    const lower = roundUp(divide(least, rate), digits);
    // An offer may have but one sum.
    const upper = most === undefined ? '∞' : trimSeparator(max(lower, divide(most, rate)), digits);
    return `${t('tradeOfferDetail.from')} ${trimSeparator(lower, digits)} ${t('tradeOfferDetail.to')} ${upper} ${unit}`;
  };
  const inputOf = (field: AmountField) => ({
    value: draft[field],
    onChangeText: (text: string) => change({ type: 'amountTyped', field, text }),
    onEndEditing: () => change({ type: 'amountLeft', field }),
  });

  const coinField = (
    <Amount
      {...inputOf('count')}
      title={t(isBuying ? 'tradeOfferDetail.youGet' : 'tradeOfferDetail.amountBeDeposited')}
      inputAccessoryViewID={isBuying ? 'youWillGet' : 'amountBeDeposited'}
      rightTitle={coin}
      disabled={isInHundreds(offer)}
    >
      {!isBuying && isAuthorized && (
        <FigureRow
          label={t('createOffer.available')}
          value={isBalanceKnown ? `${trimSeparator(availableBalance, countDigitsForCcy(coin))} ${coin}` : '—'}
          style={styles.below}
        />
      )}
    </Amount>
  );
  const fiatField = (
    <Amount
      {...inputOf('countInCurrency')}
      title={t(isBuying ? 'tradeOfferDetail.amountBePaid' : 'tradeOfferDetail.youGet')}
      inputAccessoryViewID={isBuying ? 'amountBePaid' : 'youGet'}
      rightTitle={currency}
      cryptoCurrency={coin}
      currency={currency}
    >
      <Caption style={[styles.below, styles.range]}>
        {rangeIn(currency, 1)}
        {!isBuying && `\n(${rangeIn(coin, offer.price)})`}
      </Caption>
      <FieldError error={error && t(error)} />
    </Amount>
  );

  return (
    <Card isSpaced>
      <BodyText style={styles.intro}>
        {t(
          isBuying
            ? 'tradeOfferDetail.enterAmountPurchaseAndSelectPaymentMethod'
            : 'tradeOfferDetail.enterAmountSellingAndSelectPaymentMethod',
        )}
      </BodyText>
      <View>
        <FigureRow label={t('tradeOfferDetail.rate')}>
          <View style={styles.rateRow}>
            <BodyText style={styles.rate}>{`${rate} ${currency}`}</BodyText>
            {offer.is_suspicious && <SuspiciousMark />}
          </View>
        </FigureRow>
        {formerRate && (
          <Caption role="alert" style={[styles.below, styles.rateChange]}>
            {t('tradeOfferDetail.rateChangeHasOccured', {
              oldRate,
              currency: formerRate.currency,
            })}
          </Caption>
        )}
      </View>
      {isBuying ? fiatField : coinField}
      {isBuying ? coinField : fiatField}
      {isAuthorized && isPositive(offer.limit_order_sum[1]) && (
        <Button
          title={t('tradeOfferDetail.autocompleteFields')}
          onPress={() => change({ type: 'largestDealAsked', balance: availableBalance })}
          disabled={!isBuying && !isBalanceKnown}
          style={styles.autocomplete}
          styleText={styles.autocompleteTitle}
        />
      )}
    </Card>
  );
}

const Amount = ({ title, children, ...input }: TextInputRightItemProps & { title: string; children: ReactNode }) => (
  <View>
    <Caption style={styles.title}>{title}</Caption>
    <TextInputRightItem
      {...input}
      isAmount
      keyboardType="numeric"
      accessibilityLabel={title}
      style={amountInputStyle}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  intro: { lineHeight: sp(20) },
  rateRow: { flexDirection: 'row', alignItems: 'center', gap: width(6) },
  rate: { fontFamily: fontFamily.Roboto700, fontSize: sp(18) },
  rateChange: { textAlign: 'right', color: Colors.ERROR },
  title: { marginBottom: height(5) },
  below: { marginTop: height(6) },
  range: { textAlign: 'right', lineHeight: sp(17) },
  autocomplete: { alignSelf: 'center', paddingHorizontal: width(24) },
  autocompleteTitle: { fontFamily: fontFamily.Roboto500, fontSize: sp(14), textTransform: 'none' },
});
