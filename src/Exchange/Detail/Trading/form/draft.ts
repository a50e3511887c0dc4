// All that the order form holds, and every way in which it changes.
import { cut, divide, isGreater, isZero, multiply, type Numeric } from '@/core/decimal';

import { LIMIT, MARKET, type OrderKind } from '../../../rules/orderKinds';
import { readOrderInput } from '../../../rules/readOrderInput';
import type { TradeSide } from '../../../state/records';
import {
  areFarApart,
  digitsOf,
  fromTicker,
  fromUnit,
  isFiat,
  type Market,
  NO_VALUE,
  rateOf,
  type ThreeUnits,
} from './units';

type InThreeUnits = 'price' | 'sum' | 'depo';
type UnitMembers<Name extends InThreeUnits> = Record<`${Name}${'' | 'USD' | 'RUB'}`, string>;

/**
 * A limit order is an `amount` of the first ticker at a `price`, which make a `sum`. A market order is its `depo`: what
 * the user gives, in the first ticker for a sale and in the second for a purchase. An empty text is no value.
 */
export type Draft = UnitMembers<InThreeUnits> & {
  tabType: TradeSide;
  type: OrderKind;
  amount: string;
  isHidden: boolean;
  /** The unit in which values of the second ticker are shown and typed: that ticker, "USD" or "RUB". */
  activeSecondCurrency: string;
  /** The field that somebody types in. */
  focused?: Field;
  /** How often a text has given way to another figure, which must be seen before it is sent. */
  corrections: number;
};

export type Field = InThreeUnits | 'amount';

/** A level of the book, with the amount and the cost of all levels up to it. */
export type TappedLevel = { price: Numeric; totalSum: string; totalAmount: string };

export type DraftEvent =
  | { type: 'sidePressed' | 'sideRequested'; side: TradeSide }
  | { type: 'orderTypeChosen'; orderType: OrderKind }
  | { type: 'unitChosen'; unit: string }
  | { type: 'typed'; field: Field; text: string }
  | { type: 'focusMoved'; field: Field; isFocused: boolean }
  /** `available` is the balance of the coin that is given; undefined without a wallet for it. */
  | { type: 'availablePressed'; available: Numeric }
  | { type: 'levelTapped'; side: TradeSide; level: TappedLevel }
  | { type: 'hiddenToggled' }
  | { type: 'pricesMoved' }
  | { type: 'answerLost' };

const members = <Name extends InThreeUnits>(name: Name, [inTicker, inUSD, inRUB]: ThreeUnits) =>
  ({ [name]: inTicker, [`${name}USD`]: inUSD, [`${name}RUB`]: inRUB }) as UnitMembers<Name>;

const noQuantities = { amount: '', ...members('sum', NO_VALUE), ...members('depo', NO_VALUE) };

export const emptyDraft = (tabType: TradeSide, activeSecondCurrency: string): Draft => ({
  ...noQuantities,
  ...members('price', NO_VALUE),
  tabType,
  type: LIMIT,
  isHidden: false,
  activeSecondCurrency,
  corrections: 0,
});

export const isSell = ({ tabType }: Draft) => tabType === 'Sell';

const isInFirstTicker = (draft: Draft, field: Field) => field === 'amount' || (field === 'depo' && isSell(draft));

export function textOf(draft: Draft, field: Field): string {
  const unit = draft.activeSecondCurrency;
  return field === 'amount' || isInFirstTicker(draft, field) || !isFiat(unit) ? draft[field] : draft[`${field}${unit}`];
}

/** What a text that `field` has accepted changes. `digits` are the decimals of what is derived in the other units. */
function entered(draft: Draft, field: Field, text: string, digits: number, market: Market): Partial<Draft> {
  const unit = draft.activeSecondCurrency;
  const inAllUnits = (value: string) => fromUnit(value, unit, market, digits);

  switch (field) {
    case 'price': {
      const price = members('price', text === '' ? NO_VALUE : inAllUnits(text));
      const sum = cut(multiply(price.price, draft.amount), digits);
      return { ...price, ...members('sum', fromTicker(sum, market)) };
    }
    case 'amount':
      return { amount: text, ...members('sum', fromTicker(multiply(text, draft.price), market)) };
    case 'sum': {
      if (text === '') return { amount: '', ...members('sum', NO_VALUE) };
      const bought = divide(text, multiply(draft.price, rateOf(market, unit)));
      const amount = isZero(draft.price) ? draft.amount : cut(bought, digitsOf(market, market.main));
      return { amount, ...members('sum', inAllUnits(text)) };
    }
    case 'depo':
      return isSell(draft) ? { depo: text } : members('depo', inAllUnits(text));
  }
}

