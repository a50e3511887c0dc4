/*
 * Keeps a price in US dollars for each coin and serves it in other currencies, in replies and as
 * messages on the feed. `pricesOf` does the conversion for both, so they agree. The acts write to
 * the held prices and then publish, while the task that `seed` sets up repeats the current figures
 * every minute without moving them. The statistics rest on the first prices and not on the held
 * ones.
 */
import { minute, timeText } from '../frame/clock';
import { coins, type Ticker, tickers } from '../frame/coins';
import { Decimal, isPlainDecimal } from '../frame/decimal';
import { act, type SandboxModule, sandboxState } from '../frame/module';
import { refusal, success } from '../frame/replies';
import type { Sandbox } from '../frame/sandbox';

/** What one US dollar is worth. */
const fiatRates = { USD: '1', EUR: '0.92', RUB: '90', UAH: '40', KZT: '470', CNY: '7.25', IDR: '16000' };

// Prices move only at a tester's word, so that tests can count on them.
const usdPricesOf = sandboxState(
  () => Object.fromEntries(tickers.map((ticker) => [ticker, coins[ticker].usd])) as Record<Ticker, string>,
);

/**
 * Takes any case and returns the ticker as it is listed, so the result can serve as a key of
 * `coins` and of the held prices.
 */
export const requireTicker = (text: string): Ticker => {
  const ticker = tickers.find((listed) => listed === text.toUpperCase());
  if (!ticker) throw refusal(`There is no coin "${text}"`);
  return ticker;
};

/** The price of one coin by fiat code. */
export const pricesOf = (sandbox: Sandbox, ticker: Ticker, factor = '1'): Record<string, number> => {
  // The sums stay decimal until the last step, which keeps binary rounding out of them. A coin at
  // 65000 with the factor 0.996 is 64740 in USD and 59560.8 in EUR.
  const usd = new Decimal(usdPricesOf(sandbox)[ticker]).times(factor);
  return Object.fromEntries(Object.entries(fiatRates).map(([fiat, rate]) => [fiat, usd.times(rate).toNumber()]));
};

const statisticOf = (sandbox: Sandbox, ticker: Ticker) => {
  // Divides by the coin's first price, so the figures stay the same when a tester moves the price.
  // At a first price of 100, 21,500 dollars are 215 coins.
  const coinsWorth = (usd: number) => new Decimal(usd).div(coins[ticker].usd).dp(4).toFixed();
  return {
    last_update: timeText(sandbox.clock.now()),
    count_orders: 48,
    count_orders_week: 371,
    vol: coinsWorth(21_500),
    vol_week: coinsWorth(164_000),
    supply: coinsWorth(92_000),
    demand: coinsWorth(57_300),
  };
};

/**
 * The source is part of the channel's name, and 'cmc' stands in for a coin that names none. A
 * subscriber has to build exactly the same name to get the messages.
 */
const channelOf = (prefix: string, ticker: Ticker) => `${prefix}_${coins[ticker].rateSource ?? 'cmc'}_${ticker}`;

const publishRate = (sandbox: Sandbox, ticker: Ticker) =>
  sandbox.feed.publish(channelOf('mobile_course_socket', ticker), pricesOf(sandbox, ticker));

const publishAll = (sandbox: Sandbox, ticker: Ticker) => {
  publishRate(sandbox, ticker);
  sandbox.feed.publish(channelOf('statistic_mobile_socket', ticker), statisticOf(sandbox, ticker));
};

/** `markets` gives for each market how its price stands to the listed one. */
const marketPrices = (sandbox: Sandbox, ticker: Ticker, markets: Record<string, string>) =>
  success({
    prices: Object.entries(markets).map(([market, factor]) => ({ market, price: pricesOf(sandbox, ticker, factor) })),
  });

export const prices = {
  seed(sandbox) {
    sandbox.clock.every(minute, () => tickers.forEach((ticker) => publishAll(sandbox, ticker)));
  },

  endpoints: {
    'GET /v2/mobile/p2p/cryptocurrency-list': ({ sandbox, fields }) => {
      // `toSorted` makes a copy. Sorting in place would reorder the shared `tickers`, by which
      // `rateFlood` picks its coins.
      const listed = tickers.toSorted();
      return success(fields.flag('showPrice') ? listed.map((ccy) => ({ ccy, price: pricesOf(sandbox, ccy) })) : listed);
    },

    'GET /v2/mobile/p2p/payment-statistic': ({ sandbox, fields }) =>
      success(statisticOf(sandbox, requireTicker(fields.text('cryptoCurrency')))),

    'GET /v2/mobile/p2p/exchange-rate': ({ sandbox, fields, say }) =>
      marketPrices(sandbox, requireTicker(fields.text('ccy')), {
        [say('Club', 'Клуб')]: '1',
        [say('Exchange', 'Биржа')]: '0.996',
        P2P: '1.012',
      }),

    'GET /v2/mobile/p2p/markets': ({ sandbox }) =>
      marketPrices(sandbox, 'BTC', { BitcoinAverage: '1', CoinMarketCap: '1.001' }),
  },

  acts: {
    rate: act({
      about: "Moves a coin's price, in US dollars; the other currencies follow",
      example: { currency: 'BTC', price: '65000' },
      run(sandbox, { currency, price }) {
        const ticker = requireTicker(currency);
        // Both checks come before the write, so a refused request leaves the held price as it was.
        if (!isPlainDecimal(price)) throw refusal(`"${price}" is no price`);
        usdPricesOf(sandbox)[ticker] = price;
        // Publishes at once, so that clients need not wait for the next minute's round.
        publishAll(sandbox, ticker);
      },
    }),

    rateFlood: act({
      about: 'A stream of rate messages: each raises the next of the coins by a ten-thousandth of its first price',
      example: { perSecond: 200, seconds: 10 },
      run(sandbox, { perSecond, seconds }) {
        const held = usdPricesOf(sandbox);
        sandbox.clock.stream(perSecond, seconds, (count) => {
          // The remainder goes round the coins in turn, so neighbouring messages are for different
          // coins as long as there is more than one.
          const ticker = tickers[count % tickers.length] ?? 'BTC';
          // The step is a share of the first price and not of the current one, so the price climbs
          // evenly: from 100 to 100.01, then to 100.02. `toFixed` gives back plain text without an
          // exponent, the form in which prices are held.
          held[ticker] = new Decimal(coins[ticker].usd).times('0.0001').plus(held[ticker]).toFixed();
          publishRate(sandbox, ticker);
        });
      },
    }),
  },
} satisfies SandboxModule;
