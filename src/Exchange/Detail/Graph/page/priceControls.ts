import { type Bar, HEADER_HEIGHT, type PriceChartSettings } from '../protocol';
import { RESOLUTIONS, secondsOf } from '../resolutions';
import { send } from './bridge';
import { element, fill, numberFormat } from './canvas';

const outlines = {
  expand: 'M6 11V6h5M6 6l6 6M17 6h5v5M22 6l-6 6M22 17v5h-5M22 22l-6-6M11 22H6v-5M6 22l6-6',
  shrink: 'M12 7v5H7M12 12L6 6M21 12h-5V7M16 12l6-6M16 21v-5h5M16 16l6 6M7 16h5v5M12 16l-6 6',
  newest: 'M9 10l4 4-4 4M15 10l4 4-4 4',
};

export const iconButton = (icon: keyof typeof outlines, className: string, onclick: () => void): HTMLButtonElement => {
  const button = Object.assign(element('button', className), { onclick });
  button.innerHTML = `<svg width="28" height="28" viewBox="0 0 28 28"><path d="${outlines[icon]}"/></svg>`;
  return button;
};

/** "15m", "4h" or "1d", in the user's language. */
export const resolutionName = (resolution: string, locale: string): string => {
  const minutes = secondsOf(resolution) / 60;
  const [unit, length] = minutes < 60 ? ['minute', 1] : minutes < 1440 ? ['hour', 60] : ['day', 1440];
  return new Intl.NumberFormat(locale, { style: 'unit', unit, unitDisplay: 'narrow' }).format(minutes / length);
};

/** The row of resolutions and the full-screen button. Gives the function that marks the chosen resolution. */
export function showHeader({ locale, modalButton }: PriceChartSettings, onChoose: (resolution: string) => void) {
  const buttons = RESOLUTIONS.map((value) =>
    Object.assign(element('button', '', element('span', '', resolutionName(value, locale))), {
      value,
      onclick: () => onChoose(value),
    }),
  );
  const header = element('header', '', ...buttons);
  header.style.height = `${HEADER_HEIGHT}px`;
  if (modalButton) {
    const button = iconButton(modalButton.isModalOpen ? 'shrink' : 'expand', 'modal', () => send({ type: 'modal' }));
    button.setAttribute('aria-label', modalButton.label);
    header.append(button);
    // Keys that are pressed in the frame do not reach the window around it.
    if (modalButton.isModalOpen) addEventListener('keydown', ({ key }) => key === 'Escape' && button.click());
  }
  document.body.prepend(header);

  return (chosen: string) =>
    buttons.forEach((button) => button.setAttribute('aria-pressed', `${button.value === chosen}`));
}

const formatChange = numberFormat({ style: 'percent', minimumFractionDigits: 2, signDisplay: 'exceptZero' });
const formatVolume = numberFormat({ notation: 'compact', maximumSignificantDigits: 4 });

type LegendTexts = { name: string; details: string; volume: string; formatPrice: (price: number) => string };

/** Writes the figures of one bar into the chart's corner. */
export function writeLegend(legend: HTMLElement, bar: Bar | undefined, texts: LegendTexts): void {
  const title = element('div', 'title', element('b', '', texts.name), element('span', 'muted', ` · ${texts.details}`));
  if (!bar) return fill(legend, title);

  const trend = bar.close < bar.open ? 'down' : 'up';
  const figure = (label: string, value: string) => element('span', 'muted', `${label} `, element('span', trend, value));
  const prices = { O: bar.open, H: bar.high, L: bar.low, C: bar.close };
  const figures = Object.entries(prices).map(([label, price]) => figure(label, texts.formatPrice(price)));
  const change = element('span', trend, formatChange(bar.close / bar.open - 1));
  fill(legend, title, element('div', 'figures', ...figures, change, figure(texts.volume, formatVolume(bar.volume))));
}
