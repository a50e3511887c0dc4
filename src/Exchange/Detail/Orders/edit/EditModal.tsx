import { useIsFocused } from '@react-navigation/native';
import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FieldError } from '@/components/inputs/FieldError';
import { Colors } from '@/components/theme/Colors';
import { FigureRow } from '@/components/typography/figures';
import { TradingNotAvailableWarning } from '@/components/warnings/TradingNotAvailableWarning';
import { WarningBox } from '@/components/warnings/WarningBox';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { addSeparator } from '@/core/appHelpers';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';
import { ModalPaySubContainer, usePaySubGate } from '@/GuardDialogs';
import { isInBackground } from '@/platform/appState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsZizTradingAvailable, selectMoratoriumReasons } from '@/store/selectors';
import { selectAvailable } from '@/Wallet/state/selectors';

import { OrderField } from '../../../components/OrderField';
import { AvailableRow, HiddenRow } from '../../../components/orderRows';
import { sideOf } from '../../../rules/tradeSides';
import { canHideOrder, isTradingBarred, isZizPair, traderGateOf } from '../../../rules/tradingLimits';
import { selectIsCancellingOrder, selectIsPlacingOrder } from '../../../state/selectors';
import { tickersOf } from '../orderFacts';
import { ordersStyles as styles } from '../ordersStyles';
import { applyEdit, type EditDialog } from './applyEdit';
import {
  type EditField,
  exceedsAvailable,
  formatEditFee,
  givenBy,
  isWorthPlacing,
  type OrderEdit,
  returnAvailableBalance,
  withTyped,
} from './orderEdit';

type SetEdit = Dispatch<SetStateAction<OrderEdit | undefined>>;
type Props = { edit: OrderEdit; setEdit: SetEdit };

const TITLES = { Buy: 'exchangeOrderEdit.changePurchaseOrder', Sell: 'exchangeOrderEdit.changeSaleOrder' } as const;

/** Open while there is an `edit`. */
export function EditModal({ edit, setEdit }: { edit: OrderEdit | undefined; setEdit: SetEdit }) {
  const t = useTranslate();
  const isInSight = useIsInSight();

  return (
    <BottomSheetModal
      isOpen={edit !== undefined}
      title={edit && t(TITLES[sideOf(edit.order)])}
      closeModal={() => setEdit(undefined)}
      modalBodyStyle={styles.dialogBody}
      footer={edit && <ApplyButton edit={edit} setEdit={setEdit} isInSight={isInSight} />}
    >
      {edit && <EditFields edit={edit} setEdit={setEdit} />}
    </BottomSheetModal>
  );
}

/** The function that it gives also answers after the screen is gone. */
function useIsInSight() {
  const isFocused = useIsFocused();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = isFocused;
    return () => {
      isShown.current = false;
    };
  }, [isFocused]);
  return () => isShown.current && !isInBackground();
}

const useInWallet = ({ order }: OrderEdit) => useAppSelector((state) => selectAvailable(state, givenBy(order).coin));

function EditFields({ edit, setEdit }: Props) {
  const t = useTranslate();
  const [isTyping, setIsTyping] = useState(false);
  const inWallet = useInWallet(edit);
  const { main, last } = tickersOf(edit.order);
  const given = givenBy(edit.order);
  const available = returnAvailableBalance(edit, inWallet);

  const type = (name: EditField, text: string) => setEdit((held) => held && withTyped(held, name, text));
  const field = (name: EditField) => ({
    name,
    value: edit[name],
    onChangeText: (text: string) => type(name, text),
    onFocusChange: setIsTyping,
  });

  const availableRow = (
    <View>
      <AvailableRow
        label={t('p2pDetail.available')}
        value={inWallet === undefined ? UNKNOWN_FIGURE : `${addSeparator(available)} ${given.coin}`}
        onPress={() => inWallet !== undefined && type(given.field, available)}
      />
      <FieldError error={exceedsAvailable(edit, inWallet) ? t('added.moreThanAvailable') : undefined} />
    </View>
  );

  return (
    <>
      {edit.isCancelled && (
        <WarningBox warningText={t('added.orderNotReplaced')} warningColor={Colors.ERROR} iconName="attention" />
      )}
      {edit.isRefilled && <WarningBox warningText={t('added.orderChangedMeanwhile')} />}
      <OrderField {...field('price')} label={t('exchangeDetail.priceBTC', { ccy: last })} />
      <OrderField {...field('amount')} label={t('exchangeDetail.amountPZM', { ccy: main })} />
      {given.field === 'amount' && availableRow}
      <OrderField {...field('sum')} label={t('exchangeDetail.sumBTC', { ccy: last })} />
      {given.field === 'sum' && availableRow}
      <FigureRow label={t('exchangeDetail.commission')} value={formatEditFee(edit)} />
      {canHideOrder(edit.order.pair) && (
        <HiddenRow
          isHidden={edit.isHidden}
          onToggle={() => setEdit((held) => held && { ...held, isHidden: !held.isHidden })}
          isTyping={isTyping}
          helpPlacement="top"
        />
      )}
    </>
  );
}

/** An order is not given up for one that the service is known to turn down. */
function ApplyButton({ edit, setEdit, isInSight }: Props & Pick<EditDialog, 'isInSight'>) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { order } = edit;
  const { passGate, gateDialog } = usePaySubGate();
  const inWallet = useInWallet(edit);
  const isBusy = useAppSelector(edit.isCancelled ? selectIsPlacingOrder : selectIsCancellingOrder);
  const isBarred = useAppSelector(
    (state) =>
      isTradingBarred(selectMoratoriumReasons(state)) ||
      (isZizPair(tickersOf(order)) && !selectIsZizTradingAvailable(state)),
  );

  // By the time of an answer the dialog may be another order's.
  const close = () => setEdit((held) => (held?.order.id === order.id ? undefined : held));
  // The sales allowance of ZOR is not asked for: the order that is given up may be what has used it up.
  const apply = () =>
    passGate(traderGateOf(order.pair), () => dispatch(applyEdit(edit, { show: setEdit, close, isInSight })));

  return (
    <>
      {isBarred && <TradingNotAvailableWarning />}
      <Button
        title={t('exchangeOrderEdit.apply')}
        disabled={isBusy || isBarred || !isWorthPlacing(edit) || exceedsAvailable(edit, inWallet)}
        isLoading={isBusy}
        onPress={apply}
      />
      <ModalPaySubContainer {...gateDialog} />
    </>
  );
}
