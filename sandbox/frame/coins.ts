// All that the service knows of its coins. To list one, add its record; its pairs stand in modules/exchange/pairs.ts.

/** How an address of each looks is known to modules/wallet/addressForms.ts. */
export type NetworkName = 'bitcoin' | 'litecoin' | 'ethereum' | 'ever' | 'minter' | 'prizm' | 'ton' | 'zor' | 'zaz';

type Coin = {
  /** Its rough worth in US dollars. */
  usd: string;
  /** Of an amount in an offer or a deal. */
  decimals: number;
  network: NetworkName;
  /** What Anna has of it, who owns every coin. */
  purse: string;
  /** An account gets one deposit address, and not five. */
  hasOneAddress?: true;
  /** A deposit must name the account. */
  hasMemo?: true;
  /** On the exchange; usually 0.0001. */
  leastOrder?: string;
  /** Names the channels of its rate; usually "cmc". */
  rateSource?: string;
};

const listed = {
  ZOR: { usd: '6400', decimals: 8, network: 'zor', purse: '2.5', leastOrder: '0.01', rateSource: 'club' },
  ZAZ: { usd: '0.85', decimals: 2, network: 'zaz', purse: '4200', hasOneAddress: true, leastOrder: '1' },
  ZIZ: { usd: '0.012', decimals: 2, network: 'ethereum', purse: '150000', leastOrder: '1' },
  BTC: { usd: '64000', decimals: 8, network: 'bitcoin', purse: '1.25', rateSource: 'BitcoinAverage' },
  USDT: { usd: '1', decimals: 2, network: 'ethereum', purse: '12500.5', hasOneAddress: true },
  UGIN: { usd: '0.35', decimals: 2, network: 'ethereum', purse: '830' },
  BNB: { usd: '580', decimals: 8, network: 'ethereum', purse: '14.2' },
  ETH: { usd: '3200', decimals: 8, network: 'ethereum', purse: '8.40512' },
  LTC: { usd: '82', decimals: 8, network: 'litecoin', purse: '36.75' },
  PZM: { usd: '0.002', decimals: 2, network: 'prizm', purse: '52000.25', hasOneAddress: true },
  EVER: { usd: '0.04', decimals: 8, network: 'ever', purse: '9100', hasOneAddress: true, hasMemo: true },
  BIP: { usd: '0.0004', decimals: 8, network: 'minter', purse: '240000' },
  WBTC: { usd: '63950', decimals: 8, network: 'ethereum', purse: '0.042', hasOneAddress: true },
  CAKE: { usd: '2.4', decimals: 8, network: 'ethereum', purse: '310.5', hasOneAddress: true },
  SUSHI: { usd: '1.1', decimals: 8, network: 'ethereum', purse: '275', hasOneAddress: true },
  SHIB: { usd: '0.000018', decimals: 0, network: 'ethereum', purse: '48000000', hasOneAddress: true },
  BTT: { usd: '0.001', decimals: 8, network: 'ethereum', purse: '125000', hasOneAddress: true },
  BAT: { usd: '0.22', decimals: 8, network: 'ethereum', purse: '1900', hasOneAddress: true },
  USDTON: { usd: '1', decimals: 2, network: 'ton', purse: '640', hasMemo: true },
  IBT: { usd: '0.05', decimals: 8, network: 'ethereum', purse: '7300', hasOneAddress: true },
  TON: { usd: '5.6', decimals: 2, network: 'ton', purse: '420.69', hasMemo: true },
  NOT: { usd: '0.008', decimals: 2, network: 'ton', purse: '56000', hasMemo: true },
} satisfies Record<string, Coin>;

export type Ticker = keyof typeof listed;

export const coins: Readonly<Record<Ticker, Coin>> = listed;

export const tickers = Object.keys(listed) as Ticker[];

/** Undefined for a text that names none of them. */
export const coinOf = (ticker: string): Coin | undefined => (coins as Record<string, Coin | undefined>)[ticker];
