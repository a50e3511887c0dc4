import type { Numeric } from '@/core/decimal';

export type ExchangePair = {
  id: number | string;
  /** "ZOR/BTC". */
  name: string;
  /** "ZORBTC". */
  pair: string;
  mainCurrency: string;
  /** Prices are in this ticker. */
  minorCurrency: string;
  /** The change of the price over 24 hours. */
  percent: Numeric;
  price: Numeric;
  /** The volume of 24 hours, in the main ticker. */
  vol: Numeric;
  volInBTC: number;
  isFavorite: boolean;
};

/** The last price and the figures of 24 hours; `hight` is the service's spelling. */
export type PairStatistics = { price: Numeric; percent: Numeric; low: Numeric; hight: Numeric; volume: Numeric };

/** `time` is the start of the candle in milliseconds. */
export type ChartBar = { time: number; open: Numeric; high: Numeric; low: Numeric; close: Numeric; volume: number };

/** The price of one coin by ticker. */
export type FiatRates = { USD?: Record<string, Numeric> };

/** An empty text stands for all; `tradeType` "1" is a purchase, "2" a sale. */
export type OrdersFilters = { tradeType: '' | '1' | '2'; pair: string };

export type ExchangeOrder = {
  id: number;
  /** 1 buys the main ticker, 2 sells it. */
  type: 1 | 2;
  pair: string;
  pairName: string;
  /** The amount in the main ticker. */
  sum: Numeric;
  /** The part of `sum` that is not executed yet. */
  balance: Numeric;
  price: Numeric;
  /** The total in the minor ticker. */
  price_sum: Numeric;
  /** Percent. */
  commission: Numeric;
  /** Hidden from other users' order book. */
  hide: boolean | 0 | 1;
  /** "DD.MM.YYYY HH:mm:ss". */
  time: string;
  /** "YYYY-MM-DD HH:mm:ss". */
  ord_create_time: string;
  /** Of a finished order: 2 executed, any other value cancelled. */
  status?: number;
};

export type ExchangeDeal = {
  /** "DD.MM.YYYY". */
  date: string;
  time: string;
  sum: Numeric;
  price_sum: Numeric;
  /** 1 is a purchase, any other value a sale. */
  type: number;
};

export type OrderBookLevel = { price: Numeric; sum: Numeric };

export type OrderBookSide = {
  /** Best price first. */
  glass: OrderBookLevel[];
  /** Of the sale side, in the main ticker. */
  total_sale?: Numeric;
  /** Of the buy side, in the minor ticker. */
  total_buy?: Numeric;
  /** The tickers of the pair that this side belongs to. */
  main_cur?: string;
  last_cur?: string;
  /** Percent. */
  commission?: Numeric;
  market_depth?: number;
};

export type ExchangeChatMessage = {
  id: number;
  user_id: number;
  user_name: string;
  message: string;
  create_time: string;
  /** Written by the service's staff. */
  support: boolean;
  online: boolean;
};
