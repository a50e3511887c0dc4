import type { TradeSide } from '../../../state/records';
import type { DraftEvent } from './draft';
import { calcMarketSumBuy, calcMarketSumSale, formatAvailable, formatFee } from './formFigures';
import { atMarket, btcUsdt, draftAfter, ethBtc, unit } from './market.fixture';
import type { Market } from './units';

const levels = [
  { price: '100', sum: 0.5 },
  { price: 150, sum: '0' },
  { price: '200', sum: '2' },
];

test.each([
  ['', '0'],
  ['50', '0.5'],
  ['150', '1'],
  ['9999', '2.5'],
])('spending "%s" buys %s', (depo, estimate) => {
  expect(calcMarketSumBuy(depo, levels)).toBe(estimate);
});

test.each([
  ['0.00', '0'],
  ['0.1', '10'],
  ['1', '150'],
  ['9999', '450'],
])('selling "%s" brings %s', (depo, estimate) => {
  expect(calcMarketSumSale(depo, levels)).toBe(estimate);
});

test.each<[Market, TradeSide, DraftEvent[], fee: string, available: string]>([
  [btcUsdt, 'Sell', [], '2.4691 USDT', '1,234.56789 BTC'],
  [btcUsdt, 'Sell', [atMarket], '2.46 USDT', '1,234.56789 BTC'],
  [btcUsdt, 'Sell', [unit('RUB')], '222.2222 RUB', '1,234.56789 BTC'],
  [btcUsdt, 'Buy', [], '2.46913578 BTC', '1,234.56 USDT'],
  [btcUsdt, 'Buy', [unit('RUB')], '2.46913578 BTC', '111,111.11 RUB'],
  [ethBtc, 'Sell', [], '2.46913578 BTC', '1,234.56789 ETH'],
])('fee and balance, case %#', (market, side, events, fee, available) => {
  const draft = draftAfter(market, side, events);
  expect(formatFee('1234.56789', '0.2', draft, market)).toBe(fee);
  expect(formatAvailable('1234.56789', draft, market)).toBe(available);
});

test('a fee whose rate is unknown shows no number', () => {
  expect(formatFee('100', undefined, draftAfter(btcUsdt, 'Sell', []), btcUsdt)).not.toMatch(/\d/);
});
