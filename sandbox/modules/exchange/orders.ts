/*
 * Takes, cancels and lists a user's orders on the markets. An order passes through a fixed chain:
 * find the market, read the type, check the user's rights, check amounts and funds, hand it to the
 * market, then announce the market's new state. Each check throws a refusal, so a refused order
 * never reaches the later steps and nothing is announced for it. The lists are built from the
 * markets on each request, in the record shapes shared with the exchange's messages.
 */
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { Decimal } from '../../frame/decimal';
import type { Endpoint, SandboxModule } from '../../frame/module';
import { refusal, success } from '../../frame/replies';
import { moratoriumReasons } from '../moratorium';
import { isSubscribed, isZizTradingOn, paidRightsOf } from '../subscriptions';
import { announce, ownChannels } from './announce';
import type { Market } from './market';
import { marketsOf, requireMarket } from './markets';
import { outlay, type Side } from './orderBook';
import { dealRecords, finishedOrders, newestFirst, openOrders, sideTypes } from './records';

const tradingBans = new Set([7, 11, 16]);
const orderTypes = { limit: 1, market: 2 };
const listTypes = { open: 1, finished: 2 };

const requireAmount = ({ fields, say }: Call, name: string): Decimal => {
  // A missing amount fails the test just as 0 does. 0.00000001 passes with its 8 decimals, while
  // 0.000000001 has 9 and is refused under the name of its field.
  const amount = fields.amount(name);
  if (amount?.gt(0) && (amount.dp() ?? 0) <= 8) return amount;
  const text = say('Enter a number above 0 with up to 8 decimals', 'Введите число больше 0, до 8 знаков после точки');
  throw refusal({ [name]: [text] });
};

/** The subscription without which an order on a ZIZ pair is not taken. A purchase at the market needs none. */
const neededSubscription = ({ pair }: Market, side: Side, isLimit: boolean) =>
  pair.main === 'ZIZ' && (isLimit || side === 'sale')
    ? `${isLimit ? 'trader' : 'seller'}_ziz_${pair.minor.toLowerCase()}`
    : undefined;

const checkRights = ({ sandbox, user, say }: Call, market: Market, side: Side, isLimit: boolean) => {
  // Only the listed reasons close trading, and one of them is enough: reasons [1] let the order
  // through, [1, 7] do not. An account under no moratorium gives undefined and passes.
  if (moratoriumReasons(user())?.some((reason) => tradingBans.has(reason)))
    throw refusal({ message: say('Trading is closed during the moratorium', 'Во время моратория торговля закрыта') });
  if (market.pair.main === 'ZIZ' && !isZizTradingOn(sandbox))
    throw refusal({ message: say('ZIZ trading is paused', 'Торговля ZIZ приостановлена') });
  // On ZIZ/BTC a limit order of either side needs trader_ziz_btc and a market sale needs
  // seller_ziz_btc. A market purchase, like any order on another pair, gets undefined here and
  // skips the check.
  const kind = neededSubscription(market, side, isLimit);
  if (kind && !isSubscribed(sandbox, user(), kind))
    throw refusal({ message: say('The contribution has not been paid', 'Взнос не оплачен') });
};

/** The allowance falls when ZOR is sold; until then the open sales claim their part of it. */
const freeZorAllowance = ({ sandbox }: Call, account: Account) => {
  // Sales on all ZOR pairs draw on one allowance, so every ZOR market is searched. Only the
  // unfilled balance of an order counts: a limit of 100 with open sales of 30 and 20 left leaves
  // 50. The 0 in the sum gives it an argument when there are no open sales.
  const zorMarkets = marketsOf(sandbox).filter(({ pair }) => pair.main === 'ZOR');
  const sales = zorMarkets.flatMap((market) => market.openOrdersOf(account)).filter(({ side }) => side === 'sale');
  return paidRightsOf(account).zorLimit.minus(Decimal.sum(0, ...sales.map(({ balance }) => balance)));
};

