/*
 * Joins the form's separate hooks into the single object that the screen works with. The draft
 * comes first, is bound to the trade balance if a moratorium demands it, and is then judged by the
 * destination, key, balance and moratorium checks. Their results form the circumstances from which
 * the cost and the withdrawal are worked out at each render. A waiting press for the whole balance
 * is also fulfilled here, once its figures are known.
 */
import { countDigitsForCcy, trimNumber } from '@/core/appHelpers';
import { toPlain } from '@/core/decimal';
import { useAppSelector } from '@/store/hooks';
import { selectPrice } from '@/store/prices';
import { selectCurrency } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { calculateWithdrawAll } from '../../rules/withdrawalFees';
import { selectOpenWallet, selectStructureAddresses } from '../../state/selectors';
import type { WithdrawalRefill } from '../../state/withdrawalRecords';
import { destinationOf, type Draft, isFromStructure } from './draft';
import { selectIsBarredByMoratorium, selectIsBoundToTradeBalance } from './moratorium';
import { type Circumstances, costOf, prepareWithdrawal } from './prepareWithdrawal';
import { useBlurWithKeyboard } from './useBlurWithKeyboard';
import { useCoinLimits } from './useCoinLimits';
import { useDestination } from './useDestination';
import { useDraft } from './useDraft';
import { usePublicKey } from './usePublicKey';

export type WithdrawalForm = ReturnType<typeof useWithdrawalForm>;

/**
 * Coins from a structure are limited by that structure's balance, others by the open wallet's. An
 * unknown balance stays undefined instead of becoming zero, which keeps the withdrawal from being
 * prepared.
 */
function selectAvailableBalance(state: RootState, draft: Draft): string | undefined {
  const structures = selectStructureAddresses(state, draft.walletName);
  const balance = isFromStructure(draft)
    ? structures.find(({ address }) => address === draft.selectedStructureAddress)?.balance
    : selectOpenWallet(state)?.available;
  return balance === undefined ? undefined : trimNumber(balance, countDigitsForCcy(draft.walletName));
}

/** All that the form shows: the draft, what the service says of it, and the withdrawal once it is fit to be sent. */
export function useWithdrawalForm(walletName: string, refill: WithdrawalRefill | undefined) {
  const [entered, change] = useDraft(walletName, refill);
  const { minOutput, minInput, tradeAddress, isUnanswered } = useCoinLimits(walletName);
  const isBoundToTradeBalance = useAppSelector((state) => selectIsBoundToTradeBalance(state, walletName));
  // The binding is laid over the stored draft and not written into it, so everything below must
  // read `draft`, not `entered`. Until the trade address is known, the destination is empty.
  const draft = isBoundToTradeBalance ? boundTo(tradeAddress ?? '', entered) : entered;
  // The address and the key are checked once their field is left.
  useBlurWithKeyboard(draft.focus === 'address' || draft.focus === 'publicKey');

  const currency = useAppSelector(selectCurrency);
  // Several of these values come from hooks, so the object must be built at every render, with no
  // early return above it.
  const circumstances: Circumstances = {
    destination: useDestination(draft, tradeAddress),
    keyStatus: usePublicKey(draft, change),
    availableBalance: useAppSelector((state) => selectAvailableBalance(state, draft)),
    isBarredByMoratorium: useAppSelector((state) =>
      selectIsBarredByMoratorium(state, walletName, destinationOf(draft)),
    ),
    dollarCourse: useAppSelector((state) => toPlain(selectPrice(state, walletName, currency))),
    currency,
    minOutput,
    tradeAddress,
  };

  const { destination, availableBalance } = circumstances;
  // The press may come before the fees or the balance, and waits for both. As this changes state
  // during rendering, `sumEntered` has to end the waiting, or the form would render without end.
  if (draft.waitingPress === 'withdrawAll' && destination.fees && availableBalance !== undefined) {
    const text = calculateWithdrawAll(walletName, availableBalance, destination.fees, isFromStructure(draft));
    change({ type: 'sumEntered', text });
  }

  // `cost` is there even while `withdrawal` is undefined, so the form can show a total or a lack
  // of money before sending is possible.
  return {
    ...circumstances,
    draft,
    change,
    minInput,
    isBoundToTradeBalance,
    isServiceSilent: isUnanswered || destination.status === 'unanswered',
    cost: costOf(draft, circumstances),
    withdrawal: prepareWithdrawal(draft, circumstances),
  };
}

/** The destination is no field then, so it can't have the focus either. */
const boundTo = (address: string, draft: Draft): Draft => ({
  ...draft,
  address,
  isAnotherAddress: false,
  focus: draft.focus === 'address' ? undefined : draft.focus,
});
