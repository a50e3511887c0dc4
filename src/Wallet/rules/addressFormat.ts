// What an address of each network looks like. The service has the last word on every address that passes.
import { domain, officeDomain } from '@/core/config';

const BASE58 = '[1-9a-km-zA-HJ-NP-Z]';
const BITCOIN = new RegExp(`^([13]${BASE58}{26,33}|bc1[02-9ac-hj-np-zA-Z]{6,87})$`);
const LITECOIN = new RegExp(`^([LM3]${BASE58}{26,33}|ltc1[a-zA-Z0-9]{6,86})$`);
const ETHEREUM = /^0x[a-zA-Z0-9]{40}$/;
const ZOR = /^[a-zA-Z0-9]{67}$/;

const ETHEREUM_LIKE = ['ETH', 'WBTC', 'BNB', 'SUSHI', 'CAKE', 'SHIB', 'BTT', 'BAT', 'IBT', 'UGIN'];
const TOKENS = ['WBTC', 'USDT', 'BNB', 'SUSHI', 'CAKE', 'SHIB', 'BTT', 'BAT', 'IBT'];

const formats = new Map<string, RegExp>([
  // The office's own deployment sends to the addresses of a test network.
  ['BTC', domain === officeDomain ? /\S/ : BITCOIN],
  ['LTC', LITECOIN],
  ['BIP', /^Mx[a-zA-Z0-9]{40}$/],
  ['EVER', /^\d:[a-zA-Z0-9]{64}$/],
  ['USDT', /^0x[a-fA-F0-9]{40}$/],
  ['PZM', /^PRIZM(-[A-Z0-9]{4}){3}-[A-Z0-9]{5}$/i],
  ['ZOR', ZOR],
  ['ZAZ', ZOR],
  ...ETHEREUM_LIKE.map((ticker) => [ticker, ETHEREUM] as const),
]);

export const hasAddressFormat = (ticker: string): boolean => formats.has(ticker);

/** For a coin without a format, any text that is not blank. */
export const isWellFormedAddress = (ticker: string, address: string): boolean =>
  (formats.get(ticker) ?? /\S/).test(address.trim());

/** The one spelling in which a destination is checked, shown and sent. */
export const normalizeAddress = (ticker: string, address: string): string =>
  ticker === 'PZM' ? address.trim().replace(/[a-z]/g, (letter) => letter.toUpperCase()) : address.trim();

/** The coins whose destination the service also tests against the address that they leave from. */
export const isOnZorNetwork = (ticker: string): boolean => ticker === 'ZOR' || ticker === 'ZAZ';

/** The coins that live on several networks with addresses alike, so that the user is told which one is meant. */
export const needsNetworkName = (ticker: string): boolean => TOKENS.includes(ticker);
