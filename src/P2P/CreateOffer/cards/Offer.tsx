import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { usePressAfterEditing } from '@/components/buttons/usePressAfterEditing';
import { Card } from '@/components/cards/Card';
import { CheckboxField } from '@/components/inputs/CheckboxField';
import { FigureRow } from '@/components/typography/figures';
import { BodyText, Caption } from '@/components/typography/texts';
import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { coins } from '@/core/coins';
import { height } from '@/core/config';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';

import { SALE_FORM } from '../../rules/offerSides';
import { isZizInRub } from '../../rules/zizInRub';
import type { ErrorName } from '../form/checkValidate';
import type { AmountField, Draft } from '../form/draft';
import type { Change } from '../form/draftReducer';
import { AmountInput } from './AmountInput';
import { cardStyles } from './cardStyles';

type Shown = 'type' | 'cryptoCurrency' | 'currency' | 'isUnlimited' | 'minAmount' | Exclude<AmountField, 'course'>;

type Props = Pick<Draft, Shown> & {
  isChange: boolean;
  balance: Numeric;
  /** The part of the balance that can be offered. */
  available: string;
  errorsCount?: ErrorName;
  errorsMinLimit?: ErrorName;
  errorsMaxLimit?: ErrorName;
  errorsDayLimit?: ErrorName;
  change: Change;
};

const COMMISSION = '0';

const shown = (amount: Numeric, unit: string) => `${trimSeparator(amount, countDigitsForCcy(unit))} ${unit}`.trim();

/** The amount of the offer and the limits of its deals. */
export function Offer(props: Props) {
  const { cryptoCurrency: coin, currency: fiat, isUnlimited, count, countInCurrency, balance, change } = props;
  const t = useTranslate();
  const isSale = props.type === SALE_FORM;
  const isInRoubles = isZizInRub(coin, fiat);
  const hasTurnover = (isUnlimited || count !== '') && count !== '0';
  const amountTitle = t(isSale ? 'createOffer.forSale' : 'createOffer.youGet');
  const worthTitle = t(isSale ? 'createOffer.youGet' : 'createOffer.toPay');
  const totalTitle = isSale
    ? t('createOffer.youSell', { count: COMMISSION, cryptocurrency: coin })
    : t('createOffer.offerAmount');
  // Until a fiat is chosen its brackets would stand empty.
  const limitsTitle = t('createOffer.limitPerTrade', { currency: fiat }).replace(/\s*[(（][)）]/, '');

  return (
    <Card isSpaced>
      {!props.isChange && !coins[coin]?.hasLimitedOffersOnly && (
        <CheckboxField
          text={t('createOffer.unlimitedOffer')}
          value={isUnlimited}
          onChange={() => change({ kind: 'unlimitedToggled' })}
        />
      )}
      {!isUnlimited && (
        <AmountInput
          field="count"
          title={amountTitle}
          value={count}
          unit={coin}
          disabled={isInRoubles}
          error={props.errorsCount}
          change={change}
        />
      )}
      {!isUnlimited && isInRoubles && (
        <AmountInput
          field="countInCurrency"
          label={worthTitle}
          value={countInCurrency}
          unit={fiat}
          cryptoCurrency={coin}
          isInvalid={!!props.errorsCount}
          change={change}
        />
      )}

      <View style={cardStyles.figures}>
        {!isUnlimited && <FigureRow label={worthTitle} value={shown(countInCurrency, fiat)} />}
        {!isUnlimited && isSale && (
          <Available
            text={balance === undefined ? '—' : shown(props.available, coin)}
            onPress={() => balance !== undefined && change({ kind: 'balanceTapped', balance })}
          />
        )}
        <FigureRow label={t('createOffer.minAmount')} value={props.minAmount ? shown(props.minAmount, coin) : '—'} />
        <FigureRow label={t('createOffer.commission')} value={shown(COMMISSION, coin)} />
        {!isUnlimited && <FigureRow label={totalTitle} value={shown(count, coin)} />}
      </View>

      <View style={styles.limits}>
        <Caption>{limitsTitle}</Caption>
        <View style={cardStyles.halves}>
          <AmountInput
            field="minLimit"
            label={`${limitsTitle}, ${t('createOffer.min')}`}
            value={props.minLimit}
            unit={t('createOffer.min')}
            error={props.errorsMinLimit}
            style={cardStyles.half}
            change={change}
          />
          <AmountInput
            field="maxLimit"
            label={`${limitsTitle}, ${t('createOffer.max')}`}
            value={props.maxLimit}
            unit={t('createOffer.max')}
            error={props.errorsMaxLimit}
            style={cardStyles.half}
            change={change}
          />
        </View>
      </View>
      {hasTurnover && (
        <AmountInput
          field="dayLimit"
          title={t('createOffer.dailyTurnover')}
          value={props.dayLimit}
          unit={fiat}
          cryptoCurrency={coin}
          error={props.errorsDayLimit}
          change={change}
        />
      )}
    </Card>
  );
}

function Available({ text, onPress }: { text: string; onPress: () => void }) {
  const t = useTranslate();
  const label = t('createOffer.available');
  const press = usePressAfterEditing(onPress);

  return (
    <FigureRow label={label}>
      <Touchable label={`${label}, ${text}`} onPress={press}>
        <BodyText style={styles.balance}>{text}</BodyText>
      </Touchable>
    </FigureRow>
  );
}

const styles = StyleSheet.create({
  limits: { gap: height(5) },
  balance: { textAlign: 'right', textDecorationLine: 'underline' },
});
