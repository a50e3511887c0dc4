import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { FigureRow } from '@/components/typography/figures';
import { width } from '@/core/config';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized } from '@/store/selectors';
import { selectAvailable } from '@/Wallet/state/selectors';

import { OrderField } from '../../../components/OrderField';
import { AvailableRow, HiddenRow } from '../../../components/orderRows';
import { sideColors } from '../../../components/sideColors';
import { useFontScale } from '../../../components/useFontScale';
import { LIMIT, MARKET } from '../../../rules/orderKinds';
import { canHideOrder } from '../../../rules/tradingLimits';
import { selectCommission, selectOpenPair } from '../../../state/selectors';
import { type Draft, type Field, isSell, textOf } from './draft';
import { formatAvailable, formatFee, formatProceeds } from './formFigures';
import { formStyles as styles } from './formStyles';
import { OrderTypeMenu } from './OrderTypeMenu';
import { selectMarket, selectProceeds } from './selectors';
import { SubmitButton } from './SubmitButton';
import type { DraftProps } from './useDraft';

export function Form({ draft, change }: DraftProps) {
  const t = useTranslate();
  const { pair, main } = useAppSelector(selectOpenPair);
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const unit = draft.activeSecondCurrency;
  const isLimit = draft.type === LIMIT;
  // In large letters, a figure in full needs a line for itself.
  const half = [styles.half, { minWidth: width(110) * useFontScale() }];

  const field = (name: Field) => ({
    name,
    value: textOf(draft, name),
    onChangeText: (text: string) => change({ type: 'typed', field: name, text }),
    onFocusChange: (isFocused: boolean) => change({ type: 'focusMoved', field: name, isFocused }),
  });

  return (
    <Card testID="order-form" style={[styles.box, { borderColor: sideColors[draft.tabType] }]}>
      <OrderTypeMenu type={draft.type} change={change} />
      {isLimit ? (
        <View style={styles.pairOfFields}>
          <OrderField {...field('price')} label={t('exchangeDetail.priceBTC', { ccy: unit })} style={half} />
          <OrderField {...field('amount')} label={t('exchangeDetail.amountPZM', { ccy: main })} style={half} />
        </View>
      ) : (
        <OrderField {...field('depo')} label={t('exchangeDetail.amountPZM', { ccy: isSell(draft) ? main : unit })} />
      )}
      {isAuthorized && <Available draft={draft} change={change} />}
      {isLimit && <OrderField {...field('sum')} label={t('exchangeDetail.sumBTC', { ccy: unit })} />}
      <Proceeds draft={draft} />
      {isLimit && canHideOrder(pair) && (
        <HiddenRow
          isHidden={draft.isHidden}
          onToggle={() => change({ type: 'hiddenToggled' })}
          isTyping={draft.focused !== undefined}
          helpPlacement="bottom"
        />
      )}
      {isAuthorized && <SubmitButton draft={draft} />}
    </Card>
  );
}

function Available({ draft, change }: DraftProps) {
  const t = useTranslate();
  const market = useAppSelector(selectMarket);
  const coin = isSell(draft) ? market.main : market.last;
  const available = useAppSelector((state) => selectAvailable(state, coin));

  return (
    <AvailableRow
      label={t('exchangeDetail.avail')}
      value={available === undefined ? UNKNOWN_FIGURE : formatAvailable(available, draft, market)}
      onPress={() => available !== undefined && change({ type: 'availablePressed', available })}
    />
  );
}

/** The estimate and the fee: the only part of the form that a change of the book can reach. */
function Proceeds({ draft }: { draft: Draft }) {
  const t = useTranslate();
  const market = useAppSelector(selectMarket);
  const commission = useAppSelector(selectCommission);
  const proceeds = useAppSelector((state) => selectProceeds(state, draft));

  return (
    <>
      {draft.type === MARKET && (
        <FigureRow
          label={t('exchangeDetail.sumBTC', { ccy: isSell(draft) ? market.last : market.main })}
          value={formatProceeds(proceeds, draft, market)}
          valueStyle={styles.figure}
        />
      )}
      <FigureRow
        label={t('tradeOfferDetail.fee')}
        value={formatFee(proceeds, commission, draft, market)}
        valueStyle={styles.figure}
      />
    </>
  );
}
