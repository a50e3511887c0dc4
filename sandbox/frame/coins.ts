/** The coins that the service lists, with their rough worth in US dollars. */
export const usdPrices = {
  ZOR: '6400',
  ZAZ: '0.85',
  ZIZ: '0.012',
  BTC: '64000',
  USDT: '1',
  UGIN: '0.35',
  BNB: '580',
  ETH: '3200',
  LTC: '82',
  PZM: '0.002',
  EVER: '0.04',
  BIP: '0.0004',
  WBTC: '63950',
  CAKE: '2.4',
  SUSHI: '1.1',
  SHIB: '0.000018',
  BTT: '0.001',
  BAT: '0.22',
  USDTON: '1',
  IBT: '0.05',
  TON: '5.6',
  NOT: '0.008',
};

export type Ticker = keyof typeof usdPrices;

export const tickers = Object.keys(usdPrices) as Ticker[];
