// What an address of each network looks like. The service has the last word on every address that passes.
import { type AddressForm, coins } from '@/core/coins';
import { domain, officeDomain } from '@/core/config';

const BASE58 = '[1-9a-km-zA-HJ-NP-Z]';
const BITCOIN = new RegExp(`^([13]${BASE58}{26,33}|bc1[02-9ac-hj-np-zA-Z]{6,87})$`);
const LITECOIN = new RegExp(`^([LM3]${BASE58}{26,33}|ltc1[a-zA-Z0-9]{6,86})$`);
const ANY_TEXT = /\S/;

const forms: Record<AddressForm, RegExp> = {
  // The office's own deployment sends to the addresses of a test network.
  bitcoin: domain === officeDomain ? ANY_TEXT : BITCOIN,
  litecoin: LITECOIN,
  ethereum: /^0x[a-zA-Z0-9]{40}$/,
  strictEthereum: /^0x[a-fA-F0-9]{40}$/,
  ever: /^\d:[a-zA-Z0-9]{64}$/,
  minter: /^Mx[a-zA-Z0-9]{40}$/,
  prizm: /^PRIZM(-[A-Z0-9]{4}){3}-[A-Z0-9]{5}$/i,
  zor: /^[a-zA-Z0-9]{67}$/,
  unchecked: ANY_TEXT,
};

const formOf = (ticker: string): AddressForm => coins[ticker]?.address ?? 'unchecked';

export const hasAddressFormat = (ticker: string): boolean => formOf(ticker) !== 'unchecked';

export const isWellFormedAddress = (ticker: string, address: string): boolean =>
  forms[formOf(ticker)].test(address.trim());

/** The one spelling in which a destination is checked, shown and sent. */
export const normalizeAddress = (ticker: string, address: string): string =>
  ticker === 'PZM' ? address.trim().replace(/[a-z]/g, (letter) => letter.toUpperCase()) : address.trim();

/** The coins whose destination the service also tests against the address that they leave from. */
export const isOnZorNetwork = (ticker: string): boolean => formOf(ticker) === 'zor';

/** The coins that live on several networks with addresses alike, so that the user is told which one is meant. */
export const needsNetworkName = (ticker: string): boolean => coins[ticker]?.network !== undefined;
