import { createSelector } from 'reselect';

import { selectPrice } from '@/store/prices';
import type { RootState } from '@/store/types';

import { LIMIT } from '../../../rules/orderKinds';
import { selectAsks, selectBids, selectHasBothSides, selectOpenPair } from '../../../state/selectors';
import { type Draft, isSell } from './draft';
import { calcMarketSumBuy, calcMarketSumSale } from './formFigures';
import type { Market } from './units';

const selectPriceIn = (fiat: string) => (state: RootState) => selectPrice(state, selectOpenPair(state).last, fiat);

export const selectMarket = createSelector(
  [selectOpenPair, selectPriceIn('USD'), selectPriceIn('RUB')],
  (pair, priceByUSD, priceByRUB): Market => ({ ...pair, priceByUSD, priceByRUB }),
);

/** What the draft's order brings before the fee; for a market order an estimate from the book, if that is known. */
export function selectProceeds(state: RootState, draft: Draft): string | undefined {
  if (draft.type === LIMIT) return isSell(draft) ? draft.sum : draft.amount;
  if (!selectHasBothSides(state)) return undefined;
  return isSell(draft)
    ? calcMarketSumSale(draft.depo, selectBids(state).glass)
    : calcMarketSumBuy(draft.depo, selectAsks(state).glass);
}
