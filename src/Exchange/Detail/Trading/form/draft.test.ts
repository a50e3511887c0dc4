import { LIMIT } from '../../../rules/orderKinds';
import type { TradeSide } from '../../../state/records';
import { type Draft, type DraftEvent, emptyDraft, type Field, nextDraft, textOf } from './draft';
import { atMarket, btcUsdt, draftAfter, ethBtc, marketOf, typed, unit } from './market.fixture';
import { gateOf, prepareOrder } from './prepareOrder';
import type { Market } from './units';

type Case = [name: string, market: Market, side: TradeSide, events: DraftEvent[], expected: Partial<Draft>];

const available = (balance?: string): DraftEvent => ({ type: 'availablePressed', available: balance });
const level = { price: '59800.129', totalSum: '3.500000009', totalAmount: '209500.555' };
const bid: DraftEvent = { type: 'levelTapped', side: 'Sell', level };
const ask: DraftEvent = { type: 'levelTapped', side: 'Buy', level };
const noDepo = { depo: '', depoUSD: '', depoRUB: '' };

test.each<Case>([
  [
    'price, then amount',
    btcUsdt,
    'Buy',
    [typed('price', '60000,5'), typed('amount', '.333')],
    { price: '60000.5', priceRUB: '5400045', amount: '0.333', sum: '19980.16', sumRUB: '1798214.98' },
  ],
  [
    'amount, then price',
    btcUsdt,
    'Buy',
    [typed('amount', '0.333'), typed('price', '60000.5')],
    { sum: '19980.16', sumRUB: '1798214.4' },
  ],
  [
    'a sum gives the amount',
    btcUsdt,
    'Buy',
    [typed('price', '60000'), typed('sum', '100')],
    { amount: '0.00166666', sumUSD: '100' },
  ],
  [
    'a sum without a price',
    btcUsdt,
    'Buy',
    [typed('amount', '2'), typed('sum', '100')],
    { amount: '2', sumRUB: '9000' },
  ],
  [
    'an emptied sum',
    btcUsdt,
    'Buy',
    [typed('price', '5'), typed('amount', '2'), typed('sum', '')],
    { amount: '', sum: '', sumUSD: '', price: '5' },
  ],
  [
    'an emptied price',
    btcUsdt,
    'Buy',
    [typed('price', '5'), typed('amount', '2'), typed('price', '')],
    { priceUSD: '', priceRUB: '', sum: '0', sumRUB: '0' },
  ],
  [
    'dollars are rounded',
    ethBtc,
    'Buy',
    [unit('USD'), typed('price', '4000.')],
    { price: '0.06666667', priceUSD: '4000.', priceRUB: '360000' },
  ],
  [
    'roubles are cut',
    ethBtc,
    'Buy',
    [unit('RUB'), typed('price', '360000')],
    { price: '0.06666666', priceUSD: '4000' },
  ],
  [
    'a sum in dollars',
    ethBtc,
    'Buy',
    [typed('price', '0.05'), unit('USD'), typed('sum', '6000')],
    { amount: '2', sum: '0.1' },
  ],
  [
    'a market purchase in roubles',
    ethBtc,
    'Buy',
    [atMarket, unit('RUB'), typed('depo', '54000')],
    { depo: '0.01', depoUSD: '600' },
  ],
  ['a market sale has no unit', ethBtc, 'Sell', [atMarket, unit('RUB'), typed('depo', '2')], { ...noDepo, depo: '2' }],

  [
    'all coins for a sale',
    btcUsdt,
    'Sell',
    [typed('price', '100'), available('1.234567899')],
    { amount: '1.23456789', sum: '123.45' },
  ],
  [
    'all coins for a purchase',
    btcUsdt,
    'Buy',
    [typed('price', '60000'), available('100.509')],
    { sum: '100.5', amount: '0.001675' },
  ],
  [
    'all coins, in dollars',
    ethBtc,
    'Buy',
    [atMarket, unit('USD'), available('1.25')],
    { depoUSD: '75000', depo: '1.25' },
  ],
  [
    'all coins, in dollars, where the pair gives its second ticker more decimals',
    marketOf('ZIZ', 'USDT'),
    'Buy',
    [atMarket, unit('USD'), available('12.3456')],
    { depoUSD: '12.3456', depo: '12.3456' },
  ],
  [
    'all coins, in dollars, though these are rounded up to more',
    marketOf('BTC', 'USDT', 1.0005),
    'Buy',
    [atMarket, unit('USD'), available('9.0074')],
    { depoUSD: '9.01', depo: '9' },
  ],
  ['no wallet', btcUsdt, 'Sell', [typed('amount', '1'), available()], { amount: '' }],

  [
    'a bid',
    btcUsdt,
    'Buy',
    [{ type: 'hiddenToggled' }, bid],
    {
      tabType: 'Sell',
      price: '59800.12',
      priceRUB: '5382011.61',
      amount: '3.5',
      sum: '209300.45',
      sumRUB: '18837040.5',
      isHidden: true,
    },
  ],
  ['a bid at market', btcUsdt, 'Buy', [atMarket, bid], { tabType: 'Sell', depo: '3.5', price: '' }],
  ['an ask at market', btcUsdt, 'Sell', [atMarket, ask], { tabType: 'Buy', depo: '209500.55', depoRUB: '18855049.95' }],
  [
    'coins to sell do not become money to spend',
    btcUsdt,
    'Sell',
    [atMarket, typed('depo', '2'), { type: 'orderTypeChosen', orderType: LIMIT }, ask],
    noDepo,
  ],
  [
    'a request for the other side',
    btcUsdt,
    'Buy',
    [typed('price', '5'), typed('depo', '2'), { type: 'sideRequested', side: 'Sell' }],
    { ...noDepo, tabType: 'Sell', price: '5' },
  ],
  [
    'a request for the same side',
    btcUsdt,
    'Buy',
    [typed('depo', '2'), { type: 'sideRequested', side: 'Buy' }],
    { depo: '2' },
  ],
  [
    'the switch keeps only the unit',
    btcUsdt,
    'Sell',
    [unit('RUB'), bid, atMarket, bid, { type: 'hiddenToggled' }, { type: 'sidePressed', side: 'Sell' }],
    emptyDraft('Sell', 'RUB'),
  ],
])('%s', (_name, market, side, events, expected) => {
  expect(draftAfter(market, side, events)).toMatchObject(expected);
});

