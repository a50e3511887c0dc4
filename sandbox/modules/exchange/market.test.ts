/*
 * Checks the exchange's matching, its bookkeeping of coins and its candles through a real sandbox,
 * without mocks. Two tests compare exact balances after small, hand-worked trades. Two others
 * drive markets through thousands of pseudo-random steps and check rules that must hold whatever
 * happens: no coin appears or vanishes, deposits equal what open orders need, and bids stay below
 * asks. Each test opens its own sandbox, so none sees another's orders or balances.
 */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';

import { Decimal } from '../../frame/decimal';
import { Refusal } from '../../frame/replies';
import { Sandbox } from '../../frame/sandbox';
import { balances } from '../balances';
import { stir } from './life';
import type { Market } from './market';
import { marketsOf, requireMarket } from './markets';
import { outlay, type Side, sides } from './orderBook';
import { candleSizes } from './priceHistory';
import { seededRandom } from './random';

/**
 * The sandbox is stopped by a hook, so this happens even when an assertion fails.
 */
const open = (context: TestContext) => {
  const sandbox = new Sandbox([balances]);
  context.after(() => sandbox.stop());
  const [anna, boris] = [sandbox.accounts.seeded('anna'), sandbox.accounts.seeded('boris')];
  return { sandbox, anna, boris, market: requireMarket(sandbox, 'BTCUSDT') };
};

/**
 * Prices and sums are given as strings, so no binary rounding gets into the decimals.
 */
const terms = (side: Side, price: string, sum: string) => ({ side, price: new Decimal(price), sum: new Decimal(sum) });

/**
 * Adds up every account, the house's included, so a fee or a hold moves coins within the total
 * without changing it. The three coins cover both pairs of the random test.
 */
const coinsInAll = ({ accounts, ledger }: Sandbox) =>
  ['BTC', 'USDT', 'ETH'].map((coin) =>
    Decimal.sum(...accounts.all.map((it) => ledger.balance(it, coin).total)).toFixed(),
  );

/**
 * What an account has deposited in a coin must equal the outlay for the unfilled rest of its open
 * orders. All markets are searched because BTC is spent both by selling on BTCUSDT and by buying
 * on ETHBTC.
 */
const assertHoldsMatchOrders = (sandbox: Sandbox) => {
  for (const account of sandbox.accounts.all)
    for (const [coin, { deposited }] of Object.entries(sandbox.ledger.balances(account))) {
      const holds = marketsOf(sandbox).flatMap((market) =>
        market
          .openOrdersOf(account)
          .filter(({ side }) => market.coinSpentBy(side) === coin)
          .map(({ side, price, balance }) => outlay(side, { price, sum: balance })),
      );
      // The leading 0 gives accounts without open orders a sum of zero.
      assert.equal(deposited, Decimal.sum(0, ...holds).toFixed(), `${account.name}'s ${coin}`);
    }
};

/**
 * Equal prices fail too, as such orders should have traded; an empty side cannot be crossed.
 */
const assertNotCrossed = ({ book }: Market) => {
  const [bid, ask] = [book.best('buy'), book.best('sale')];
  assert.ok(!bid || !ask || bid.price.lt(ask.price), 'the book is crossed');
};

test('the better price goes first, then the older order, and a deal is made at the price of the one that waited', (context) => {
  const { sandbox, market, anna, boris } = open(context);
  const older = market.placeLimit(anna, { ...terms('sale', '60050', '0.01'), isHidden: true });
  const newer = market.placeLimit(anna, terms('sale', '60050', '0.02'));
  const cheaper = market.placeLimit(anna, terms('sale', '60040', '0.01'));
  // The hidden 0.01 is left out of the level, which shows 0.02 and not 0.03.
  assert.equal(JSON.stringify(market.book.levels('sale')[1]), '{"price":"60050","sum":"0.02"}');

  // Takes 0.01 at 60040, then the hidden 0.01 and 0.005 of the newer order at 60050. It costs
  // 1501.15 USDT, not the 1502.25 that his own limit of 60090 would allow, and the difference
  // stays available to him.
  market.placeLimit(boris, terms('buy', '60090', '0.025'));

  assert.deepEqual(
    [cheaper, older, newer].map(({ balance }) => balance.toFixed()),
    ['0', '0', '0.015'],
  );
  const purse = (account: typeof anna) =>
    ['BTC', 'USDT'].map((coin) => sandbox.ledger.balance(account, coin)).flatMap((it) => [it.available, it.deposited]);
  // 600.4 + 900.75 USDT for 0.025 BTC; each receives 0.2 % less.
  assert.deepEqual(purse(boris), ['0.52495', '0', '1498.85', '0']);
  // Anna put up 0.04 of her 1.25 BTC, of which 0.015 is unsold and stays deposited. Her USDT grow
  // by 1501.15 less 0.2 %, which is 1498.1477.
  assert.deepEqual(purse(anna), ['1.21', '0.015', '13998.6477', '0']);
});

/**
 * The depo is in the coin spent, the sum in BTC. In the third row, 0.00166389 BTC at 60100 cost
 * 99.999789 USDT, and the rest of the 100 comes back; the fee of 0.00000332778 BTC is cut to
 * 0.00000332. In the last row the money buys less than 0.00000001 BTC, so no order is made and the
 * balances stay put.
 */
