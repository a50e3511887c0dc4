import { CandlestickSeries, CrosshairMode, HistogramSeries, type UTCTimestamp } from 'lightweight-charts';

import type { Bar, ChartSymbol, PriceChartSettings } from '../protocol';
import { openHistory } from './barHistory';
import { decimalsOf } from './bars';
import { on } from './bridge';
import { container, element, numberFormat, openChart } from './canvas';
import { datafeed } from './datafeed';
import { iconButton, resolutionName, showHeader, writeLegend } from './priceControls';

/** Older bars are asked for when fewer than these are left beyond the edge. */
const SPARE_BARS = 100;
const BAR_SPACING = 7;
const RIGHT_OFFSET = 4;

/** How many seconds a zone's clocks are ahead of UTC. The library knows UTC only, so all times are moved by it. */
const offsetOf = (timeZone: string) => {
  const now = new Date();
  const clockIn = (zone: string) => Date.parse(now.toLocaleString('en-US', { timeZone: zone, hourCycle: 'h23' }));
  return (clockIn(timeZone) - clockIn('UTC')) / 1000;
};

const openCandles = ({ colors, locale }: PriceChartSettings) => {
  const chart = openChart(colors, {
    localization: { locale },
    crosshair: { mode: CrosshairMode.Normal },
    rightPriceScale: { scaleMargins: { top: 0.18, bottom: 0.22 } },
    timeScale: { barSpacing: BAR_SPACING, rightOffset: RIGHT_OFFSET, secondsVisible: false },
  });
  const volumes = chart.addSeries(HistogramSeries, {
    priceScaleId: '',
    lastValueVisible: false,
    priceLineVisible: false,
  });
  volumes.priceScale().applyOptions({ scaleMargins: { top: 0.82, bottom: 0 } });
  const candles = chart.addSeries(CandlestickSeries, {
    upColor: colors.up,
    borderUpColor: colors.up,
    wickUpColor: colors.up,
    downColor: colors.down,
    borderDownColor: colors.down,
    wickDownColor: colors.down,
  });
  return { chart, candles, volumes };
};

function showSymbol(settings: PriceChartSettings, symbol: ChartSymbol) {
  const { colors, labels, locale } = settings;
  const { chart, candles, volumes } = openCandles(settings);
  const timeScale = chart.timeScale();
  const offset = offsetOf(symbol.timezone);

  const legend = element('div', 'legend');
  const notice = element('div', 'notice', labels.noData);
  const toNewest = iconButton('newest', 'newest', () => timeScale.scrollToRealTime());
  toNewest.setAttribute('aria-label', labels.newest);
  container.append(legend, notice, toNewest);

  let resolution = '';
  let details = '';
  let history: ReturnType<typeof openHistory> | undefined;
  let shown: Bar[] = [];
  let pointedAt: number | undefined;
  let decimals = 0;
  let formatPrice: (price: number) => string = String;

  const timeOf = (bar: Bar) => (bar.time / 1000 + offset) as UTCTimestamp;
  const candleOf = (bar: Bar) => ({ ...bar, time: timeOf(bar) });
  const volumeOf = (bar: Bar) => ({
    time: timeOf(bar),
    value: bar.volume,
    color: `${bar.close < bar.open ? colors.down : colors.up}59`,
  });

  const fitDecimals = (bars: Bar[]) => {
    const needed = decimalsOf(bars, Math.round(Math.log10(symbol.pricescale)));
    if (needed <= decimals) return;
    decimals = needed;
    formatPrice = numberFormat({ minimumFractionDigits: decimals, maximumFractionDigits: decimals });
    const base = 10 ** decimals;
    candles.applyOptions({ priceFormat: { type: 'custom', formatter: formatPrice, minMove: 1 / base, base } });
  };

  const drawOverlays = () => {
    legend.style.right = toNewest.style.right = `calc(100% - ${timeScale.width()}px)`;
    legend.classList.toggle('pointing', pointedAt !== undefined);
    toNewest.hidden = shown.length === 0 || timeScale.scrollPosition() > -RIGHT_OFFSET;
    const bar = shown[pointedAt ?? -1] ?? shown[shown.length - 1];
    writeLegend(legend, bar, { name: symbol.name.replace('_', '/'), details, volume: labels.volume, formatPrice });
  };

  const onBars = (bars: Bar[]) => {
    const isFirst = shown.length === 0;
    shown = bars;
    notice.hidden = bars.length > 0;
    fitDecimals(bars);
    volumes.setData(bars.map(volumeOf));
    candles.setData(bars.map(candleOf));
    if (isFirst) timeScale.resetTimeScale();
    drawOverlays();
  };

  const onLiveBar = (bar: Bar) => {
    if (shown[shown.length - 1]?.time === bar.time) shown.pop();
    shown.push(bar);
    notice.hidden = true;
    fitDecimals([bar]);
    volumes.update(volumeOf(bar));
    candles.update(candleOf(bar));
    drawOverlays();
  };

  const choose = (chosen: string) => {
    if (chosen === resolution) return;
    resolution = chosen;
    details = `${resolutionName(chosen, locale)} · UTC${offset < 0 ? '' : '+'}${offset / 3600}`;
    markChosen(chosen);
    chart.applyOptions({ timeScale: { timeVisible: chosen !== '1D' }, rightPriceScale: { autoScale: true } });
    history = openHistory(symbol, chosen, { onBars, onLiveBar });
    onBars([]);
    notice.hidden = true;
  };
  const markChosen = showHeader(settings, choose);

  chart.subscribeCrosshairMove(({ logical }) => {
    pointedAt = logical;
    drawOverlays();
  });
  // The new width can be read only after the library has finished its layout.
  timeScale.subscribeSizeChange(() => requestAnimationFrame(drawOverlays));
  timeScale.subscribeVisibleLogicalRangeChange((range) => {
    if (range && range.from < SPARE_BARS) history?.loadOlder();
    drawOverlays();
  });
  on('refresh', () => history?.loadNewest());
  choose(settings.interval === '1H' ? '60' : settings.interval);
}

/** Candles with their volumes, from the newest back as far as the user scrolls. */
export const showPriceChart = (settings: PriceChartSettings): void =>
  datafeed.resolveSymbol(settings.symbol, (symbol) => showSymbol(settings, symbol));
