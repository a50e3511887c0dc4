/** The sizes of bars that the service knows. */
export type BarSize = '5M' | '1H' | '1D';

export const barSeconds: Record<BarSize, number> = { '5M': 300, '1H': 3600, '1D': 86_400 };

/** What the chart offers, in minutes or a day. The page folds the service's bars into the larger ones. */
export const RESOLUTIONS = ['5', '15', '30', '60', '240', '1D'];

export const barSizeOf = (resolution: string): BarSize => {
  if (resolution === '1D' || resolution === 'D') return '1D';
  return Number(resolution) >= 60 ? '1H' : '5M';
};

export const secondsOf = (resolution: string): number =>
  barSizeOf(resolution) === '1D' ? barSeconds['1D'] : Number(resolution) * 60;
