import { readFileSync } from 'node:fs';

export type Weight = 'regular' | 'bold' | 'fill';

/** The two strokes of the VORDA.pro mark, in a square of 256. */
export const markStrokes = {
  long: 'M26 40H66Q74 40 78 47L156 182L135 219Q128 231 121 219L19 52Q12 40 26 40Z',
  short: 'M190 40H230Q244 40 237 52L168 162L139 112L178 47Q182 40 190 40Z',
};

/** The path of a Phosphor icon, in a square of 256. */
export function phosphorOutline(icon: string, weight: Weight = 'regular'): string {
  const file = weight === 'regular' ? icon : `${icon}-${weight}`;
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`, 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, path]) => path);
  if (paths.length === 0) throw new Error(`${file}.svg holds no path`);
  return paths.join('');
}