test.each([
  ['-5', '7'],
  ['1e3', '7'],
  ['Infinity', '7'],
  ['1.2.', '7'],
  ['1.234', '7'],
  ['.', '0.'],
  ['9'.repeat(30), '9'.repeat(30)],
])('the price "%s", typed over 7, reads "%s"', (text, shown) => {
  const draft = draftAfter(btcUsdt, 'Buy', [typed('amount', '1'), typed('price', '7'), typed('price', text)]);
  expect(textOf(draft, 'price')).toBe(shown);
  expect(draft.sum).toBe(shown.replace('.', ''));
});

test("a price that was typed in dollars follows the coin's, at which the order goes out", () => {
  const draft = draftAfter(ethBtc, 'Buy', [unit('USD'), typed('price', '3000'), typed('amount', '2')]);
  const later = nextDraft(draft, { type: 'pricesMoved' }, marketOf('ETH', 'BTC', 66_000, 5_400_000));
  expect([draft.price, later.price, textOf(later, 'price'), textOf(later, 'sum')]).toEqual([
    '0.05',
    '0.05',
    '3300',
    '6600',
  ]);
});

test.each<[string, Market, DraftEvent[], Field, string, string, Partial<Draft>]>([
  ['a price in dollars', ethBtc, [unit('USD')], 'price', '34', '50', { price: '0.05227273', priceUSD: '3450' }],
  [
    'a sum in roubles',
    ethBtc,
    [typed('price', '0.05'), unit('RUB')],
    'sum',
    '59',
    '40',
    { amount: '0.02', sumRUB: '5940' },
  ],
  ['a market purchase', ethBtc, [atMarket, unit('USD')], 'depo', '0.', '66', { depo: '0.00001', depoUSD: '0.66' }],
  ['a price in coins', ethBtc, [], 'price', '0.0', '5', { price: '0.05', priceUSD: '3300' }],
])('%s is left alone while somebody types in it', (_name, market, events, field, before, after, expected) => {
  const later = marketOf('ETH', 'BTC', 66_000, 5_940_000);
  const focus: DraftEvent = { type: 'focusMoved', field, isFocused: true };
  const draft = nextDraft(
    draftAfter(market, 'Buy', [...events, focus, typed(field, before)]),
    { type: 'pricesMoved' },
    later,
  );
  expect(textOf(draft, field)).toBe(before);
  expect(nextDraft(draft, typed(field, textOf(draft, field) + after), later)).toMatchObject(expected);
});

