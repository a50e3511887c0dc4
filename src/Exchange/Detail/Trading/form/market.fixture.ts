import { MARKET } from '../../../rules/orderKinds';
import type { TradeSide } from '../../../state/records';
import { type Draft, type DraftEvent, emptyDraft, type Field, nextDraft } from './draft';
import type { Market } from './units';

export const marketOf = (main: string, last: string, priceByUSD = 1, priceByRUB = 90): Market => ({
  pair: main + last,
  main,
  last,
  priceByUSD,
  priceByRUB,
});

export const btcUsdt = marketOf('BTC', 'USDT');
export const ethBtc = marketOf('ETH', 'BTC', 60_000, 5_400_000);

export const typed = (field: Field, text: string): DraftEvent => ({ type: 'typed', field, text });
export const unit = (chosen: string): DraftEvent => ({ type: 'unitChosen', unit: chosen });
export const atMarket: DraftEvent = { type: 'orderTypeChosen', orderType: MARKET };

export const draftAfter = (market: Market, side: TradeSide, events: DraftEvent[]): Draft =>
  events.reduce((draft, event) => nextDraft(draft, event, market), emptyDraft(side, market.last));
