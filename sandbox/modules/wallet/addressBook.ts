// Whose addresses are which.
import type { Account } from '../../frame/accounts';
import type { Call } from '../../frame/call';
import { accountState } from '../../frame/module';
import { refusal } from '../../frame/replies';
import type { Sandbox } from '../../frame/sandbox';
import { makeAddress } from './addressForms';

type OwnAddress = { address: string; name: string; isSegwit: boolean; createdAt: number };
export type StructureAddress = { address: string; balance: string; percent_mounth: number; structureName: string };

/**
 * Date.UTC counts months from 0, so the 2 means March.
 */
const firstAddressAt = Date.UTC(2024, 2, 14, 9, 26);

/**
 * Filled coin by coin, when addressesOf is first asked for one.
 */
const booksOf = accountState(() => new Map<string, OwnAddress[]>());

export const structureAddressesOf = accountState((): StructureAddress[] => []);

/** An account has this one in every coin from the start. */
export const tradeAddressOf = (account: Account, ticker: string): string => makeAddress(ticker, `${account.id} 0`);

/** Oldest first. */
export const addressesOf = (account: Account, ticker: string): OwnAddress[] => {
  // The first request for a coin creates its list with the trade address and stores it. Callers
  // get the stored array itself, so what they push stays in the book.
  const book = booksOf(account);
  const addresses = book.get(ticker) ?? [
    { address: tradeAddressOf(account, ticker), name: '', isSegwit: false, createdAt: firstAddressAt },
  ];
  book.set(ticker, addresses);
  return addresses;
};

export const addAddress = (account: Account, ticker: string, details: Omit<OwnAddress, 'address'>): void => {
  const addresses = addressesOf(account, ticker);
  // The list's length is the next free number: the trade address has 0, the first further address
  // 1. Lists must therefore never shrink, or a number and its address would come up twice.
  addresses.push({ ...details, address: makeAddress(ticker, `${account.id} ${addresses.length}`, details.isSegwit) });
};

/**
 * Ignores case and returns the entry itself, so a change to it, such as a new name, is kept.
 */
const withAddress = <Entry extends { address: string }>(entries: Entry[], address: string) =>
  entries.find((entry) => entry.address.toLowerCase() === address.toLowerCase());

export const findAddress = (account: Account, ticker: string, address: string) =>
  withAddress(addressesOf(account, ticker), address);

export const findStructureAddress = (account: Account, address: string) =>
  withAddress(structureAddressesOf(account), address);

/** The account whose trade balance an address feeds, if it is one of the service's. */
export const ownerOf = ({ accounts }: Sandbox, ticker: string, address: string): Account | undefined =>
  accounts.all.find((account) => findAddress(account, ticker, address));

/** The coin that a request names, in upper case. */
export const requireCoin = ({ sandbox, fields, user, say }: Call, field = 'currency'): string => {
  const ticker = fields.text(field).toUpperCase();
  // The keys of the user's balances decide which coins exist.
  if (!Object.hasOwn(sandbox.ledger.balances(user()), ticker))
    throw refusal(say('There is no such coin', 'Такой монеты нет'));
  return ticker;
};

/**
 * Builds the refusal without throwing it; that is left to the caller.
 */
export const wrongAddress = ({ say }: Call) =>
  refusal({ address: [say('The address is not valid', 'Некорректный адрес')] });