test('what is sent is what the field shows, though the price moved after its last digit', () => {
  const focus: DraftEvent = { type: 'focusMoved', field: 'price', isFocused: true };
  const draft = draftAfter(ethBtc, 'Sell', [unit('USD'), typed('amount', '2'), focus, typed('price', '3300')]);
  const later = nextDraft(draft, { type: 'pricesMoved' }, marketOf('ETH', 'BTC', 66_000, 5_400_000));
  expect(later).toMatchObject({ price: '0.05', priceUSD: '3300', sum: '0.1', sumUSD: '6600' });
});

test.each([
  ['of a cheap coin gives way', marketOf('PZM', 'BTC', 64_000), '0.0016', '0.00192'],
  ['that comes close enough stays', ethBtc, '3451', '3451'],
])('the total follows the price in coins, and a text in dollars %s when it is left', (_name, market, text, left) => {
  const focus = (isFocused: boolean): DraftEvent => ({ type: 'focusMoved', field: 'price', isFocused });
  const draft = draftAfter(market, 'Buy', [typed('amount', '1000'), unit('USD'), focus(true), typed('price', text)]);
  expect(textOf(draft, 'price')).toBe(text);
  expect(Number(draft.sumUSD)).toBeCloseTo(1000 * Number(draft.price) * Number(market.priceByUSD), 2);
  expect(textOf(nextDraft(draft, focus(false), market), 'price')).toBe(left);
});

const withoutRates = marketOf('ETH', 'BTC', 0, 0);

test('a value has no text in a currency without a rate', () => {
  const draft = draftAfter(withoutRates, 'Buy', [typed('price', '0.05'), typed('amount', '2'), unit('USD')]);
  expect(textOf(draft, 'sum')).toBe('');
});
const limitOrder = [typed('price', '0.05'), typed('amount', '2')];

test.each<[string, Market, DraftEvent[], object | undefined]>([
  [
    'a hidden limit order',
    ethBtc,
    [...limitOrder, { type: 'hiddenToggled' }],
    { type: 1, sum: '2', price: '0.05', hide: 1, pair: 'ETHBTC' },
  ],
  [
    'a market order typed in dollars',
    ethBtc,
    [atMarket, unit('USD'), typed('depo', '600')],
    { type: 2, depo: '0.01', pair: 'ETHBTC' },
  ],
  ['a zero with decimals', ethBtc, [atMarket, typed('depo', '0.00')], undefined],
  ['a sum too small to be written', btcUsdt, [typed('price', '1'), typed('amount', '0.001')], undefined],
  [
    'dollars without a rate, over an earlier price',
    withoutRates,
    [...limitOrder, unit('USD'), typed('price', '5')],
    undefined,
  ],
  ['roubles without a rate', withoutRates, [atMarket, typed('depo', '1'), unit('RUB'), typed('depo', '5')], undefined],
  ['a limit order after a lost answer', ethBtc, [...limitOrder, { type: 'answerLost' }], undefined],
  ['a market order after a lost answer', ethBtc, [atMarket, typed('depo', '1'), { type: 'answerLost' }], undefined],
])('what is sent for %s', (_name, market, events, order) => {
  expect(prepareOrder(draftAfter(market, 'Buy', events), market.pair)).toEqual(order);
});

test.each([
  ['ZIZ', 'BTC', ['trader_ziz_btc', 'seller_ziz_btc', 'trader_ziz_btc', undefined]],
  ['ZIZ', 'USDT', ['trader_ziz_usdt', 'seller_ziz_usdt', 'trader_ziz_usdt', undefined]],
  ['ZOR', 'USDT', ['noExchange', 'noExchange', undefined, undefined]],
  ['ZAZ', 'ZOR', [undefined, undefined, undefined, undefined]],
])('the gates of %s/%s: sale and purchase, each at a limit and at market', (main, last, gates) => {
  const market = marketOf(main, last);
  const drafts = (['Sell', 'Buy'] as const).flatMap((side) => [
    draftAfter(market, side, []),
    draftAfter(market, side, [atMarket]),
  ]);
  expect(drafts.map((draft) => gateOf(draft, market))).toEqual(gates);
});