function withText(draft: Draft, field: Field, typed: string, ticker: string, market: Market): Draft {
  const text = readOrderInput(typed, market.pair, ticker);
  return text === undefined ? draft : { ...draft, ...entered(draft, field, text, digitsOf(market, ticker), market) };
}

function withAvailable(draft: Draft, available: Numeric, market: Market): Draft {
  const { coin, unit, limitField } = isSell(draft)
    ? { coin: market.main, unit: market.main, limitField: 'amount' as const }
    : { coin: market.last, unit: draft.activeSecondCurrency, limitField: 'sum' as const };
  const text = available === undefined ? '' : cut(multiply(available, rateOf(market, unit)), digitsOf(market, coin));
  if (draft.type === LIMIT) return withText(draft, limitField, text, coin, market);
  const filled = withText(draft, 'depo', text, coin, market);
  // From dollars the coins are rounded, which must not make more of them than there are.
  return isGreater(filled.depo, available) ? { ...filled, depo: cut(available, digitsOf(market, coin)) } : filled;
}

/** `depo` is of another coin on the other side, so it never crosses over. */
const onSide = (draft: Draft, tabType: TradeSide): Draft =>
  tabType === draft.tabType ? draft : { ...draft, tabType, ...members('depo', NO_VALUE) };

function withLevel(draft: Draft, { price, totalSum, totalAmount }: TappedLevel, market: Market): Draft {
  const amount = cut(totalSum, digitsOf(market, market.main));
  if (draft.type === MARKET) {
    return { ...draft, ...(isSell(draft) ? { depo: amount } : members('depo', fromTicker(totalAmount, market))) };
  }
  const sum = cut(multiply(totalSum, price), digitsOf(market, market.last));
  return {
    ...draft,
    amount,
    ...members('price', fromTicker(price, market)),
    ...members('sum', fromTicker(sum, market)),
  };
}

/**
 * The order consists of coins, so what it shows in fiat money follows their price. Only in the field that somebody types in
 * the text stays, or the next digit would make another number of it: there the coins follow.
 */
function repriced(draft: Draft, market: Market): Draft {
  const inFiat = (name: InThreeUnits) =>
    draft[name] !== '' && { ...members(name, fromTicker(draft[name], market)), [name]: draft[name] };
  const moved = { ...draft, ...inFiat('price'), ...inFiat('sum'), ...(!isSell(draft) && inFiat('depo')) };

  const { focused: field, activeSecondCurrency: unit } = draft;
  const text = field && !isInFirstTicker(draft, field) && isFiat(unit) && textOf(draft, field);
  return text ? { ...moved, ...entered(moved, field, text, digitsOf(market, market.last), market) } : moved;
}

/**
 * An order goes out in coins, and a cheap coin's price has but one digit or two there. Where the text that was typed in fiat
 * money says something else, it gives way once it is left.
 */
function withFocus(draft: Draft, focused: Field | undefined, market: Market): Draft {
  const typed = { ...draft, focused };
  const settled = repriced({ ...draft, focused: undefined }, market);
  const isOff = draft.focused && areFarApart(textOf(typed, draft.focused), textOf(settled, draft.focused));
  return isOff ? { ...settled, focused, corrections: draft.corrections + 1 } : typed;
}

/** The two types have no field in common, so the focus goes with the old one's. */
const withType = (draft: Draft, type: OrderKind): Draft =>
  type === draft.type ? draft : { ...draft, type, focused: undefined };

export function nextDraft(draft: Draft, event: DraftEvent, market: Market): Draft {
  switch (event.type) {
    case 'sidePressed': {
      const { focused, activeSecondCurrency } = withType(draft, LIMIT);
      return { ...emptyDraft(event.side, activeSecondCurrency), focused };
    }
    case 'sideRequested':
      return onSide(draft, event.side);
    case 'orderTypeChosen':
      return withType(draft, event.orderType);
    case 'unitChosen':
      return { ...draft, activeSecondCurrency: event.unit };
    case 'typed': {
      const ticker = isInFirstTicker(draft, event.field) ? market.main : market.last;
      return withText(draft, event.field, event.text, ticker, market);
    }
    case 'focusMoved':
      if (event.isFocused) return withFocus(draft, event.field, market);
      return draft.focused === event.field ? withFocus(draft, undefined, market) : draft;
    case 'availablePressed':
      return withAvailable(draft, event.available, market);
    case 'levelTapped':
      return withLevel(onSide(draft, event.side), event.level, market);
    case 'hiddenToggled':
      return { ...draft, isHidden: !draft.isHidden };
    case 'pricesMoved': {
      const moved = repriced(draft, market);
      return isFiat(draft.activeSecondCurrency) ? { ...moved, corrections: draft.corrections + 1 } : moved;
    }
    case 'answerLost':
      return { ...draft, ...noQuantities };
  }
}