const checkFunds = (call: Call, field: string, coin: string, amount: Decimal) => {
  const { sandbox, user, say } = call;
  if (!sandbox.ledger.canSpend(user(), coin, amount))
    throw refusal({ [field]: [say(`Not enough ${coin}`, `Недостаточно ${coin}`)] });
  // ZOR is the main coin of each pair it appears in, so spending it here means selling it. An
  // amount equal to the free allowance still passes. This must run before the order is placed, or
  // the order would count against itself.
  if (coin === 'ZOR' && amount.gt(freeZorAllowance(call, user())))
    throw refusal({
      message: say('The <strong>ZOR</strong> sales limit is exceeded', 'Превышен лимит продажи <strong>ZOR</strong>'),
    });
};

const placeLimit = (call: Call, market: Market, side: Side) => {
  // The sum is read first, so when both fields are bad the refusal names only the sum.
  const level = { sum: requireAmount(call, 'sum'), price: requireAmount(call, 'price') };
  checkFunds(call, 'sum', market.coinSpentBy(side), outlay(side, level));
  market.placeLimit(call.user(), { side, ...level, isHidden: call.fields.flag('hide') });
  return call.say('The order has been placed', 'Ордер размещён');
};

const placeMarket = (call: Call, market: Market, side: Side) => {
  const depo = requireAmount(call, 'depo');
  checkFunds(call, 'depo', market.coinSpentBy(side), depo);
  // The market itself tells whether anything could be matched; a falsy answer becomes a refusal,
  // which also keeps the announcement from being sent.
  if (!market.placeMarket(call.user(), side, depo))
    throw refusal({ message: call.say('There are no offers for this order', 'Для этого ордера нет предложений') });
  return call.say('The order has been executed', 'Ордер исполнен');
};

const place =
  (side: Side): Endpoint =>
  (call) => {
    const market = requireMarket(call.sandbox, call.fields.text('pair'));
    const type = call.fields.integer('type');
    const isLimit = type === orderTypes.limit;
    if (!isLimit && type !== orderTypes.market) throw refusal({ message: 'The type of an order is 1 or 2' });
    checkRights(call, market, side, isLimit);
    const confirmation = (isLimit ? placeLimit : placeMarket)(call, market, side);
    announce(market);
    return success(confirmation);
  };

/** A user's own orders and deals. */
export const orders = {
  endpoints: {
    'POST /v2/mobile/trading/sale': place('sale'),
    'POST /v2/mobile/trading/buy': place('buy'),

    'POST /v2/mobile/trading/cancel-order': ({ sandbox, fields, user }) => {
      const market = requireMarket(sandbox, fields.text('pair'));
      // An order must match both an id and the side given in `type`. Ids that match nothing are
      // passed over as long as one order is found. The filter makes a list of its own, so
      // cancelling does not disturb the loop over it.
      const named = market
        .openOrdersOf(user())
        .filter(
          ({ id, side }) => fields.list('ids').includes(String(id)) && sideTypes[side] === fields.integer('type'),
        );
      if (named.length === 0) throw refusal({ message: 'NOT_FOUND_ORDER' });
      for (const order of named) market.cancel(order);
      // One announcement after the loop covers all the cancelled orders.
      announce(market);
      return success();
    },

    'GET /v2/mobile/trading/my-order': ({ sandbox, fields, user }) => {
      const account = user();
      // Any type other than 2, a missing one included, lists the open orders.
      const list = fields.integer('type') === listTypes.finished ? finishedOrders : openOrders;
      const markets = fields.has('pair') ? [requireMarket(sandbox, fields.text('pair'))] : marketsOf(sandbox);
      // Each market's list comes sorted, but joined lists are not in order across markets, hence
      // the second sort.
      const all = newestFirst(markets.flatMap((market) => list(market, account)));
      return success({ orders: all.filter(({ type }) => !fields.has('status') || type === fields.integer('status')) });
    },

    'GET /v2/mobile/trading/my-orders': ({ sandbox, fields, user }) =>
      success(dealRecords(requireMarket(sandbox, fields.text('pair')).recordsOf(user()).deals)),
  },

  channels: ownChannels,

  account: (account, sandbox) => ({
    openOrders: newestFirst(marketsOf(sandbox).flatMap((market) => openOrders(market, account))),
    finishedOrders: newestFirst(marketsOf(sandbox).flatMap((market) => finishedOrders(market, account))),
  }),
} satisfies SandboxModule;
