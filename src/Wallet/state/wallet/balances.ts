import { toPlain } from '@/core/decimal';

import type { Balances, SentBalances, WalletEntry } from './walletRecords';

export const noBalances: Balances = { available: '0', deposited: '0', pending: '0', waiting: '0', total: '0' };

const AMOUNTS = Object.keys(noBalances) as (keyof Balances)[];

/** The amounts that the service did send, as plain decimal texts. Null and the empty text mean 0. */
export const readBalances = (sent: SentBalances): Partial<Balances> =>
  Object.fromEntries(AMOUNTS.filter((name) => sent[name] !== undefined).map((name) => [name, toPlain(sent[name])]));

/** The entry itself when none of its amounts changes, so that nothing redraws. */
export const withBalances = (entry: WalletEntry, balances: Partial<Balances>): WalletEntry =>
  AMOUNTS.some((name) => name in balances && balances[name] !== entry[name]) ? { ...entry, ...balances } : entry;
