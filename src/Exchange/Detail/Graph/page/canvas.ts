/*
 * Holds what the charts of this page share: the element they live in, small helpers that build its
 * content, the number format and the opening of a chart. `openChart` hands the colours to the
 * style sheet and to the library alike, so that captions and tooltips match the drawing. Options
 * of a single kind of chart are laid over the common ones.
 */
import { type ChartOptions, createChart, type DeepPartial } from 'lightweight-charts';

import type { ChartColors } from '../protocol';

export const container = document.getElementById('tv_chart_container') ?? document.body;

/** Texts enter as text nodes, never as markup. */
export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  className: string,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] => {
  const made = Object.assign(document.createElement(tag), { className });
  made.append(...children);
  return made;
};

export const fill = (parent: HTMLElement, ...children: (Node | string)[]): void => {
  // Emptying first makes this a replacement, so a tooltip can be filled again at each move of the
  // pointer.
  parent.textContent = '';
  parent.append(...children);
};

/** Numbers read as everywhere in the application: "1,234.5". */
export const numberFormat = (options: Intl.NumberFormatOptions): ((value: number) => string) => {
  // The format is made once and kept by the returned function, since making one costs far more
  // than using it.
  const format = new Intl.NumberFormat('en-US', options);
  return (value) => format.format(value);
};

/** Paints the page in the theme's colours and puts an empty chart into it. */
export const openChart = (colors: ChartColors, options: DeepPartial<ChartOptions>) => {
  // Each colour becomes a CSS variable under its own key, `background` as `--background`, for the
  // style sheet to use.
  for (const [name, color] of Object.entries(colors)) document.body.style.setProperty(`--${name}`, color);
  const plot = element('div', 'plot');
  container.append(plot);

  const gridLine = { color: colors.line };
  const crosshairLine = { color: colors.secondaryText, labelBackgroundColor: colors.text };
  const chart = createChart(plot, {
    autoSize: true,
    layout: {
      background: { color: colors.background },
      textColor: colors.secondaryText,
      fontSize: 11,
      fontFamily: getComputedStyle(document.body).fontFamily,
    },
    grid: { vertLines: gridLine, horzLines: gridLine },
    crosshair: { vertLine: crosshairLine, horzLine: crosshairLine },
    rightPriceScale: { borderColor: colors.line, entireTextOnly: true },
    timeScale: { borderColor: colors.line },
    localization: { locale: 'en-US' },
  });
  // This merges deeply: a caller that sets only `borderVisible` of the price scale keeps the
  // `borderColor` from above.
  chart.applyOptions(options);
  return chart;
};
