import { type Dispatch, type SetStateAction, useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useCurrent } from '@/components/hooks/useCurrent';
import { useLatest } from '@/components/hooks/useLatest';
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
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsZizTradingAvailable, selectMoratoriumReasons } from '@/store/selectors';
import { checkTradingZizAvailable } from '@/store/settings/actions/restrictions';
import { selectAvailable } from '@/Wallet/state/selectors';

import { OrderField } from '../../../components/OrderField';
import { AvailableRow, HiddenRow } from '../../../components/orderRows';
import { sideOf } from '../../../rules/tradeSides';
import { canHideOrder, isTradingBarred, isZizPair, traderGateOf } from '../../../rules/tradingLimits';
import { selectIsCancellingOrder, selectIsPlacingOrder } from '../../../state/selectors';
import { tickersOf } from '../orderFacts';
import { ordersStyles as styles } from '../ordersStyles';
import { applyEdit, knowsRemainder } from './applyEdit';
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
import { renewRights } from './renewRights';
import { useIsInSight } from './useIsInSight';

type SetEdit = Dispatch<SetStateAction<OrderEdit | undefined>>;
type Props = { edit: OrderEdit; setEdit: SetEdit };
type ApplyProps = {
  edit: OrderEdit;
  dialog: ReturnType<typeof useDialog>;
  isBusy: boolean;
  setIsAsking: (isAsking: boolean) => void;
};

const TITLES = { Buy: 'exchangeOrderEdit.changePurchaseOrder', Sell: 'exchangeOrderEdit.changeSaleOrder' } as const;

/** Open while there is an `edit`. */
export function EditModal({ edit, setEdit }: { edit: OrderEdit | undefined; setEdit: SetEdit }) {
  const t = useTranslate();
  const dialog = useDialog(edit, setEdit);
  const [isAsking, setIsAsking] = useState(false);
  const isSending = useAppSelector(edit?.isCancelled ? selectIsPlacingOrder : selectIsCancellingOrder);
  const isBusy = isAsking || isSending;

  return (
    <BottomSheetModal
      isOpen={edit !== undefined}
      title={edit && t(TITLES[sideOf(edit.order)])}
      closeModal={() => setEdit(undefined)}
      modalBodyStyle={styles.dialogBody}
      footer={edit && <ApplyButton {...{ edit, dialog, isBusy, setIsAsking }} />}
    >
      {/* What is sent is what stood there at the tap, so it stays until the answer. */}
      {edit && <EditFields edit={edit} setEdit={isBusy ? () => {} : setEdit} />}
    </BottomSheetModal>
  );
}

/** For answers, by whose time the dialog may be closed, or another order's. */
function useDialog(edit: OrderEdit | undefined, setEdit: SetEdit) {
  const editRef = useLatest(edit);
  const isInSight = useIsInSight();

  return {
    isInSight,
    holds: (asked: OrderEdit) => editRef.current === asked,
    show: (next: OrderEdit) => {
      const held = editRef.current;
      const isFree = !held || held.order.id === next.order.id;
      if (isFree) setEdit(next);
      return isFree;
    },
    close: ({ order }: OrderEdit) => setEdit((held) => (held?.order.id === order.id ? undefined : held)),
  };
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
function ApplyButton({ edit, dialog, isBusy, setIsAsking }: ApplyProps) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { order } = edit;
  const { passGate, gateDialog } = usePaySubGate();
  const inWallet = useInWallet(edit);
  const isBarred = useAppSelector(
    (state) =>
      isTradingBarred(selectMoratoriumReasons(state)) ||
      (isZizPair(tickersOf(order)) && !selectIsZizTradingAvailable(state)),
  );

  // The trade may go on since it was found paused.
  useCurrent(() => isZizPair(tickersOf(order)) && dispatch(checkTradingZizAvailable()), [order.pair]);

  const apply = async () => {
    setIsAsking(true);
    const isReady = await dispatch(edit.isCancelled ? knowsRemainder(edit, dialog) : renewRights(order));
    setIsAsking(false);
    // Who has closed the dialog meanwhile has thought better of it.
    if (!isReady || !dialog.holds(edit)) return;
    // The sales allowance of ZOR is not asked for: the order that is given up may be what has used it up.
    passGate(traderGateOf(order.pair), () => dispatch(applyEdit(edit, { ...dialog, close: () => dialog.close(edit) })));
  };

  return (
    <>
      {isBarred && <TradingNotAvailableWarning />}
      <Button
        title={t('exchangeOrderEdit.apply')}
        disabled={isBusy || isBarred || !isWorthPlacing(edit) || exceedsAvailable(edit, inWallet)}
        isLoading={isBusy}
        onPress={() => void apply()}
      />
      <ModalPaySubContainer {...gateDialog} />
    </>
  );
}
