import { createSelector } from 'reselect';

import { isNumeric, isZero } from '@/core/decimal';
import { selectAccountId } from '@/store/selectors';
import type { RootState } from '@/store/types';

import type { ExchangeChatMessage, OpenPair, OrderBookSide, OrdersList, PairStatistics } from './records';

export const selectPairs = (state: RootState) => state.exchange.pairs;
export const selectPairRow = (state: RootState, code: string) => state.exchange.pairs.find(({ pair }) => pair === code);
export const selectIsLoadingPairs = (state: RootState) => state.exchange.isLoadingList;
export const selectIsListRead = (state: RootState) => state.exchange.isListRead;

/** Empty, like the tickers, only before the first pair has been opened. */
export const selectPairCode = (state: RootState) => state.exchange.pair ?? '';
export const selectOpenPair = createSelector(
  [selectPairCode, (state: RootState) => state.exchange.main ?? '', (state: RootState) => state.exchange.last ?? ''],
  (pair, main, last): OpenPair => ({ pair, main, last }),
);
export const selectStatistics = (state: RootState) => state.exchange.statistics;
/** For figures that have not come, or could not be read, those of the pair's row in the list stand in. */
export const selectKnownStatistics = createSelector(
  [selectStatistics, (state: RootState) => selectPairRow(state, selectPairCode(state))],
  (own, row): PairStatistics => {
    const [hasPrice, hasVolume] = [!isZero(own.price), !isZero(own.volume)];
    if (!row || (hasPrice && hasVolume)) return own;
    const { price, percent } = hasPrice ? own : row;
    return { ...own, price, percent, volume: hasVolume ? own.volume : row.vol };
  },
);
export const selectIsLoadingStatistics = (state: RootState) => state.exchange.isLoading;

export const selectTabName = (state: RootState) => state.exchangeDetail.tabName;
export const selectTabRequests = (state: RootState) => state.exchangeDetail.tabRequests;
export const selectFiltersActiveOrders = (state: RootState) => state.exchangeDetail.filtersActiveOrders;

const noSide: OrderBookSide = { glass: [] };

// The book outlives the screen. A side of the pair that was open before counts as empty.
const ofOpenPair = ({ exchange }: RootState, side: OrderBookSide) =>
  side.main_cur === exchange.main && side.last_cur === exchange.last ? side : noSide;

export const selectAsks = (state: RootState) => ofOpenPair(state, state.exchangeDetailSellBuy.orderBookSaleData);
export const selectBids = (state: RootState) => ofOpenPair(state, state.exchangeDetailSellBuy.orderBookBuyData);
/** The buy side of the open pair has come. */
export const selectHasBook = (state: RootState) => selectBids(state) !== noSide;
export const selectHasBothSides = (state: RootState) => selectHasBook(state) && selectAsks(state) !== noSide;
export const selectFailedSides = (state: RootState) => state.exchangeDetailSellBuy.failedSides;
/** The open pair's fee in percent; undefined while it is not known. */
export function selectCommission(state: RootState) {
  const { commission } = selectBids(state);
  return isNumeric(commission) ? commission : undefined;
}
export const selectIsLoadingBook = (state: RootState) => state.exchangeDetailSellBuy.loading;
export const selectIsPlacingOrder = (state: RootState) => state.exchangeDetailSellBuy.createLoading;

export const selectActiveOrders = (state: RootState) => state.exchangeOrders.activeOrders;
export const selectHistoryOrders = (state: RootState) => state.exchangeOrders.historyOrders;
/** Also during a cancellation: the feed may tell of it before the answer does, and an order being changed is not gone. */
export const selectIsLoadingOrders = ({ exchangeOrders }: RootState) =>
  exchangeOrders.isLoading || exchangeOrders.cancelLoading;
export const selectHasOrdersFailed = (state: RootState, list: OrdersList) =>
  state.exchangeOrders.reads[list].status === 'failed';
/** Both the open pair's active orders and its history, which is not read before it has been opened. */
export const selectAreAllOrdersRead = (state: RootState) =>
  Object.values(state.exchangeOrders.reads).every(
    ({ status, filters }) => status === 'done' && (!filters?.pair || filters.pair === selectPairCode(state)),
  );
export const selectIsCancellingOrder = (state: RootState) => state.exchangeOrders.cancelLoading;

export const selectHistoryDeals = (state: RootState) => state.exchangeDeals.historyDeals;
export const selectMyDeals = (state: RootState) => state.exchangeDeals.myDeals;
export const selectHistoryDealsStatus = (state: RootState) => state.exchangeDeals.historyDealsStatus;
export const selectMyDealsStatus = (state: RootState) => state.exchangeDeals.myDealsStatus;
export const selectLenghtRow = (state: RootState) => state.exchangeDeals.lenghtRow;

export const selectChatMessages = (state: RootState) => state.exchangeChat.messages;
/** Whether a text of the user's own has come to the chat since it held only the `earlier` messages. */
export const selectHasArrived = (state: RootState, text: string, earlier: ExchangeChatMessage[]) =>
  selectChatMessages(state).some(
    ({ id, user_id, message }) =>
      message.trim() === text.trim() && user_id === selectAccountId(state) && earlier.every((held) => held.id !== id),
  );
export const selectChatLanguages = (state: RootState) => state.exchangeChat.chatLanguages;
export const selectCountOnline = (state: RootState) => state.exchangeChat.countOnline;
