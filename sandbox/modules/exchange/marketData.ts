/*
 * Answers the reading requests about the exchange from the live markets, and keeps each account's
 * set of favourite pairs. A request names its pair, requireMarket finds it or refuses, and the
 * records are shaped from the market's book, deals or history. Apart from the favourites nothing
 * is changed here; a timer also announces every market's statistics once a minute.
 */
import { minute } from '../../frame/clock';
import { tickers } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import { accountState, type SandboxModule } from '../../frame/module';
import { refusal, success, successData } from '../../frame/replies';
import { pricesOf } from '../prices';
import { announceStatistics } from './announce';
import { marketsOf, requireMarket } from './markets';
import { sides, totalOutlay } from './orderBook';
import { candleSizes } from './priceHistory';
import { candleRecord, dealRecords, pairName, statistics } from './records';

const mostCandles = 2000;

const favouritesOf = accountState(() => new Set<string>());

/** What everybody may read of the exchange, and a user's favourite pairs. */
export const marketData = {
  seed(sandbox) {
    sandbox.clock.every(minute, () => marketsOf(sandbox).forEach(announceStatistics));
  },

  endpoints: {
    'GET /v2/mobile/trading/list-pairs': ({ sandbox, userOrGuest }) => {
      const account = userOrGuest();
      const statistic = marketsOf(sandbox).map((market, index) => {
        const { current, periods } = statistics(market);
        return { id: index + 1, name: pairName(market), pair: market.pair.code, ...current, sum: periods['1d'].volume };
      });
      return success({ statistic, favorite: [...(account ? favouritesOf(account) : [])].map((name) => ({ name })) });
    },

    'POST /v2/mobile/trading/save-pairs': ({ sandbox, fields, user }) => {
      const favourites = favouritesOf(user());
      // The whole list is turned into markets before the loop begins, so one unknown code refuses
      // the request with no favourite changed. Repeated codes do no harm in a set.
      for (const { pair } of fields.list('pairs').map((code) => requireMarket(sandbox, code)))
        if (fields.flag('type')) favourites.add(pair.code);
        else favourites.delete(pair.code);
      return success();
    },

    'GET /v2/mobile/statistic/fiat': ({ sandbox }) =>
      success({ USD: Object.fromEntries(tickers.map((ticker) => [ticker, pricesOf(sandbox, ticker).USD])) }),

    'GET /v2/mobile/trading/stat-data': ({ sandbox, fields }) => {
      const code = fields.text('pair');
      // This endpoint takes its code in lower case only: "btcusdt" is looked up as BTCUSDT, while
      // "BTCUSDT" itself is refused.
      if (code !== code.toLowerCase()) throw refusal({ message: `There is no pair "${code}"` });
      return success({ period: statistics(requireMarket(sandbox, code.toUpperCase())) });
    },

    'GET /v2/mobile/trading/order-book': ({ sandbox, fields }) => {
      const { book, pair, commission } = requireMarket(sandbox, fields.text('pair'));
      const side = sides.find((known) => known === fields.text('type'));
      if (!side) throw refusal({ message: 'The type is "sale" or "buy"' });
      // Hidden orders are left out here, and so out of the total and the depth, which counts
      // prices and not orders. The total is in the coin that the side spends: the opening BTCUSDT
      // book gives 30000 + 59900 + 119600 = 209500 USDT for "buy" and 3.4 BTC for "sale".
      const glass = book.levels(side);
      return successData({
        glass,
        [`total_${side}`]: totalOutlay(side, glass),
        main_cur: pair.main,
        last_cur: pair.minor,
        commission,
        market_depth: glass.length,
      });
    },

    'GET /v2/mobile/trading/biding-data': ({ sandbox, fields }) => {
      const { deals } = requireMarket(sandbox, fields.text('pair'));
      // The 0 gives the maximum a value when there are no deals yet.
      return success({ data: dealRecords(deals), lenghtRow: Decimal.max(0, ...deals.map(({ sum }) => sum)) });
    },

    'GET /v2/web-public/trading/get-chart': ({ sandbox, fields }) => {
      const market = requireMarket(sandbox, fields.text('pair'));
      const size = candleSizes.find((known) => known === fields.text('size'));
      const until = fields.integer('until');
      // Compared with undefined, so that a time of 0 is still accepted.
      if (!size || until === undefined) throw refusal({ message: 'Name a size and a time' });
      const candles = market.history.series(size).filter(({ d }) => d <= until);
      const limit = Math.min(fields.integer('limit') ?? mostCandles, mostCandles);
      // Reversed before the cut, so a limit drops candles from the start of the series. Asking for
      // 5000 gives 2000 at most.
      const newest = candles.toReversed().slice(0, limit);
      return successData(newest.map((candle) => candleRecord(market, candle)));
    },
  },

  account: (account) => ({ favouritePairs: [...favouritesOf(account)] }),
} satisfies SandboxModule;
