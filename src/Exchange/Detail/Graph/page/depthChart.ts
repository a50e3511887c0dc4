/*
 * Draws the order book as two areas over a price axis and shows the figures of the level nearest
 * to the pointer. `showDepthChart` builds the chart once, without data, and reports `created`;
 * each `depthPoints` message then brings a new scale, new data and new pointer handlers. The scale
 * turns prices into steps that the library takes for times, and back again for the axis and the
 * tooltip. Both sides share it, so they meet at their true distance.
 */
import {
  AreaSeries,
  CrosshairMode,
  type IChartApi,
  type ISeriesApi,
  LineStyle,
  LineType,
  PriceScaleMode,
  type Time,
  type UTCTimestamp,
} from 'lightweight-charts';

import type { DepthChartSettings, DepthPoint } from '../protocol';
import { on, send } from './bridge';
import { container, element, fill, numberFormat, openChart } from './canvas';
import { depthScale, nearestIndex, STEPS } from './depthScale';

type Look = { line: string; fill: string };

const bidLook = { line: 'rgba(0, 255, 0, 1)', fill: 'rgba(0, 150, 0, 0.2)' };
const askLook = { line: 'rgba(255, 0, 0, 1)', fill: 'rgba(150, 0, 0, 0.2)' };
const TOOLTIP_GAP = 10;

const formatNumber = numberFormat({ maximumFractionDigits: 8 });
/**
 * Four digits in short form keep the axis narrow: 12,340 reads "12.34K".
 */
const formatAmount = numberFormat({ notation: 'compact', maximumSignificantDigits: 4 });

const keyOf = (label: string, look: Look) => {
  const swatch = element('i', '');
  Object.assign(swatch.style, { borderColor: look.line, background: look.fill });
  return element('span', '', swatch, label);
};

const addSide = (chart: IChartApi, look: Look, { logarithmic }: DepthChartSettings) =>
  chart.addSeries(AreaSeries, {
    lineColor: look.line,
    topColor: look.fill,
    bottomColor: look.fill,
    lineWidth: 1,
    lineType: LineType.Curved,
    lastValueVisible: false,
    priceLineVisible: false,
    priceFormat: { type: 'custom', formatter: formatAmount, minMove: 1e-8, base: 1e8 },
    // The axis starts at zero so that heights compare as amounts; only its top follows the data. A
    // logarithmic axis, which cannot show zero, takes both ends from the settings.
    autoscaleInfoProvider: (fitted: () => { priceRange: { maxValue: number } | null } | null) => ({
      priceRange: {
        minValue: logarithmic?.min ?? 0,
        maxValue: logarithmic?.max ?? fitted()?.priceRange?.maxValue ?? 0,
      },
    }),
  });

/** The library's own marks of a logarithmic axis are not round: a line at each power of ten stands in for them. */
const markPowersOfTen = (chart: IChartApi, series: ISeriesApi<'Area'>, { logarithmic, colors }: DepthChartSettings) => {
  if (!logarithmic) return;
  chart.applyOptions({
    rightPriceScale: { mode: PriceScaleMode.Logarithmic, scaleMargins: { top: 0.04, bottom: 0.02 }, minimumWidth: 48 },
    grid: { horzLines: { visible: false } },
    localization: { tickmarksPriceFormatter: (prices: number[]) => prices.map(() => '') },
  });
  const look = { color: colors.line, axisLabelColor: colors.background, axisLabelTextColor: colors.text };
  // From 1,000 to 1,000,000,000 this makes seven lines. `min` must be above zero, as zero times
  // ten would never reach `max`.
  for (let price = logarithmic.min; price <= logarithmic.max; price *= 10)
    series.createPriceLine({ price, lineStyle: LineStyle.Solid, ...look });
};

