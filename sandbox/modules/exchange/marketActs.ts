/*
 * Plays everybody else on the exchange through acts that set a market's figures and book, place or
 * cancel an order, or run a stream of messages. Each act looks up its market, works on it through
 * the matching engine that users' orders go through, and then has the outcome announced, unless a
 * cancellation is to be silent. Texts are checked before the market is touched, as nothing here
 * undoes a half-done act.
 */
import { Decimal, isPlainDecimal } from '../../frame/decimal';
import { act, type SandboxModule } from '../../frame/module';
import { refusal } from '../../frame/replies';
import { announce, announceDeals, announcePrice, announceSide, announceStatistics } from './announce';
import { houseOf } from './house';
import { bringToLife } from './life';
import type { Market } from './market';
import { layBook, marketsOf, placeForHouse, requireMarket, type Row, seedDeals, someLevels, toLevels } from './markets';
import { opposite, type Side, sides } from './orderBook';
import { PriceHistory, type Quote } from './priceHistory';
import { statistics } from './records';

/**
 * A bite is small against the best level, so that level outlasts a long flood: 500 bites take 0.05
 * and leave 9.95.
 */
const flood = { bestAmount: new Decimal(10), bite: new Decimal('0.0001') };

const requirePositive = (text: string): Decimal => {
  if (!isPlainDecimal(text) || Number(text) === 0) throw refusal(`"${text}" is no amount`);
  return new Decimal(text);
};

const requireSide = (text: string): Side => {
  const side = sides.find((known) => known === text);
  if (!side) throw refusal('The side is "buy" or "sale"');
  return side;
};

/** Gives the market a new past that ends in these figures; an empty one stays as it is. */
const requote = (market: Market, { price, percent, volume }: Quote) => {
  // Read before the history is replaced, for these figures fill in what the quote leaves empty.
  // toFixed writes a tiny price as 0.00000003, not as 3e-8.
  const { current, periods } = statistics(market);
  market.history = new PriceHistory(market.sandbox.clock, market.pair, {
    price: price || current.price.toFixed(),
    percent: percent || String(current.percent),
    volume: volume || periods['1d'].volume,
  });
  // The deals are spread around the price of the market's history, so this must follow the new
  // one.
  if (price) seedDeals(market);
  announceStatistics(market);
};

const bite = (market: Market, side: Side) => {
  const offer = market.book.best(side);
  const { taker } = houseOf(market.sandbox);
  // Naming the offer's own price from the other side makes the order meet it at once. An empty
  // side brings no deal but is still announced.
  if (offer) placeForHouse(market, opposite(side), { price: offer.price, sum: flood.bite }, taker);
  announceSide(market, side);
};

/** What the other people on the exchange do. */
export const marketActs = {
  live: bringToLife,

  acts: {
    market: act({
      about:
        'Sets a market; what is empty stays. Bids and asks are lists of [price, amount]; a price alone brings its own',
      example: {
        pair: 'BTCUSDT',
        price: '',
        percent: '',
        volume: '',
        commission: '',
        bids: null as Row[] | null,
        asks: null as Row[] | null,
      },
      run(sandbox, { pair, commission, bids, asks, ...quote }) {
        const market = requireMarket(sandbox, pair);
        // The '1' only lets an empty price pass the check; the price itself then stays.
        [quote.price || '1', ...(bids ?? []).flat(), ...(asks ?? []).flat()].forEach(requirePositive);
        for (const figure of [quote.percent.replace(/^-/, ''), quote.volume, commission])
          if (figure && !isPlainDecimal(figure)) throw refusal(`"${figure}" is no number`);

        // Set before the book is laid, since an order copies the commission when it is made. Those
        // already open keep theirs.
        market.commission = commission || market.commission;
        if (quote.price || quote.percent || quote.volume) requote(market, quote);
        // Needs the price that requote has set. Null without a new price gives undefined, and
        // layBook leaves that side alone; an empty list clears the house's orders there.
        const levels = (side: Side, rows: Row[] | null) =>
          rows ? toLevels(rows) : quote.price ? someLevels(market, side) : undefined;
        layBook(market, { buy: levels('buy', bids), sale: levels('sale', asks) });
        announce(market);
      },
    }),

    order: act({
      about: "Places a user's limit order, past all gates. Without an e-mail it is the order of somebody else",
      example: { email: '', pair: 'BTCUSDT', side: 'buy', price: '60100', sum: '0.1', hide: false },
      run(sandbox, { email, pair, side, price, sum, hide }) {
        const market = requireMarket(sandbox, pair);
        const terms = {
          side: requireSide(side),
          price: requirePositive(price),
          sum: requirePositive(sum),
          isHidden: hide,
        };
        // The example's order costs 6010 USDT: a user must have it, while the house is credited
        // with it first.
        if (email) market.placeLimit(sandbox.accounts.require(email), terms);
        else placeForHouse(market, terms.side, terms, houseOf(sandbox).taker);
        announce(market);
      },
    }),

    cancelOrder: act({
      about: 'Cancels an open order, as another device would. With "silent" the feed says nothing of it',
      example: { id: 0, silent: false },
      run(sandbox, { id, silent }) {
        for (const market of marketsOf(sandbox)) {
          // One counter numbers the orders of all markets in a sandbox, so the first match is the
          // only one.
          const order = market.book.all().find((open) => open.id === id);
          if (!order) continue;
          market.cancel(order);
          // Taking the changes and dropping them keeps this cancellation out of what is told next.
          return silent ? void market.takeChanges() : announce(market);
        }
        throw refusal(`There is no open order ${id}`);
      },
    }),

    marketFlood: act({
      about:
        'A stream of messages, in turn asks, bids, deals and price. The best ask and bid start at 10 and lose 0.0001 with each of theirs',
      example: { pair: 'BTCUSDT', perSecond: 200, seconds: 10 },
      run(sandbox, { pair, perSecond, seconds }) {
        const market = requireMarket(sandbox, pair);
        const levels = (side: Side) =>
          someLevels(market, side).map(({ price, sum }, index) => ({ price, sum: index ? sum : flood.bestAmount }));
        // The levels run outward from the price, so index 0, the one given 10, is the house's
        // best.
        layBook(market, { buy: levels('buy'), sale: levels('sale') });
        announce(market);
        const turns = [() => bite(market, 'sale'), () => bite(market, 'buy'), announceDeals, announcePrice];
        sandbox.clock.stream(perSecond, seconds, (count) => turns[count % turns.length]?.(market));
      },
    }),
  },
} satisfies SandboxModule;
