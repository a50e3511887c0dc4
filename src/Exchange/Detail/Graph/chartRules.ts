import { GRAPH_SUPPORTED_LANGUAGES } from '@/core/appConfig/appConstants';
import { add, compare, divide, isGreater, isLess, isNumeric, multiply, type Numeric } from '@/core/decimal';

import type { ChartBar, OrderBookLevel } from '../../state/records';
import type { Bar, ChartSymbol, DepthPoint, PageMessage } from './protocol';
import { barSeconds, type BarSize, RESOLUTIONS } from './resolutions';

/** The running candle as the feed sends it; `d` is its start in seconds. */
export type LiveCandle = Partial<Record<'d' | 'o' | 'h' | 'l' | 'c' | 'v', Numeric>>;

export const chartLocale = (language: string): string =>
  (GRAPH_SUPPORTED_LANGUAGES[language.toLowerCase()] ?? 'en').replace('_', '-');

export const chartSymbol = (name: string): ChartSymbol => ({
  name,
  description: '',
  type: 'crypto',
  session: '24x7',
  listed_exchange: 'VORDA',
  timezone: 'Europe/Moscow',
  ticker: name,
  minmov: 1,
  pricescale: name.split('_')[1]?.includes('PZM') ? 100 : 100_000_000,
  has_intraday: true,
  intraday_multipliers: ['1', '60'],
  supported_resolution: RESOLUTIONS,
  volume_precision: 8,
  data_status: 'streaming',
});

/** What a page says is taken only if it is well formed and asks for nothing but the symbol that the page was given. */
export function readPageMessage(text: string, symbol?: string): PageMessage | undefined {
  try {
    const message = JSON.parse(text) as PageMessage;
    if (message.type === 'resolveSymbol') return message.data.symbolName === symbol ? message : undefined;
    if (message.type === 'getBars' && !Number.isSafeInteger(message.data.periodParams.to)) return undefined;
    if (message.type === 'getBars' || message.type === 'subscribeBars')
      return message.data.symbolInfo.name === symbol ? message : undefined;
    return message;
  } catch {
    return undefined;
  }
}

/** A bar that lacks a price would be drawn as a fall to zero. */
const isWhole = ({ time, open, high, low, close }: Bar) =>
  [time, open, high, low, close].every((value) => Number.isFinite(value) && value > 0);

const inNumbers = ({ time, open, high, low, close, volume }: ChartBar): Bar => ({
  time,
  open: Number(open),
  high: Number(high),
  low: Number(low),
  close: Number(close),
  volume,
});

export const drawableBars = (bars: ChartBar[]): Bar[] => bars.map(inNumbers).filter(isWhole);

/** The running bar after a message of the feed; nothing if the message is of no use. */
export function nextLiveBar(current: Bar | undefined, candle: LiveCandle | null, size: BarSize): Bar | undefined {
  const { d, o, h, l, c, v } = candle ?? {};
  const volume = isNumeric(v) ? Number(v) : 0;
  const sent = inNumbers({ time: Number(d) * 1000, open: o, high: h, low: l, close: c, volume });
  if (!isWhole(sent)) return undefined;
  if (!current || sent.time - current.time >= barSeconds[size] * 1000) return sent;
  const [high, low] = [Math.max(current.high, sent.high), Math.min(current.low, sent.low)];
  return { ...current, high, low, close: sent.close, volume };
}

const runningTotals = (levels: OrderBookLevel[]): DepthPoint[] => {
  let total = '0';
  return levels.map(({ price, sum }) => {
    total = add(total, sum);
    return { x: Number(price), y: Number(total) };
  });
};

/** Both sides from the lowest price up, without the levels far from the last price. One side alone is not drawn. */
export function depthPoints(buy: OrderBookLevel[], sale: OrderBookLevel[], lastPrice: Numeric) {
  const [lowest, highest] = [divide(lastPrice, 10), multiply(lastPrice, 2)];
  const bids = buy.filter(({ price }) => !isLess(price, lowest)).sort((a, b) => compare(b.price, a.price));
  const asks = sale.filter(({ price }) => !isGreater(price, highest)).sort((a, b) => compare(a.price, b.price));
  if (bids.length === 0 || asks.length === 0) return { bids: [], asks: [] };
  return { bids: runningTotals(bids).reverse(), asks: runningTotals(asks) };
}
