import type { Account } from '../../frame/accounts';
import { Decimal } from '../../frame/decimal';
import { sandboxState } from '../../frame/module';
import type { Sandbox } from '../../frame/sandbox';
import { paidRightsOf } from '../subscriptions';
import { houseOf } from './house';
import { type Level, opposite, type Order, OrderBook, outlay, type Side } from './orderBook';
import type { Pair } from './pairs';
import { type Quote, PriceHistory } from './priceHistory';

/** `side` is the taker's among the market's deals, and the user's own among a user's. */
export type Deal = Level & { side: Side; at: number };

/** What has happened in a market since its listeners were last told. */
export type Changes = { sides: Set<Side>; owners: Set<Account>; traders: Set<Account> };

type Terms = Level & { side: Side; isHidden?: boolean };
type Party = Pick<Order, 'account' | 'commission'>;

const amountDecimals = 8;
const keptRecords = 60;

const orderNumbers = sandboxState(() => ({ last: 500_000 }));
const noChanges = (): Changes => ({ sides: new Set(), owners: new Set(), traders: new Set() });

const remember = <Item>(list: Item[], item: Item) => {
  list.unshift(item);
  list.splice(keptRecords);
};

/** The matching engine of one pair. An order holds what it may spend, and a deal is made at the older order's price. */
export class Market {
  readonly book = new OrderBook();
  /** Newest first, like the lists of `recordsOf`. */
  readonly deals: Deal[] = [];
  history: PriceHistory;
  commission: string;
  private readonly records = new Map<Account, { deals: Deal[]; finished: Order[] }>();
  private changes = noChanges();

  constructor(
    readonly sandbox: Sandbox,
    readonly pair: Pair,
    quote: Quote,
  ) {
    this.commission = pair.commission;
    this.history = new PriceHistory(sandbox.clock, pair, quote);
  }

  coinSpentBy(side: Side): string {
    return side === 'buy' ? this.pair.minor : this.pair.main;
  }

  openOrdersOf(account: Account): Order[] {
    return this.book.all().filter((order) => order.account === account);
  }

  recordsOf(account: Account): { deals: Deal[]; finished: Order[] } {
    const records = this.records.get(account) ?? { deals: [], finished: [] };
    this.records.set(account, records);
    return records;
  }

  makeOrder(account: Account, { side, price, sum, isHidden = false }: Terms): Order {
    const id = ++orderNumbers(this.sandbox).last;
    const { commission } = this;
    return { id, account, side, price, sum, balance: sum, commission, isHidden, createdAt: this.sandbox.clock.now() };
  }

  /** Takes what the book offers at this price or better; the rest waits in the book. */
  placeLimit(account: Account, terms: Terms): Order {
    const { side, price } = terms;
    const { ledger } = this.sandbox;
    ledger.hold(account, this.coinSpentBy(side), outlay(side, terms));
    const order = this.makeOrder(account, terms);

    const taken = this.take(order, side, (offer) => {
      const isAgreed = side === 'buy' ? offer.price.lte(price) : offer.price.gte(price);
      const sum = isAgreed ? Decimal.min(order.balance, offer.balance) : new Decimal(0);
      order.balance = order.balance.minus(sum);
      return sum;
    });
    const saved = outlay(side, { price, sum: taken.sum }).minus(taken.spent);
    if (saved.gt(0)) ledger.release(account, this.coinSpentBy(side), saved);

    if (order.balance.isZero()) this.finish(order);
    else {
      this.book.add(order);
      this.noteChange(order);
    }
    return order;
  }

  /** Spends up to `depo` along the book and gives the rest back. Nothing comes of it if not even a crumb is had. */
  placeMarket(account: Account, side: Side, depo: Decimal): Order | undefined {
    const { ledger } = this.sandbox;
    ledger.hold(account, this.coinSpentBy(side), depo);

    const taken = this.take({ account, commission: this.commission }, side, (offer, spent) => {
      const left = depo.minus(spent);
      return Decimal.min(offer.balance, side === 'buy' ? left.div(offer.price).dp(amountDecimals) : left);
    });
    if (depo.gt(taken.spent)) ledger.release(account, this.coinSpentBy(side), depo.minus(taken.spent));
    if (taken.sum.isZero()) return undefined;

    const order = this.makeOrder(account, { side, sum: taken.sum, price: taken.cost.div(taken.sum).dp(12) });
    order.balance = new Decimal(0);
    this.finish(order);
    return order;
  }

  cancel(order: Order): void {
    const { account, side, price, balance } = order;
    this.sandbox.ledger.release(account, this.coinSpentBy(side), outlay(side, { price, sum: balance }));
    this.book.remove(order);
    this.noteChange(order);
    this.finish(order);
  }

  takeChanges(): Changes {
    const { changes } = this;
    this.changes = noChanges();
    return changes;
  }

  /** Deals with the best offers of the other side, one after the other, as long as some of each is `wanted`. */
  private take(taker: Party, side: Side, wanted: (offer: Order, spent: Decimal) => Decimal) {
    let taken = { sum: new Decimal(0), cost: new Decimal(0), spent: new Decimal(0) };
    for (let offer = this.book.best(opposite(side)); offer; offer = this.book.best(opposite(side))) {
      const deal = { side, price: offer.price, sum: wanted(offer, taken.spent), at: this.sandbox.clock.now() };
      if (deal.sum.isZero()) break;
      this.settle(taker, offer, deal);
      taken = {
        sum: taken.sum.plus(deal.sum),
        cost: taken.cost.plus(deal.sum.times(deal.price)),
        spent: taken.spent.plus(outlay(side, deal)),
      };
    }
    return taken;
  }

  private settle(taker: Party, offer: Order, deal: Deal): void {
    this.deliver(taker, offer, deal);
    this.deliver(offer, taker, { ...deal, side: offer.side });
    remember(this.deals, deal);
    this.history.add(deal);

    offer.balance = offer.balance.minus(deal.sum);
    this.noteChange(offer);
    if (offer.balance.gt(0)) return;
    this.book.remove(offer);
    this.finish(offer);
  }

  /** One half of a deal. The fee is taken from what one receives. */
  private deliver({ account }: Party, receiver: Party, deal: Deal): void {
    const { ledger } = this.sandbox;
    const coin = this.coinSpentBy(deal.side);
    const amount = outlay(deal.side, deal);
    const fee = amount.times(receiver.commission).shiftedBy(-2).dp(amountDecimals);
    ledger.pay(account, receiver.account, coin, amount, fee);
    ledger.credit(houseOf(this.sandbox).till, coin, fee);

    if (coin === 'ZOR') {
      const rights = paidRightsOf(account);
      rights.zorLimit = Decimal.max(0, rights.zorLimit.minus(amount));
    }
    remember(this.recordsOf(account).deals, deal);
    this.changes.traders.add(account);
  }

  private finish(order: Order): void {
    remember(this.recordsOf(order.account).finished, order);
    this.changes.owners.add(order.account);
  }

  private noteChange({ account, side, isHidden }: Order): void {
    this.changes.owners.add(account);
    if (!isHidden) this.changes.sides.add(side);
  }
}
