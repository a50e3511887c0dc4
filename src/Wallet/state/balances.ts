import { add, isNumeric, multiply, type Numeric, toPlain } from '@/core/decimal';
import type { P2PCoin } from '@/P2P/state';
import { priceOf } from '@/P2P/state/selectors';

import type { Balances, SentBalances, WalletEntry } from './walletRecords';

export const noBalances: Balances = { available: '0', deposited: '0', pending: '0', waiting: '0', total: '0' };

const AMOUNTS = Object.keys(noBalances) as (keyof Balances)[];

/** The amounts that the service did send, as plain decimal texts. */
export const readBalances = (sent: SentBalances): Partial<Balances> =>
  Object.fromEntries(AMOUNTS.filter((name) => isNumeric(sent[name])).map((name) => [name, toPlain(sent[name])]));

/** The entry itself when none of its amounts changes, so that nothing redraws. */
export const withBalances = (entry: WalletEntry, balances: Partial<Balances>): WalletEntry =>
  AMOUNTS.some((name) => name in balances && balances[name] !== entry[name]) ? { ...entry, ...balances } : entry;

// Balance messages come by the hundred, and each changes one coin: the others' products are not worked out again.
const knownValues = new WeakMap<WalletEntry, { price: Numeric; value: string }>();

function valueAt(entry: WalletEntry, price: Numeric): string {
  const known = knownValues.get(entry);
  if (known && known.price === price) return known.value;
  const value = multiply(entry.total, price);
  knownValues.set(entry, { price, value });
  return value;
}

/** What all coins are worth together; one without a price counts as 0. */
export const totalValue = (wallets: WalletEntry[], prices: P2PCoin[], fiat: string): string =>
  add(...wallets.map((entry) => valueAt(entry, priceOf(prices, entry.name, fiat))));
