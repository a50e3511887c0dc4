import type { Account } from './accounts';
import { tickers } from './coins';
import { type Amount, Decimal } from './decimal';
import { type Feed, userChannel } from './feed';
import { refusal } from './replies';

/**
 * `available` can be spent, `deposited` is held for orders, offers and deals, `waiting` is on its way out: together
 * they are the `total`. `pending` is on its way in, and not the user's yet.
 */
export type Balance = Record<Pocket | 'total', string>;
type Pocket = 'available' | 'deposited' | 'pending' | 'waiting';

type Entry = { account: Account; currency: string; from?: Pocket; to?: Pocket; amount: Amount };

const empty: Balance = { available: '0', deposited: '0', pending: '0', waiting: '0', total: '0' };
const emptyBook = Object.fromEntries(tickers.map((ticker) => [ticker, empty]));

export const balanceChannelRule = userChannel(/^changeUserBalance(\d+)$/);

const afterEntry = (before: Balance, { currency, from, to, amount }: Entry): Balance => {
  const sum = new Decimal(amount);
  if (!sum.isFinite() || sum.lt(0)) throw refusal(`${sum.toString()} is no amount`);
  if (from && sum.gt(before[from])) throw refusal(`Not enough ${currency}`);
  const after = { ...before };
  if (from) after[from] = new Decimal(after[from]).minus(sum).toFixed();
  if (to) after[to] = sum.plus(after[to]).toFixed();
  return { ...after, total: Decimal.sum(after.available, after.deposited, after.waiting).toFixed() };
};

/** The one place where money moves. A move that would overdraw throws a refusal and changes nothing. */
export class Ledger {
  private readonly books = new Map<Account, Record<string, Balance>>();

  constructor(private readonly feed: Feed) {}

  /** By ticker: every listed coin, and any other that the account was given. */
  balances(account: Account): Readonly<Record<string, Balance>> {
    return this.books.get(account) ?? emptyBook;
  }

  balance(account: Account, currency: string): Balance {
    return this.balances(account)[currency.toUpperCase()] ?? empty;
  }

  canSpend(account: Account, currency: string, amount: Amount): boolean {
    return new Decimal(amount).lte(this.balance(account, currency).available);
  }

  credit(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, to: 'available' });
  }

  debit(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'available' });
  }

  hold(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'available', to: 'deposited' });
  }

  release(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'deposited', to: 'available' });
  }

  /** Held coins go to another user, who gets them less the service's fee. */
  pay(payer: Account, payee: Account, currency: string, amount: Amount, fee: Amount = '0'): void {
    this.book(
      { account: payer, currency, amount, from: 'deposited' },
      { account: payee, currency, amount: new Decimal(amount).minus(fee), to: 'available' },
    );
  }

  startWithdrawal(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'available', to: 'waiting' });
  }

  finishWithdrawal(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'waiting' });
  }

  cancelWithdrawal(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'waiting', to: 'available' });
  }

  startDeposit(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, to: 'pending' });
  }

  finishDeposit(account: Account, currency: string, amount: Amount): void {
    this.book({ account, currency, amount, from: 'pending', to: 'available' });
  }

  /** Stores all entries or none, and publishes only after that. */
  private book(...entries: Entry[]): void {
    const drafts = new Map<Account, Record<string, Balance>>();
    for (const entry of entries) {
      const book = drafts.get(entry.account) ?? this.balances(entry.account);
      const ticker = entry.currency.toUpperCase();
      drafts.set(entry.account, { ...book, [ticker]: afterEntry(book[ticker] ?? empty, entry) });
    }
    drafts.forEach((book, account) => this.books.set(account, book));
    for (const { account, currency } of entries) {
      const message = { currency: currency.toUpperCase(), ...this.balance(account, currency) };
      this.feed.publish(`changeUserBalance${account.id}`, message);
    }
  }
}
