import { coins, type Ticker } from '../../frame/coins';

const pair = (main: Ticker, minor: Ticker) => ({
  code: `${main}${minor}`,
  main,
  minor,
  /** In percent of what one receives. */
  commission: '0.2',
  /** The least amount of an order, in the main coin. */
  minsum: coins[main].leastOrder ?? '0.0001',
});

export type Pair = ReturnType<typeof pair>;

/** What the exchange trades: `main` for `minor`. */
export const pairs = [
  pair('ZOR', 'BTC'),
  pair('ZOR', 'USDT'),
  pair('ZAZ', 'USDT'),
  pair('ZIZ', 'BTC'),
  pair('ZIZ', 'USDT'),
  pair('BTC', 'USDT'),
  pair('ETH', 'BTC'),
  pair('LTC', 'BTC'),
  pair('PZM', 'BTC'),
];
