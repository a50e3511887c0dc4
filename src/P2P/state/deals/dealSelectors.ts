import { selectIsAuthorized } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { nextPage } from '../../rules/nextPage';
import type { DealListItem, ReleaseMethod } from './dealRecords';

const NO_DEALS: DealListItem[] = [];

/** The slice, for who asks about the deal that it holds. */
const about = ({ deals }: RootState, dealId: number) => (deals.dealId === dealId ? deals : undefined);

export const selectHoldsDeal = (state: RootState, dealId: number) => !!about(state, dealId);
export const selectDeal = (state: RootState, dealId: number) => about(state, dealId)?.deal ?? null;
export const selectDealReceivedAt = (state: RootState, dealId: number) => about(state, dealId)?.dealReceivedAt ?? 0;
export const selectDealReviews = (state: RootState, dealId: number) => about(state, dealId)?.reviews ?? null;
export const selectIsDealLoading = (state: RootState, dealId: number) => !!about(state, dealId)?.isDealDetailLoading;
export const selectHasDealFailed = (state: RootState, dealId: number) => !!about(state, dealId)?.hasDealFailed;

/** No step may be sent: one is on its way, or the record has not been read since the last one. */
export function selectIsDealLocked(state: RootState, dealId: number) {
  const deals = about(state, dealId);
  return !deals || deals.isDealChanging || deals.isDealStale;
}

/** The saved bank details. Undefined until they have been read; a guest has none. */
export const selectDealRequisites = (state: RootState) =>
  state.deals.requisitesState === 'known' || !selectIsAuthorized(state) ? state.deals.requisites : undefined;
export const selectHaveDealRequisitesFailed = (state: RootState) => state.deals.requisitesState === 'failed';
export const selectIsDealsDisabled = (state: RootState) => state.deals.isDisabled;
export const selectIsBankWarningHidden = (state: RootState, dealId: number) =>
  state.deals.hideEqualRequisites.includes(dealId);

/** The second factor that a release names. It means something only once `get2FA` has answered. */
export function get2FAMethod({ deals }: RootState): ReleaseMethod | undefined {
  if (deals.userEmail) return 'email';
  if (deals.userGA) return 'ga';
  return deals.userPaperCode ? 'paperCode' : undefined;
}

const isListOfOpenedCoin = ({ deals, p2p }: RootState) => deals.listCoin === p2p.cryptoCurrency?.toUpperCase();

export const selectMyDeals = (state: RootState) => (isListOfOpenedCoin(state) ? state.deals.list : NO_DEALS);
/** Also before the first request, so that the list never claims to be empty too early. */
export const selectIsMyDealsLoading = (state: RootState) => state.deals.isLoading || !isListOfOpenedCoin(state);
export const selectHasMyDealsFailed = (state: RootState) => state.deals.hasListFailed;
/** Undefined while a page loads, before the first and after the last. */
export const selectNextMyDealsPage = (state: RootState) =>
  selectIsMyDealsLoading(state) ? undefined : nextPage(state.deals.page, state.deals.lastPage);

export const selectUnreadDeals = (state: RootState) => state.deals.ordersWithUnreadedMessages;
/** Also before the first request. */
export const selectIsUnreadDealsLoading = ({ deals }: RootState) =>
  deals.loadingOrdersWithUnreadedMessages ||
  (deals.lastPageOrdersWithUnreadedMessages === null && !deals.hasUnreadListFailed);
export const selectHasUnreadDealsFailed = (state: RootState) => state.deals.hasUnreadListFailed;
/** Undefined while a page loads, before the first and after the last. */
export const selectNextUnreadDealsPage = ({ deals }: RootState) =>
  deals.loadingOrdersWithUnreadedMessages
    ? undefined
    : nextPage(deals.pageOrdersWithUnreadedMessages, deals.lastPageOrdersWithUnreadedMessages);
