// A market order takes the offers that the service has by then, which need not be those of the book that the form went by.
import { isLess, isPositive, multiply, subtract } from '@/core/decimal';
import { pause } from '@/core/helpers/pause';
import type { AppThunk } from '@/store/types';

import { sideOf } from '../../../rules/tradeSides';
import { readFinishedOrders } from '../../../state/readFinishedOrders';
import type { ExchangeOrder, TradeSide } from '../../../state/records';
import { selectActiveOrders } from '../../../state/selectors';
import { type Draft, isSell } from './draft';
import { formatAvailable, formatProceeds } from './formFigures';
import type { Market } from './units';

/** The list of finished orders may lag behind the answer to an order. */
const LATE_MS = 2000;

/** The ids of the pair's own orders, from which a new one can be told; nothing if they can't be read. */
export const readOrderIds =
  (pair: string): AppThunk<Promise<Set<number> | undefined>> =>
  async (dispatch, getState) => {
    const open = selectActiveOrders(getState());
    const finished = await dispatch(readFinishedOrders(pair));
    return finished && new Set([...open, ...finished].map(({ id }) => id));
  };

/** The record of a market order that has just been executed. Nothing if it can't be read, or not told from another. */
export const readExecutedOrder =
  (pair: string, side: TradeSide, earlierIds: Set<number>): AppThunk<Promise<ExchangeOrder | undefined>> =>
  async (dispatch) => {
    const read = async () =>
      (await dispatch(readFinishedOrders(pair)))?.filter(
        (order) => sideOf(order) === side && !earlierIds.has(order.id),
      );
    let found = await read();
    if (!found?.length) {
      await pause(LATE_MS);
      found = await read();
    }
    return found?.length === 1 ? found[0] : undefined;
  };

export type Shortfall = { given: string; got: string; shown: string };

/** The figures of an order that brought less, by more than a hundredth, than the `estimate` that the form had shown. */
export function shortfallOf(
  { sum, balance, price }: ExchangeOrder,
  estimate: string,
  draft: Draft,
  market: Market,
): Shortfall | undefined {
  const traded = subtract(sum, balance);
  const worth = multiply(traded, price);
  const [given, proceeds] = isSell(draft) ? [traded, worth] : [worth, traded];
  if (!isPositive(worth) || !isLess(proceeds, multiply(estimate, '0.99'))) return undefined;

  const [got, shown] = [proceeds, estimate].map((value) => formatProceeds(value, draft, market)) as [string, string];
  // Of a very small order, the service may have cut off as much as the form did.
  return got === shown ? undefined : { given: formatAvailable(given, draft, market), got, shown };
}
