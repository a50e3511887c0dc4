// All that the application knows of the coins and of the exchange's pairs. Every list that differs by coin comes from it.
//
// To list a coin, add its record here. It says what is special, and what it leaves out is the usual. The compiler then
// asks for the picture, and for the form of an address of a new kind. What one coin alone can do, as ZOR has its
// structures, stands in that feature's own code.
//
// A pair needs a record only if the decimals that follow from its coins and its price don't do.
import type { Colors } from '@/components/theme/Colors';

import type { explorers } from './config';

/** "strictEthereum" also wants hexadecimal digits; "unchecked" takes any text and leaves the check to the service. */
export type AddressForm =
  | 'bitcoin'
  | 'litecoin'
  | 'ethereum'
  | 'strictEthereum'
  | 'ever'
  | 'minter'
  | 'prizm'
  | 'zor'
  | 'unchecked';

type Coin = {
  /** The color of the circle that the picture stands in. */
  tint: keyof typeof Colors;
  /** Without one, the coin is called by its ticker. */
  name?: string;
  /** Stands at the head of lists, in the order of this table. */
  leadsLists?: true;

  /** Of an amount. */
  decimals: number;
  /** Where `fixedNumber` rounds to others. It only prepares the order book's totals, which are cut again. */
  fixedDecimals?: 2 | 8;
  /** Of the coin's price in a national currency; usually 2. */
  fiatDecimals?: 4 | 5;
  /** Of a rate that is typed for an offer; usually 2. */
  offerRateDecimals?: 4;
  /** Of a value in the order book that is shown in a national currency; usually 4. */
  bookFiatDecimals?: 2 | 5;
  /** Of a day's volume in the list of markets; usually by its size. */
  volumeDecimals?: 8;

  address: AddressForm;
  /** Named to who sends or deposits the coin, since other networks have addresses alike. */
  network?: 'BSC' | 'BSC (BEP20)' | 'ERC-20';
  /** A withdrawal to a smart contract would be lost, so the form warns of it. */
  warnsOfContracts?: true;
  /** Usually the service's own. */
  explorer?: keyof typeof explorers;
  /** The user has one deposit address, and not five. */
  hasOneAddress?: true;
  hasSegwit?: true;
  /** An address of the user can sign messages. */
  signsMessages?: true;
  /** Deposits of any size are credited. */
  takesAnyDeposit?: true;
  /** Before a deposit counts; usually the service says how many. With 0, none are spoken of. */
  depositConfirmations?: 0 | 1;
  /** The history tells only whether a transaction is confirmed, since nobody counts. */
  isConfirmedAtOnce?: true;
  /** Usually a transfer may have one. With "invoice" only an invoice may. */
  comment?: 'none' | 'invoice';
  /** What follows the address in a QR code; usually amount and comment. */
  qrText?: 'amount' | 'key, amount, comment';

  /** "priced" has a rate, but no P2P market; "none" lacks both. */
  p2p?: 'priced' | 'none';
  /** Nobody can make or take an offer any more. What is left are the user's deals. */
  hasDealsOnly?: true;
  /** An offer always names its total. */
  hasLimitedOffersOnly?: true;
  /** The market's lists that can leave out suspicious offers. */
  listsWithSuspicion?: readonly ('BUY' | 'SALE')[];
  /** Who makes the rate; usually "cmc". */
  rateSource?: 'club' | 'BitcoinAverage';
};

const bscToken = { address: 'ethereum', network: 'BSC', warnsOfContracts: true, hasOneAddress: true } as const;

