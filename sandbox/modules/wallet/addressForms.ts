/*
 * Knows how addresses look on each network, makes up ones that fit, and derives hashes, signatures
 * and keys. All made-up text comes from a digest of a seed, so the same input gives the same
 * result and nothing has to be stored. A ticker leads to its network through the coin table, and
 * the network supplies both the pattern and the generators.
 */
import { createHash } from 'node:crypto';

import { coinOf, type NetworkName } from '../../frame/coins';

const hex = '0123456789abcdef';
const base58 = '123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz';
const bech32 = 'qpzry9x8gf2tvdw0s3jn54khce6mua7l';
const capitals = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

/** Looks random, but is the same for the same seed: addresses and hashes outlast a reset. */
const scramble = (seed: string, alphabet: string, length: number): string => {
  // SHAKE256 gives a digest of any length, here one byte for each character wanted.
  const bytes = createHash('shake256', { outputLength: length }).update(seed).digest();
  // The remainder maps a byte to a letter. With 58 letters the first 24 come up slightly more
  // often, as 256 is no multiple of 58.
  return Array.from(bytes, (byte) => alphabet[byte % alphabet.length]).join('');
};

type Network = { form: RegExp; make: (seed: string) => string; makeSegwit?: (seed: string) => string };

const prefixed = (prefix: string, alphabet: string, length: number) => (seed: string) =>
  prefix + scramble(seed, alphabet, length);

const ethereum: Network = { form: /^0x[\da-f]{40}$/i, make: prefixed('0x', hex, 40) };
/**
 * Both the zor and zaz generators make 67 characters: 9 + 58 and 4 + 63.
 */
const zorForm = /^([\da-z]{62}|[\da-z]{67})$/i;

const networks: Record<NetworkName, Network> = {
  ethereum,
  bitcoin: {
    form: /^([13][1-9A-HJ-NP-Za-km-z]{26,33}|bc1[\da-zA-Z]{6,87})$/,
    make: prefixed('1', base58, 33),
    makeSegwit: prefixed('bc1q', bech32, 38),
  },
  litecoin: {
    form: /^([LM3][1-9A-HJ-NP-Za-km-z]{26,33}|ltc1[\da-zA-Z]{6,87})$/,
    make: prefixed('L', base58, 33),
    makeSegwit: prefixed('ltc1q', bech32, 38),
  },
  minter: { form: /^Mx[\da-fA-F]{40}$/, make: prefixed('Mx', hex, 40) },
  ever: { form: /^0:[\da-f]{64}$/i, make: prefixed('0:', hex, 64) },
  prizm: {
    form: /^PRIZM(-[\dA-Z]{4}){3}-[\dA-Z]{5}$/i,
    // Dashes go after each of the first three groups of four, and the last five characters stay as
    // they are: "ABCDEFGHJKLMNPQRS" becomes "PRIZM-ABCD-EFGH-JKLM-NPQRS".
    make: (seed) => scramble(seed, capitals, 17).replace(/(.{4})(.{4})(.{4})/, 'PRIZM-$1-$2-$3-'),
  },
  zor: { form: zorForm, make: prefixed('zortrade1', bech32, 58) },
  zaz: { form: zorForm, make: prefixed('zaz1', bech32, 63) },
  ton: { form: /^[EU]Q[\w-]{46}$/, make: prefixed('UQ', base58, 46) },
};

/**
 * A ticker without a known coin is treated as one on ethereum.
 */
const networkOf = (ticker: string) => networks[coinOf(ticker)?.network ?? 'ethereum'];

export const isAddress = (ticker: string, text: string): boolean => networkOf(ticker).form.test(text);

export const hasSegwit = (ticker: string): boolean => !!networkOf(ticker).makeSegwit;

/**
 * The ticker is part of the seed, so coins on one network get different addresses. Where there is
 * no SegWit form, asking for it gives the ordinary one.
 */
export const makeAddress = (ticker: string, seed: string, isSegwit = false): string => {
  const { make, makeSegwit = make } = networkOf(ticker);
  return (isSegwit ? makeSegwit : make)(`${ticker} ${seed}`);
};

export const makeStructureAddress = prefixed('zor1', bech32, 63);

/**
 * The comparison works because the table holds this very object. The ticker decides the prefix
 * alone; the digits depend on the seed.
 */
export const makeHash = (ticker: string, seed: string): string =>
  (networkOf(ticker) === ethereum ? '0x' : '') + scramble(`hash ${seed}`, hex, 64);

export const makeSignature = (address: string, message: string): string =>
  createHash('sha512').update(`${address} ${message}`).digest('base64');

/**
 * Upper case first, so that the spelling of an address doesn't change its key.
 */
export const publicKeyOf = (pzmAddress: string): string => scramble(`key ${pzmAddress.toUpperCase()}`, hex, 64);

/** The network knows the key of a PZM address once that has been used. Here all have, save those that end so. */
export const isActivated = (pzmAddress: string): boolean => !/-EMPTY$/i.test(pzmAddress);

/** Such an address may have any key. */
export const isKeyOf = (pzmAddress: string, key: string): boolean =>
  isActivated(pzmAddress) ? key.toLowerCase() === publicKeyOf(pzmAddress) : /^[\da-f]{64}$/i.test(key);