/** The order book as two hills. The library has a time axis only, so the steps between the prices serve as times. */
export function showDepthChart(settings: DepthChartSettings): void {
  const { colors, labels, main, last } = settings;
  // The chart is made before any price is known, so the formatter is filled in later by the
  // `depthPoints` handler.
  let formatMark: (time: Time) => string = String;

  container.before(element('div', 'caption', keyOf(labels.buy, bidLook), keyOf(labels.sale, askLook)));
  container.after(element('div', 'caption axisTitle', labels.price));
  const chart = openChart(colors, {
    handleScroll: false,
    handleScale: false,
    layout: { textColor: colors.text },
    // It goes with the pointer. The chart's own line stands at the level that the figures are of.
    crosshair: { mode: CrosshairMode.Hidden },
    rightPriceScale: { borderVisible: false, scaleMargins: { top: 0.12, bottom: 0 } },
    timeScale: {
      fixLeftEdge: true,
      fixRightEdge: true,
      lockVisibleTimeRangeOnResize: true,
      minBarSpacing: 0.01,
      allowBoldLabels: false,
      tickMarkMaxCharacterLength: 11,
      // The wrapper looks `formatMark` up at each call; handing over the variable itself would
      // keep `String` for good.
      tickMarkFormatter: (time: Time) => formatMark(time),
    },
  });
  const [bidSeries, askSeries] = [addSide(chart, bidLook, settings), addSide(chart, askLook, settings)];
  markPowersOfTen(chart, bidSeries, settings);

  const tooltip = Object.assign(element('div', 'tooltip'), { hidden: true });
  const notice = Object.assign(element('div', 'notice', labels.noData), { hidden: true });
  const levelLine = Object.assign(element('div', 'levelLine'), { hidden: true });
  container.append(levelLine, tooltip, notice);

  on('depthPoints', ({ bids, asks }) => {
    const points = [...bids, ...asks];
    notice.hidden = points.length > 0;
    // A scale needs at least one price: the minimum of none is Infinity.
    if (points.length === 0) return;
    const { stepOf, priceAt, totalsOf, decimals } = depthScale(points);
    const formatPrice = numberFormat({ maximumFractionDigits: decimals });
    formatMark = (time) => formatPrice(priceAt(time as number));
    const dataOf = (side: DepthPoint[]) => {
      const totals = totalsOf(side);
      // A step without a value keeps its room, and the line goes on over it.
      return Array.from({ length: STEPS + 1 }, (_, step) => ({ time: step as UTCTimestamp, value: totals.get(step) }));
    };
    bidSeries.setData(dataOf(bids));
    askSeries.setData(dataOf(asks));
    // At a width of 400 each of the 1,001 steps gets about 0.4 of a pixel, which the small
    // `minBarSpacing` permits.
    chart.timeScale().fitContent();

    const point = ({ clientX }: PointerEvent) => {
      // `clientX` counts from the left edge of the page, so the plot has to begin there for the
      // step to be right.
      const step = chart.timeScale().coordinateToLogical(clientX) ?? 0;
      const { x, y } = points[nearestIndex(points, priceAt(step))] ?? {};
      if (x === undefined || y === undefined) return;
      // Beyond fifteen digits a product of numbers is noise.
      const worth = Number((y * x).toPrecision(15));
      const sums = [`Sum (${main}): ${formatNumber(y)}`, `Sum (${last}): ${formatNumber(worth)}`];
      fill(tooltip, element('b', '', formatNumber(x)), ...sums.map((sum) => element('div', '', sum)));
      // The line jumps to the level, not to the pointer. Each step has an entry in the data, even
      // without a value, so its time has a coordinate.
      levelLine.style.left = `${chart.timeScale().timeToCoordinate(stepOf(x) as UTCTimestamp)}px`;
      levelLine.style.bottom = `${chart.timeScale().height()}px`;
      // Shown before it is measured, since a hidden element has a width of zero.
      levelLine.hidden = tooltip.hidden = false;
      const rightmost = chart.timeScale().width() - tooltip.offsetWidth - TOOLTIP_GAP;
      // Centred on the pointer but kept inside: with a chart of 360 and a tooltip of 100, a
      // pointer at 340 gives 250 and one at 20 gives 10. If the tooltip is too wide for both gaps,
      // the left one is kept.
      tooltip.style.left = `${Math.max(TOOLTIP_GAP, Math.min(clientX - tooltip.offsetWidth / 2, rightmost))}px`;
    };
    // Otherwise the browser may take a drag for scrolling and stop sending moves.
    container.style.touchAction = 'none';
    // Assigned as properties, so the handlers of the next message replace these; added listeners
    // would pile up and show old points.
    container.onpointerdown = container.onpointermove = point;
    // After a finger has been lifted the figures stay, to be read.
    container.onpointerleave = ({ pointerType }) => (levelLine.hidden = tooltip.hidden ||= pointerType === 'mouse');
  });
  // Comes last because a message without a handler is dropped, and the application answers this
  // one with the points.
  send({ type: 'created' });
}
