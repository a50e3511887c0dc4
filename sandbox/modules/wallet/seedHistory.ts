/*
 * Writes a made-up past into the history of one seeded account. Each coin has a story, a string in
 * which a letter stands for one transaction; `tell` walks through it, `draftOf` turns the letter
 * into a draft, and `record` stores it. Trade addresses come first, then the structure addresses,
 * which must already be in place to get any rows. The ledger is not touched.
 */
import { hour } from '../../frame/clock';
import { type Ticker, tickers } from '../../frame/coins';
import { Decimal } from '../../frame/decimal';
import type { Sandbox } from '../../frame/sandbox';
import { offChainFee, transferTerms } from '../fees';
import { structureAddressesOf, tradeAddressOf } from './addressBook';
import { makeAddress, makeHash } from './addressForms';
import { type Draft, record } from './history';

/** A letter for each transaction, newest first: received, sent, sent off-chain, cancelled, paramining, change. */
const stories: Partial<Record<Ticker, string>> = {
  BTC: 'rscorxrscrrsr',
  PZM: 'prspoprxprsp',
  ZOR: 'rsorxrsr',
  ETH: 'rsoxrsr',
  USDT: 'rrsorsr',
  EVER: 'rsxrsr',
  // One coin shows the empty list.
  NOT: '',
};
const shortStory = 'rsr';
const structureStory = 'rrsrrsr';

/**
 * The amount is the coin's smallest withdrawal times `factor`. A letter without a case of its own,
 * such as 'r', becomes a received transaction.
 */
const draftOf = (letter: string, currency: string, own: string, seed: string, factor: number): Draft => {
  const terms = transferTerms(currency);
  const stranger = makeAddress(currency, seed);
  const hash = makeHash(currency, seed);
  const amount = new Decimal(terms.min_output).times(factor).toFixed();
  const fees = { fee: terms.output_commission_node, siteFee: terms.output_commission_exchange };
  const received = { currency, amount, sender: stranger, recipient: own, hash };
  const sent = { currency, amount, kind: 'sent', sender: own, recipient: stranger } as const;
  switch (letter) {
    case 's':
      return { ...sent, ...fees, hash, comment: 'Rent' };
    case 'o':
      // No hash is set, so `record` leaves it empty, as for other off-chain transfers.
      return { ...sent, fee: offChainFee(currency), isOffChain: true };
    case 'x':
      return { ...sent, ...fees, status: 'cancelled' };
    case 'p':
      return { ...received, kind: 'paramining', sender: '' };
    case 'c':
      // Replaces the amount by a quarter of the network fee: a fee of 0.0004 gives 0.0001.
      return { ...received, kind: 'change', amount: new Decimal(fees.fee).div(4).toFixed() };
    default:
      return { ...received, kind: 'received' };
  }
};

/** The past of the main account. It is not meant to add up to her balances. */
export const seedHistory = (sandbox: Sandbox): void => {
  const anna = sandbox.accounts.seeded('anna');
  let id = 0;

  const tell = (story: string, currency: string, own: string, structureAddress?: string) => {
    // Goes from the last letter, the oldest, to the first, because `record` puts each new row at
    // the front.
    for (let age = story.length; age > 0; age--) {
      id++;
      // Spreads the factors over 3 to 92 in a repeatable way: ids 1, 2 and 3 give 40, 77 and 24.
      const draft = draftOf(story.charAt(age - 1), currency, own, `past ${id}`, 3 + ((id * 37) % 90));
      // The fallback is needed because an undefined fee in the draft would override the default
      // '0' in `record`. Incoming structure rows get a fee so that `asRow` has a second output to
      // show.
      const fee = structureAddress && draft.kind === 'received' ? '0.0001' : (draft.fee ?? '0');
      record(sandbox, anna, { ...draft, fee, structureAddress, at: sandbox.clock.in(-age * 31.37 * hour) }, id);
    }
  };

  // A ticker without an entry in `stories` gets the short story.
  for (const ticker of tickers) tell(stories[ticker] ?? shortStory, ticker, tradeAddressOf(anna, ticker));
  for (const { address } of structureAddressesOf(anna)) tell(structureStory, 'ZOR', address, address);
};
