/*
 * Checks the rules on both sides of the chart's frame: what the application accepts from the page
 * and the feed, and how the page joins, folds and places what it gets. The cases are pure calls
 * without a frame or a store. Most of them sit right at a limit, so a changed comparison or
 * rounding shows up here.
 */
import { chartLocale, chartSymbol, depthPoints, drawableBars, nextLiveBar, readPageMessage } from './chartRules';
import { decimalsOf, foldBars, mergeBars } from './page/bars';
import { depthScale, nearestIndex } from './page/depthScale';
import { barSizeOf } from './resolutions';

/**
 * Takes minutes where the code counts in milliseconds: minute 60 is 3,600,000, the same moment as
 * `d: 3600` in the feed.
 */
const bar = (minute: number, open: number, high: number, low: number, close: number, volume = 1) => ({
  time: minute * 60_000,
  open,
  high,
  low,
  close,
  volume,
});

test('each resolution is made of the largest bars that fit into it', () => {
  expect(['5', '15', '30', '60', '240', 'D', '1D'].map(barSizeOf)).toEqual(['5M', '5M', '5M', '1H', '1H', '1D', '1D']);
});

test('the page gets locales that a browser knows, and two decimals for prices in PZM only', () => {
  expect(['ru', 'id', 'xx'].map(chartLocale)).toEqual(['ru', 'id-ID', 'en']);
  // Only the part after the underscore counts, so PZM in front of it still gets eight decimals.
  expect(['ZOR_PZM', 'PZM_BTC'].map((name) => chartSymbol(name).pricescale)).toEqual([100, 100_000_000]);
});

describe('a live message', () => {
  const running = bar(60, 10, 12, 9, 11, 5);
  // Texts and numbers are mixed on purpose, as the rules must convert both. The volume of 7
  // replaces the 5 of the running bar and is not added to it.
  const sent = { d: 3600, o: '11', h: '11.5', l: '10', c: '10.5', v: '7' };

  test.each([
    ['a second short of an hour later updates the bar', { d: 7199 }, bar(60, 10, 12, 9, 10.5, 7)],
    ['an hour later opens a new one', { d: '7200' }, bar(120, 11, 11.5, 10, 10.5, 7)],
    ['from before the bar never goes back in time', { d: 60 }, bar(60, 10, 12, 9, 10.5, 7)],
    ['widens the bar both ways', { h: '100', l: '8', v: 'many' }, bar(60, 10, 100, 8, 10.5, 0)],
    ['without a price is dropped', { l: null }, undefined],
    ['without a time is dropped', { d: undefined }, undefined],
  ])('%s', (_, change, expected) => {
    expect(nextLiveBar(running, { ...sent, ...change }, '1H')).toEqual(expected);
  });
});

test('a bar of the history that lacks a price is left out', () => {
  const whole = { time: 60_000, open: '1', high: '2', low: '0.5', close: '1.5', volume: 1 };
  expect(drawableBars([whole, { ...whole, low: '0' }])).toEqual([bar(1, 1, 2, 0.5, 1.5)]);
});

test('pages of bars join without doubles and fold at round times, also across a pause', () => {
  // Minute 20 is in both lists with different prices, to show that the newer bar wins.
  const older = [bar(10, 1, 2, 1, 2), bar(15, 2, 3, 2, 3), bar(20, 9, 9, 9, 9)];
  const newer = [bar(20, 3, 5, 1, 4), bar(25, 4, 4, 2, 2.5), bar(50, 7, 8, 6, 7)];
  const bars = mergeBars(older, newer);
  // 900 seconds are 15 minutes: minutes 15, 20 and 25 become one bar of volume 3, minute 50 goes
  // down to 45, and the empty quarter at 30 gets no bar.
  expect(foldBars(bars, 900)).toEqual([bar(0, 1, 2, 1, 2), bar(15, 2, 5, 1, 2.5, 3), bar(45, 7, 8, 6, 7)]);
  // Compared after the folding, so this also fails if `foldBars` changes the bars it was given.
  expect(bars).toEqual([...older.slice(0, 2), ...newer]);
});

test.each([
  [60_000, 8, 2],
  [0.00000019, 8, 8],
  [0.0512, 8, 4],
  [0.0512, 2, 2],
])('a price of %d with up to %d decimals is written with %d', (price, most, expected) => {
  expect(decimalsOf([bar(0, 1, 1, price, 1)], most)).toBe(expected);
});

test('a page can ask for its own symbol only, and for a whole time', () => {
  const asking = (name: string, to: unknown) =>
    JSON.stringify({ type: 'getBars', data: { symbolInfo: { name }, resolution: '60', periodParams: { to } } });
  // In turn: a foreign symbol, a time that is no whole number, a message without data, JSON that
  // is no object, and text that is no JSON.
  const refused = [asking('ETH_BTC', 1), asking('BTC_USDT', '1&limit=9'), '{"type":"getBars"}', 'null', 'hello'];
  expect(refused.filter((text) => readPageMessage(text, 'BTC_USDT'))).toEqual([]);
  expect(readPageMessage(asking('BTC_USDT', 1), 'BTC_USDT')?.type).toBe('getBars');
});

describe('the depth', () => {
  const side = (...rows: string[]) => rows.map((row) => ({ price: row.split('x')[0], sum: row.split('x')[1] }));
  const written = (...book: Parameters<typeof depthPoints>) =>
    Object.values(depthPoints(...book)).map((points) => points.map(({ x, y }) => `${x}: ${y}`));

  test('adds up from the best price outwards', () => {
    // The amounts add up in decimals: as plain numbers 0.1 and 0.2 would give 0.30000000000000004
    // at 1.2.
    expect(written(side('1.0x5', '0.9x3', '0.8x2'), side('1.2x0.2', '1.1x0.1'), '1')).toEqual([
      ['0.8: 10', '0.9: 8', '1: 5'],
      ['1.1: 0.1', '1.2: 0.3'],
    ]);
  });

  test('reaches from a tenth of the last price to twice of it', () => {
    // With a last price of 50 the limits are 5 and 100, and both belong to the range.
    expect(written(side('5x1', '4.99x1'), side('100x1', '100.01x1'), 50)).toEqual([['5: 1'], ['100: 1']]);
  });

  test('stands at its prices', () => {
    const bids = [55_000, 59_900, 59_900.1].map((x, index) => ({ x, y: 3 - index }));
    // The range is 10,000, so a step is worth 10. Prices 59,900 and 59,900.1 both round to step
    // 490, where the larger total, 2, stays.
    const { totalsOf, priceAt, decimals } = depthScale([...bids, { x: 65_000, y: 1 }]);
    expect([...totalsOf(bids)]).toEqual([
      [0, 3],
      [490, 2],
    ]);
    expect([priceAt(490), decimals]).toEqual([59_900, 0]);
    // The middle between the first two prices is 57,450, so one to either side of it changes the
    // answer.
    expect([54_000, 57_449, 57_451, 70_000].map((price) => nearestIndex(bids, price))).toEqual([0, 0, 1, 2]);
  });

  test('is empty while the last price is unknown', () => {
    expect(written(side('5x1'), side('6x1'), 0)).toEqual([[], []]);
  });
});