const listed = {
  ZOR: {
    name: 'ZOR Legend',
    tint: 'ZOR',
    leadsLists: true,
    decimals: 8,
    fixedDecimals: 2,
    offerRateDecimals: 4,
    volumeDecimals: 8,
    address: 'zor',
    explorer: 'zor',
    depositConfirmations: 1,
    isConfirmedAtOnce: true,
    comment: 'none',
    qrText: 'amount',
    hasLimitedOffersOnly: true,
    listsWithSuspicion: ['BUY', 'SALE'],
    rateSource: 'club',
  },
  ZAZ: {
    name: 'Ruzov',
    tint: 'USDT',
    leadsLists: true,
    decimals: 2,
    address: 'zor',
    explorer: 'zor',
    hasOneAddress: true,
    isConfirmedAtOnce: true,
    comment: 'invoice',
    hasLimitedOffersOnly: true,
    listsWithSuspicion: ['SALE'],
  },
  ZIZ: { tint: 'USDT', leadsLists: true, decimals: 2, address: 'unchecked' },
  BTC: {
    name: 'Bitcoin',
    tint: 'BTC',
    leadsLists: true,
    decimals: 8,
    bookFiatDecimals: 2,
    volumeDecimals: 8,
    address: 'bitcoin',
    hasSegwit: true,
    signsMessages: true,
    takesAnyDeposit: true,
    rateSource: 'BitcoinAverage',
  },
  USDT: {
    tint: 'USDT',
    leadsLists: true,
    decimals: 2,
    address: 'strictEthereum',
    network: 'BSC (BEP20)',
    hasOneAddress: true,
  },
  UGIN: { tint: 'EVER', leadsLists: true, decimals: 2, address: 'ethereum' },
  BNB: {
    tint: 'BNB',
    leadsLists: true,
    decimals: 8,
    address: 'ethereum',
    network: 'BSC',
    warnsOfContracts: true,
    explorer: 'bnb',
    takesAnyDeposit: true,
  },
  ETH: {
    name: 'Ethereum',
    tint: 'ETH',
    leadsLists: true,
    decimals: 8,
    address: 'ethereum',
    warnsOfContracts: true,
  },
  LTC: {
    name: 'Litecoin',
    tint: 'LTC',
    leadsLists: true,
    decimals: 8,
    bookFiatDecimals: 2,
    address: 'litecoin',
    hasSegwit: true,
    takesAnyDeposit: true,
  },
  PZM: {
    name: 'Prizm',
    tint: 'PZM',
    decimals: 2,
    fiatDecimals: 4,
    address: 'prizm',
    signsMessages: true,
    qrText: 'key, amount, comment',
    p2p: 'priced',
    hasDealsOnly: true,
  },
  EVER: {
    name: 'Everscale',
    tint: 'EVER',
    decimals: 8,
    address: 'ever',
    explorer: 'ever',
    hasOneAddress: true,
    depositConfirmations: 0,
    isConfirmedAtOnce: true,
    p2p: 'priced',
  },
  BIP: {
    name: 'Minter',
    tint: 'BIP',
    decimals: 8,
    fiatDecimals: 4,
    address: 'minter',
    isConfirmedAtOnce: true,
    comment: 'none',
    p2p: 'priced',
  },
  WBTC: {
    name: 'Wrapped Bitcoin',
    tint: 'WBTC',
    decimals: 8,
    address: 'ethereum',
    network: 'ERC-20',
    warnsOfContracts: true,
    explorer: 'ethereum',
    hasOneAddress: true,
    takesAnyDeposit: true,
    p2p: 'none',
  },
  CAKE: { ...bscToken, name: 'PancakeSwap', tint: 'CAKE', decimals: 8, explorer: 'bnb', p2p: 'none' },
  SUSHI: { ...bscToken, name: 'SushiToken', tint: 'SUSHI', decimals: 8, explorer: 'bnb', p2p: 'none' },
  SHIB: {
    ...bscToken,
    name: 'SHIBA INU',
    tint: 'SHIB',
    decimals: 0,
    fixedDecimals: 8,
    fiatDecimals: 5,
    bookFiatDecimals: 5,
    explorer: 'bnb',
    p2p: 'none',
  },
  BTT: {
    ...bscToken,
    name: 'BitTorrent [OLD] (BTT)',
    tint: 'BTT',
    decimals: 8,
    fixedDecimals: 2,
    fiatDecimals: 4,
    explorer: 'bnb',
    p2p: 'none',
  },
  BAT: {
    ...bscToken,
    name: 'Basic Attention Token',
    tint: 'BAT',
    decimals: 8,
    fixedDecimals: 2,
    fiatDecimals: 4,
    explorer: 'bnb',
    p2p: 'none',
  },
  USDTON: { tint: 'USDT', decimals: 2, address: 'unchecked' },
  // The one BSC token whose transactions are looked up at the service.
  IBT: { ...bscToken, tint: 'SHIB', decimals: 8, fixedDecimals: 2, bookFiatDecimals: 2, p2p: 'none' },
  TON: { tint: 'USDT', decimals: 2, address: 'unchecked' },
  NOT: { tint: 'USDT', decimals: 2, address: 'unchecked' },
} satisfies Record<string, Coin>;

export type KnownTicker = keyof typeof listed;

/** By ticker, in capitals. */
export const coins: Readonly<Record<string, Coin>> = listed;

type Pair = {
  /** Of its prices; usually those of the second coin. */
  priceDecimals?: number;
  /** Of the bids in the order book, where they show more than the other prices. */
  bidDecimals?: number;
  /** Of the amounts in the order book; usually those of the first coin. */
  bookDecimals?: number;
  /** Of what an order holds, by ticker; `other` is for all that are not named. Usually 8. */
  orderDecimals?: { other: number } & Record<string, number>;
  /** Of the least order in the list of fees; usually 8. */
  leastOrderDecimals?: number;
  /** An order can't be hidden from the book. */
  showsAllOrders?: true;
};

/** By the pair's code. */
export const pairs: Readonly<Record<string, Pair>> = {
  ZORBTC: { leastOrderDecimals: 2, showsAllOrders: true },
  ZORUSDT: { priceDecimals: 4, bidDecimals: 8 },
  ZORTON: { bidDecimals: 8 },
  ZORUSDTON: { bidDecimals: 8 },
  ZAZZOR: { orderDecimals: { other: 2 }, leastOrderDecimals: 2, showsAllOrders: true },
  ZAZUSDT: { priceDecimals: 4, bookDecimals: 4, orderDecimals: { USDT: 4, other: 2 } },
  ZAZBTC: { orderDecimals: { ZAZ: 2, other: 8 } },
  ZAZLTC: { orderDecimals: { ZAZ: 2, other: 8 } },
  ZAZBNB: { orderDecimals: { ZAZ: 2, other: 8 } },
  ZIZUSDT: { priceDecimals: 4, bookDecimals: 4, orderDecimals: { USDT: 4, other: 2 } },
  ZIZBTC: { bookDecimals: 8 },
  BTCUSDT: { orderDecimals: { USDT: 2, other: 8 } },
  LTCUSDT: { orderDecimals: { USDT: 2, other: 8 } },
  IBTUSDT: { orderDecimals: { USDT: 2, other: 8 } },
  SHIBBNB: { orderDecimals: { SHIB: 0, other: 8 }, leastOrderDecimals: 0 },
};
