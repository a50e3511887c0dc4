// The text of a payment request in a QR code: fields joined by ":", nothing escaped. Other wallets read it too.
import { isDoubtfulPaste, readTypedAmount } from '@/components/inputs/readTypedAmount';
import { coins } from '@/core/coins';

import { hasAddressFormat, isOnZorNetwork, isWellFormedAddress } from './addressFormat';
import { limitComment } from './comment';
import { settleAmount } from './settleAmount';

const SEPARATOR = ':';
const SHORT_ZOR_ADDRESS_LENGTH = 62;
const EVER_ADDRESS_LENGTH = 66;
const PZM_ADDRESS_LENGTH = 26;

export type Invoice = { address: string; publicKey?: string | null; amount: string; comment: string };

/** A field that is undefined is not in the code: the form keeps what it has there. */
export type ScannedPayment = { address: string; publicKey?: string; amount?: string; comment?: string };

/** "foreign" is a text that can't be an address of the coin. */
export type CoinQrScan = ({ kind: 'payment' } & ScannedPayment) | { kind: 'foreign' };

/** A bare address, as its own screen shows it; only PZM has a key. */
export const writeAddressQrText = (address: string, publicKey?: string | null): string =>
  publicKey ? [address, publicKey].join(SEPARATOR) : address;

export const writeCoinQrText = (ticker: string, { address, publicKey, amount, comment }: Invoice): string => {
  const layout = coins[ticker.toUpperCase()]?.qrText;
  if (layout === 'amount') return [address, amount].join(SEPARATOR);
  if (layout === 'key, amount, comment') return [address, publicKey ?? '', amount, comment].join(SEPARATOR);
  return [address, amount, comment].join(SEPARATOR);
};

/** Undefined for a coin whose layout is not known. Whether the address is a good one is left to the form's checks. */
export const readCoinQrText = (ticker: string, text: string): CoinQrScan | undefined => {
  if (!hasAddressFormat(ticker)) return undefined;
  const { address, rest } = splitOffAddress(ticker, text);
  if (rest.length > 0) return { kind: 'payment', address, ...readFields(ticker, rest) };
  return canBeBareAddress(ticker, address) ? { kind: 'payment', address } : { kind: 'foreign' };
};

const splitOffAddress = (ticker: string, text: string) => {
  const pieces = text.split(SEPARATOR);
  // An EVER address has a colon of its own, after the number of its workchain.
  const addressPieces = ticker === 'EVER' ? 2 : 1;
  return { address: pieces.slice(0, addressPieces).join(SEPARATOR), rest: pieces.slice(addressPieces) };
};

const canBeBareAddress = (ticker: string, text: string): boolean => {
  if (isOnZorNetwork(ticker)) return text.length === SHORT_ZOR_ADDRESS_LENGTH || isWellFormedAddress(ticker, text);
  if (ticker === 'EVER') return text.length === EVER_ADDRESS_LENGTH && text.includes(SEPARATOR);
  if (ticker === 'PZM') return text.length === PZM_ADDRESS_LENGTH;
  return true;
};

const readFields = (ticker: string, fields: string[]): Omit<ScannedPayment, 'address'> => {
  if (coins[ticker]?.qrText === 'key, amount, comment') {
    const [publicKey, amount, ...comment] = fields;
    return { publicKey, amount: readAmount(ticker, amount || '0'), comment: readComment(comment) };
  }
  const [amount = '', ...comment] = fields;
  if (isOnZorNetwork(ticker)) return { amount: readAmount(ticker, amount) };
  return { amount: readAmount(ticker, amount), comment: readComment(comment) };
};

/** A stranger wrote the code, so it can ask for no amount that the user could not have typed. */
const readAmount = (ticker: string, text: string): string => {
  const typed = isDoubtfulPaste(text, []) ? undefined : readTypedAmount(text);
  return typed ? settleAmount(ticker, typed) : '';
};

/** The comment is the last field, so the colons after it are its own. */
const readComment = (pieces: string[]): string => limitComment(pieces.join(SEPARATOR));
