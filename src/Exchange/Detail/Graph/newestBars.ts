import { mergeBars } from './page/bars';
import type { Bar } from './protocol';
import { barSeconds, type BarSize } from './resolutions';

export const BAR_LIMIT = 2000;

let held: { series: string; bars: Bar[] } | undefined;

/**
 * The newest candles of the series that was loaded last. They are heavy, so a chart that is opened again asks only for
 * those from the last one on, which may have changed. `until` is in seconds.
 */
export function newestBars(pair: string, size: BarSize, until: number) {
  const series = `${pair} ${size}`;
  const known = held?.series === series ? held.bars : [];
  const secondsSince = until - (known.at(-1)?.time ?? 0) / 1000;
  const limit = Math.min(BAR_LIMIT, Math.max(0, Math.floor(secondsSince / barSeconds[size])) + 2);

  return {
    limit,
    /** All of them, once the missing ones are there. */
    complete: (missing: Bar[]): Bar[] => {
      const bars = limit === BAR_LIMIT ? missing : mergeBars(known, missing).slice(-BAR_LIMIT);
      held = { series, bars };
      return bars;
    },
  };
}
