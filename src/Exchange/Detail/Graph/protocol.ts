// What the application and the chart page say to each other.
import type { BarSize } from './resolutions';

/** The height of the price chart's row of buttons, which the application's own notices leave free. */
export const HEADER_HEIGHT = 44;

/** `time` is the start in milliseconds. */
export type Bar = { time: number; open: number; high: number; low: number; close: number; volume: number };

/** `y` is the amount offered at the price `x` or a better one. */
export type DepthPoint = { x: number; y: number };

export type ChartSymbol = {
  name: string;
  description: string;
  type: 'crypto';
  session: '24x7';
  listed_exchange: string;
  timezone: string;
  ticker: string;
  minmov: number;
  /** 100 allows two decimals. */
  pricescale: number;
  has_intraday: boolean;
  intraday_multipliers: string[];
  supported_resolution: string[];
  volume_precision: number;
  data_status: 'streaming';
};

export type ChartColors = Record<'background' | 'text' | 'secondaryText' | 'line' | 'accent' | 'up' | 'down', string>;

export type PriceChartSettings = {
  /** "BTC_USDT". */
  symbol: string;
  interval: string;
  /** A language tag: "id-ID". */
  locale: string;
  colors: ChartColors;
  labels: { volume: string; noData: string; newest: string };
  /** The button at the right of the header, which sends "modal". */
  modalButton?: { label: string; isModalOpen: boolean };
};

export type DepthChartSettings = {
  main: string;
  last: string;
  colors: ChartColors;
  labels: { buy: string; sale: string; price: string; noData: string };
  /** Makes the axis of the amounts logarithmic, between these two powers of ten. */
  logarithmic?: { min: number; max: number };
};

type Series = { symbolInfo: Pick<ChartSymbol, 'name'>; resolution: string };

/** `to` is in seconds. The first request is the one for the newest bars. */
export type PeriodParams = { to: number; firstDataRequest: boolean };

/** The answer repeats the `id`. */
export type BarsRequest = Series & { id: number; periodParams: PeriodParams };

export type PageMessage =
  | { type: 'ready' | 'created' | 'modal' | 'unsubscribeBars' }
  | { type: 'resolveSymbol'; data: { symbolName: string } }
  | { type: 'getBars'; data: BarsRequest }
  | { type: 'subscribeBars'; data: Series };

export type AppMessage =
  | { type: 'priceChart'; settings: PriceChartSettings }
  | { type: 'onSymbolResolvedCallback'; symbol: ChartSymbol }
  | { type: 'onHistoryCallback'; id: number; bars: Bar[] }
  | { type: 'onErrorCallback'; id: number }
  | { type: 'onRealtimeCallback'; size: BarSize; bar: Bar }
  /** Live bars may have been missed, or the last request has failed: ask for the newest ones again. */
  | { type: 'refresh' }
  | { type: 'depthChart'; settings: DepthChartSettings }
  | { type: 'depthPoints'; bids: DepthPoint[]; asks: DepthPoint[] };
