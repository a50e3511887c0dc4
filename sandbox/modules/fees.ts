import { coinOf, type Ticker, tickers } from '../frame/coins';
import { Decimal } from '../frame/decimal';
import type { SandboxModule } from '../frame/module';
import { successData } from '../frame/replies';
import { pairs } from './exchange/pairs';

/** A round amount of a coin that is worth about so many dollars. */
const worth = (dollars: string, ticker: string) =>
  new Decimal(dollars)
    .div(coinOf(ticker)?.usd ?? 1)
    .precision(1)
    .toFixed();

// ZOR moves for free. PZM's network fee grows with the amount; this is its least.
const specialTerms: Record<string, Record<string, string>> = {
  ZOR: { output_commission_exchange: '0', output_commission_node: '0' },
  PZM: { min_input: '1', min_output: '1', output_commission_exchange: '0', output_commission_node: '0.05' },
};

/** The limits and fees of a coin's deposits and withdrawals. */
export const transferTerms = (ticker: string) => ({
  minconf: ticker === 'BTC' ? 2 : 12,
  min_input: worth('1', ticker),
  min_output: worth('5', ticker),
  output_commission_exchange: worth('0.2', ticker),
  output_commission_node: worth('0.5', ticker),
  ...specialTerms[ticker],
});

/** What a transfer to another account of the service costs. */
export const offChainFee = (ticker: string): string => ({ ZOR: '0', PZM: '0.01' })[ticker] ?? worth('0.1', ticker);

export const leastOfferAmount = (ticker: string): string => worth('2', ticker);

// The service spells this one coin in lower case here.
const spelled = (ticker: Ticker) => (ticker === 'PZM' ? 'pzm' : ticker);

export const fees = {
  endpoints: {
    'GET /v1/web-public/params/commission': () =>
      successData({
        input_output: tickers.map((ticker) => ({ ccy: spelled(ticker), ...transferTerms(ticker) })),
        p2p: tickers.map((ticker) => ({ ccy: spelled(ticker), minsum: leastOfferAmount(ticker) })),
        exchange: pairs.map(({ code, commission, minsum }) => ({ pair: code, commission, minsum })),
      }),
  },
} satisfies SandboxModule;
