import { type Ticker, tickers, usdPrices } from '../frame/coins';
import { Decimal } from '../frame/decimal';
import type { SandboxModule } from '../frame/module';
import { successData } from '../frame/replies';

const pairs = ['ZORBTC', 'ZORUSDT', 'ZAZUSDT', 'ZIZBTC', 'ZIZUSDT', 'BTCUSDT', 'ETHBTC', 'LTCBTC', 'PZMBTC'];

/** A round amount of a coin that is worth about so many dollars. */
const worth = (dollars: string, ticker: Ticker) => new Decimal(dollars).div(usdPrices[ticker]).precision(1).toFixed();

/** The limits and fees of a coin's deposits and withdrawals. */
const transferTerms = (ticker: Ticker) => ({
  minconf: ticker === 'BTC' ? 2 : 12,
  min_input: worth('1', ticker),
  min_output: worth('5', ticker),
  output_commission_exchange: ticker === 'ZOR' ? '0' : worth('0.2', ticker),
  output_commission_node: ticker === 'ZOR' ? '0' : worth('0.5', ticker),
});

// The service spells this one coin in lower case here.
const spelled = (ticker: Ticker) => (ticker === 'PZM' ? 'pzm' : ticker);

export const fees = {
  endpoints: {
    'GET /v1/web-public/params/commission': () =>
      successData({
        input_output: tickers.map((ticker) => ({ ccy: spelled(ticker), ...transferTerms(ticker) })),
        p2p: tickers.map((ticker) => ({ ccy: spelled(ticker), minsum: worth('2', ticker) })),
        exchange: pairs.map((pair) => ({ pair, commission: '0.2', minsum: pair.endsWith('BTC') ? '0.0001' : '1' })),
      }),
  },
} satisfies SandboxModule;
