import type { Bar } from '../protocol';

/** Both lists in one, oldest first. Of two bars with one time, that of `newer` stays. */
export const mergeBars = (older: Bar[], newer: Bar[]): Bar[] =>
  [...new Map([...older, ...newer].map((bar) => [bar.time, bar])).values()].sort((a, b) => a.time - b.time);

/** Makes bars of `seconds` out of shorter ones. */
export const foldBars = (bars: Bar[], seconds: number): Bar[] => {
  const folded: Bar[] = [];
  for (const bar of bars) {
    const time = bar.time - (bar.time % (seconds * 1000));
    const last = folded[folded.length - 1];
    if (last?.time !== time) folded.push({ ...bar, time });
    else {
      last.high = Math.max(last.high, bar.high);
      last.low = Math.min(last.low, bar.low);
      last.close = bar.close;
      last.volume += bar.volume;
    }
  }
  return folded;
};

/** The decimals that the prices use, from two up to `most`: an axis of "60,000.00000000" would take a third of a phone. */
export const decimalsOf = (bars: Bar[], most: number): number => {
  let decimals = Math.min(2, most);
  for (const { open, high, low, close } of bars)
    for (const price of [open, high, low, close])
      while (decimals < most && Number(price.toFixed(decimals)) !== price) decimals++;
  return decimals;
};