const marketOrders = [
  { side: 'sale', depo: '1.2', sum: '1.2', btc: '0.05', usdt: '184286.64' },
  { side: 'buy', depo: '30060', sum: '0.5', btc: '1.749', usdt: '82440.5' },
  { side: 'buy', depo: '100', sum: '0.00166389', btc: '1.25166057', usdt: '112400.500211' },
  { side: 'buy', depo: '0.0001', sum: undefined, btc: '1.25', usdt: '112500.5' },
] as const;

for (const { side, depo, ...expected } of marketOrders)
  test(`a market order to ${side} with ${depo} walks the book and gives back what it could not spend`, (context) => {
    const { sandbox, market, anna } = open(context);
    sandbox.ledger.credit(anna, 'USDT', '100000');
    const sum = market.placeMarket(anna, side, new Decimal(depo))?.sum.toFixed();
    const [btc, usdt] = ['BTC', 'USDT'].map((coin) => sandbox.ledger.balance(anna, coin).available);
    assert.deepEqual({ sum, btc, usdt }, expected);
  });

test('thousands of random orders make and lose no coin, hold what is open, and never cross the book', (context) => {
  const { sandbox, anna, boris } = open(context);
  // The fixed seed makes each run draw the same orders, so a failure can be repeated.
  const random = seededRandom('orders');
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
  const users = [anna, boris, sandbox.accounts.seeded('paper'), sandbox.accounts.seeded('poor')];
  const markets = ['BTCUSDT', 'ETHBTC'].map((code) => requireMarket(sandbox, code));
  const atStart = coinsInAll(sandbox);
  const seen = { deals: 0, cancellations: 0, refusals: 0 };

  for (let step = 1; step <= 5000; step++) {
    const [market, user, side, choice] = [pick(markets), pick(users), pick(sides), random()];
    // Within half a per cent of the quote on either side, so some limits trade at once and others
    // wait.
    const price = new Decimal(market.history.quote.price).times((0.995 + random() * 0.01).toFixed(4)).dp(8);
    // Squaring favours small sums, and the added 0.00000001 keeps the sum above zero.
    const sum = new Decimal((0.00000001 + random() ** 2 * 0.05).toFixed(8));
    const own = market.openOrdersOf(user);
    try {
      // Of the steps, 60 % place a limit, 15 % a market order, and the rest cancel if the user has
      // something open.
      if (choice < 0.6) market.placeLimit(user, { side, price, sum, isHidden: random() < 0.2 });
      else if (choice < 0.75) market.placeMarket(user, side, outlay(side, { price, sum }).dp(8));
      else if (own.length > 0) {
        market.cancel(pick(own));
        seen.cancellations++;
      }
    } catch (error) {
      // Refusals are expected, for instance for want of coins; any other error must fail the test.
      if (!(error instanceof Refusal)) throw error;
      seen.refusals++;
    }
    // Taking the changes at every step keeps earlier deals from being counted again.
    if (market.takeChanges().traders.size > 0) seen.deals++;
    assertNotCrossed(market);
    // The sums over all accounts are checked at every 250th step only, the last one included.
    if (step % 250 > 0) continue;
    assert.deepEqual(coinsInAll(sandbox), atStart);
    assertHoldsMatchOrders(sandbox);
  }
  // Guards against a run that passes because hardly anything happened.
  assert.ok(Math.min(...Object.values(seen)) > 200, JSON.stringify(seen));
});

test('a market that lives by itself trades, stays near its price and keeps both sides of its book', (context) => {
  const { sandbox, market } = open(context);
  const random = seededRandom('life');
  for (let beat = 0; beat < 2000; beat++) stir(market, random);
  assertNotCrossed(market);
  assertHoldsMatchOrders(sandbox);
  assert.ok(market.history.lastDay().v > 12);
  // A price 5 % too high makes the house buy with a chance of only 0.1 (0.5 - 0.05 * 8), which
  // pulls it back.
  assert.ok(market.history.price.minus(60_000).abs().lt(3000));
  // The upper bound catches quotes piling up, the lower one a side running dry.
  for (const side of sides) assert.ok(market.book.levels(side).length > 20 && market.book.orders(side).length < 40);
});

test('the candles of every size end in the last price, and a deal after a pause opens a new one', (context) => {
  const { sandbox, market, anna } = open(context);
  // Copies the candles afresh at each call, so the values compared are those of that moment.
  const running = () => candleSizes.map((size) => ({ ...market.history.series(size).at(-1) }));
  assert.deepEqual(
    running().map(({ c }) => c),
    [60_000, 60_000, 60_000],
  );

  // Two days, so that the figures of the last day hold nothing from before the pause.
  sandbox.clock.advance(2 * 86_400);
  market.placeMarket(anna, 'sale', new Decimal('0.75'));
  // Opens at the last price before the pause, not at that of the new deal, and counts only the new
  // volume.
  const candle = { o: 60_000, h: 60_000, l: 59_900, c: 59_900, v: 0.75 };
  // The d is taken out of the comparison and serves as the failure message.
  for (const { d, ...figures } of [...running(), market.history.lastDay()]) assert.deepEqual(figures, candle, `${d}`);
});
