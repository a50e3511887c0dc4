// Nothing in the request for a deal holds the service to what its opener has confirmed, so the deal's screen compares.
import { type Numeric, toPlain } from '@/core/decimal';
import { keepAgreedTerms } from '@/store/persisted/persistedActions';
import { selectAccountId } from '@/store/selectors';
import type { AppThunk, RootState } from '@/store/types';

import type { P2POffer } from '../offerRecords';
import type { DealOrder } from './dealRecords';
import { selectDeal, selectDealReceivedAt } from './dealSelectors';

/** From the tap to the opening of the deal, over a slow network. */
const LONGEST_WAY_MS = 120_000;

/** Names a deal whose id is not known. */
const traitsOf = (deal: Pick<DealOrder, 'offer_user_id' | 'crypto_cur' | 'sum'>, openerId: number | null) =>
  [openerId, deal.offer_user_id, deal.crypto_cur, toPlain(deal.sum)].join(' ');

/** Keeps what was confirmed as the request for the deal leaves. It gives the time by which `settleAgreedTerms` finds it. */
export const keepAgreement =
  ({ user_id: offer_user_id, crypto_cur, ...terms }: P2POffer, sum: Numeric): AppThunk<number> =>
  (dispatch, getState) => {
    const traits = traitsOf({ offer_user_id, crypto_cur, sum }, selectAccountId(getState()));
    return dispatch(keepAgreedTerms(traits, terms)).at;
  };

/** For the deal's opener, on the device where it was confirmed. */
export function selectAgreedTerms(state: RootState, dealId: number) {
  const { order, history } = selectDeal(state, dealId) ?? {};
  if (!order || order.user_id !== selectAccountId(state)) return undefined;
  const { agreedTerms } = state.persisted;
  const traits = traitsOf(order, order.user_id);
  // The service's clock is not the device's, but both tell how long ago the deal was opened.
  const openedAt = selectDealReceivedAt(state, dealId) - (order.time - (history?.at(-1)?.time ?? NaN)) * 1000;
  const distance = ({ at }: { at: number }) => Math.abs(at - openedAt);
  // Of two deals that are alike, each may have been confirmed at another rate.
  const [nearest] = agreedTerms
    .filter((terms) => terms.deal === traits && distance(terms) < LONGEST_WAY_MS)
    .sort((one, other) => distance(one) - distance(other));
  return agreedTerms.find(({ deal }) => deal === String(dealId)) ?? nearest;
}
