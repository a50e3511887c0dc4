import { type Clock, day, hour, minute } from '../../frame/clock';
import { Decimal } from '../../frame/decimal';
import type { Level } from './orderBook';
import type { Pair } from './pairs';
import { bell, seededRandom } from './random';

const candleSeconds = { '5M': 5 * minute, '1H': hour, '1D': day };
type CandleSize = keyof typeof candleSeconds;
export const candleSizes = Object.keys(candleSeconds) as CandleSize[];

/** `d` is the start in seconds. Candles are a picture and no money, so plain numbers do. */
export type Candle = { d: number; o: number; h: number; l: number; c: number; v: number };

/** How a market stands: its last price, and the change and the volume of 24 hours. */
export type Quote = { price: string; percent: string; volume: string };

const fine = candleSeconds['5M'];
const fineDays = 21;
const pastDays = 500;
const usualHourlySwing = 0.005;
const smallestPrice = 0.00000001;

const startOf = (seconds: number, length: number) => seconds - (seconds % length);

/** Adds a later candle to a series of candles of the given length, oldest first. */
const absorb = (series: Candle[], length: number, { d, o, h, l, c, v }: Candle) => {
  const last = series.at(-1);
  if (last?.d !== startOf(d, length)) series.push({ d: startOf(d, length), o, h, l, c, v });
  else Object.assign(last, { h: Math.max(last.h, h), l: Math.min(last.l, l), c, v: last.v + v });
};

const priceDayAgo = ({ price, percent }: Quote) => Number(price) / (1 + Number(percent) / 100);

/** Made-up candles that lead to a quote, from the running one backwards; hourly ones after the first weeks. */
function* walkBack(name: string, quote: Quote, now: number): Generator<Candle> {
  const random = seededRandom(name);
  const dayAgo = priceDayAgo(quote);
  let close = Number(quote.price);
  // A price of a few smallest steps moves by whole ones or not at all. It swings more, and is led back sooner.
  const hourlySwing = Math.max(usualHourlySwing, (0.6 * smallestPrice) / close);
  const returnSeconds = Math.max(hour, 90 * day * (usualHourlySwing / hourlySwing) ** 2);
  let unrest = 0;
  for (let d = startOf(now, fine), length = fine, count = 0; d >= startOf(now, day) - pastDays * day; d -= length) {
    unrest = unrest * 0.97 + bell(random) * 0.1;
    const swing = hourlySwing * Math.sqrt(length / hour) * Math.exp(unrest);
    // Within the last day the walk is led to the price that the percentage tells of; before it, only kept near.
    const stepsLeft = day / fine - count++;
    const pull = Math.log(dayAgo / close) * Math.max(stepsLeft > 0 ? 1 / stepsLeft : 0, length / returnSeconds);
    const move = bell(random);
    const open = Math.max(smallestPrice, close * Math.exp(pull + move * swing));
    const wick = () => 1 + random() ** 2 * swing;
    const v = ((Number(quote.volume) * length) / day) * Math.exp(unrest) * (0.2 + random() * 0.6 + Math.abs(move) / 2);
    const h = Math.max(open, close) * wick();
    yield { d, o: open, h, l: Math.max(smallestPrice, Math.min(open, close) / wick()), c: close, v };
    close = open;
    if (d <= startOf(now, day) - fineDays * day) length = hour;
  }
}

/** The candles and the 24-hour figures of a pair: a made-up past that ends in a quote, and the deals since. */
export class PriceHistory {
  price: Decimal;
  private readonly since: number;
  private readonly dayBefore: Candle;
  private readonly traded: Candle[] = [];
  private madeSeries?: Record<CandleSize, Candle[]>;

  constructor(
    private readonly clock: Clock,
    private readonly pair: Pair,
    readonly quote: Quote,
  ) {
    this.price = new Decimal(quote.price);
    this.since = this.now();
    const o = priceDayAgo(quote);
    this.dayBefore = { d: this.since, o, h: o, l: o, c: Number(quote.price), v: Number(quote.volume) };
    let count = 0;
    for (const { h, l } of walkBack(pair.code, quote, this.since)) {
      Object.assign(this.dayBefore, { h: Math.max(this.dayBefore.h, h), l: Math.min(this.dayBefore.l, l) });
      if (++count === day / fine) break;
    }
  }

  add({ price, sum }: Level): void {
    this.price = price;
    const at = price.toNumber();
    const candle = { d: this.now(), o: at, h: at, l: at, c: at, v: sum.toNumber() };
    absorb(this.traded, fine, candle);
    for (const size of candleSizes) absorb(this.series(size), candleSeconds[size], candle);
  }

  /** Oldest first. Made at the first need, so that a reset stays quick. */
  series(size: CandleSize): Candle[] {
    this.madeSeries ??= this.makeSeries();
    return this.madeSeries[size];
  }

  /** The last 24 hours as one candle. */
  lastDay(): Candle {
    const from = this.now() - day;
    const candles = [this.dayBefore, ...this.traded].filter(({ d }) => d > from);
    const c = this.price.toNumber();
    return {
      d: from,
      o: candles[0]?.o ?? c,
      h: Math.max(c, ...candles.map(({ h }) => h)),
      l: Math.min(c, ...candles.map(({ l }) => l)),
      c,
      v: candles.reduce((total, { v }) => total + v, 0),
    };
  }

  private makeSeries(): Record<CandleSize, Candle[]> {
    const series: Record<CandleSize, Candle[]> = { '5M': [], '1H': [], '1D': [] };
    const fineFrom = startOf(this.since, day) - fineDays * day;
    for (const candle of [...walkBack(this.pair.code, this.quote, this.since)].toReversed())
      for (const size of candleSizes)
        if (size !== '5M' || candle.d >= fineFrom) absorb(series[size], candleSeconds[size], candle);
    return series;
  }

  private now(): number {
    return Math.floor(this.clock.now() / 1000);
  }
}
