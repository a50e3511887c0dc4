import type { Bar, ChartSymbol } from '../protocol';
import { barSeconds, barSizeOf, secondsOf } from '../resolutions';
import { foldBars, mergeBars } from './bars';
import { datafeed } from './datafeed';

const RETRY_MS = 3000;

type Listener = { onBars: (bars: Bar[]) => void; onLiveBar: (bar: Bar) => void };

/** The bars of one resolution, as far back as they were asked for, kept live. Another history ends this one. */
export function openHistory(symbol: ChartSymbol, resolution: string, { onBars, onLiveBar }: Listener) {
  const seconds = secondsOf(resolution);
  const sourceSeconds = barSeconds[barSizeOf(resolution)];
  let bars: Bar[] = [];
  let liveSinceAsked: Bar[] = [];
  let mayAskOlderFrom = Infinity;

  const addLive = (bar: Bar) => {
    const newest = bars[bars.length - 1];
    if (newest && bar.time < newest.time) return;
    if (newest?.time === bar.time) bars.pop();
    bars.push(bar);
    liveSinceAsked = [bar];
    const running = foldBars(bars.slice(-seconds / sourceSeconds), seconds).pop();
    if (running) onLiveBar(running);
  };

  const ask = (to: number, firstDataRequest: boolean) => {
    mayAskOlderFrom = Infinity;
    liveSinceAsked = [];
    const onHistory = (arrived: Bar[]) => {
      const held = bars.length;
      // After a long absence the newest bars no longer reach those held, and would hide the gap.
      const isApart = firstDataRequest && !arrived.some(({ time }) => time === bars[held - 1]?.time);
      bars = mergeBars(isApart ? [] : bars, [...arrived, ...liveSinceAsked]);
      if (firstDataRequest || bars.length > held) mayAskOlderFrom = 0;
      datafeed.subscribeBars(symbol, resolution, addLive);
      onBars(foldBars(bars, seconds));
    };
    const onError = () => (mayAskOlderFrom = Date.now() + RETRY_MS);
    datafeed.getBars(symbol, resolution, { to, firstDataRequest }, onHistory, onError);
  };

  // One bar ahead, for a device whose clock is a little slow.
  const loadNewest = () => ask(Math.floor(Date.now() / 1000) + sourceSeconds, true);

  const loadOlder = () => {
    if (bars[0] && Date.now() >= mayAskOlderFrom) ask(bars[0].time / 1000 - 1, false);
  };

  datafeed.unsubscribeBars();
  loadNewest();
  return { loadNewest, loadOlder };
}
