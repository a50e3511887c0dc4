import { readFileSync } from 'node:fs';

import { centred, circle, icon, letters, stroke, type Pictures } from './svg';

/** A coin of the public-domain set, as the inside of a square of 32. */
const fromSet = (ticker: string) =>
  readFileSync(`node_modules/cryptocurrency-icons/svg/color/${ticker}.svg`, 'utf8').replace(/<\/?svg[^>]*>/g, '');

/** A white sign on a plain disc, in the manner of that set. */
const disc = (fill: string, sign: string) => circle(16, 16, 16, fill) + sign;

const line = (path: string, width = 2.4) => stroke(path, '#fff', width);

const Z = 'M11 10.5H21L11 21.5H21';

const faces = {
  zor: disc(
    '#0B8A63',
    line('M11.5 14H20.5L11.5 24H20.5') + '<path d="M11 11l-1-5 3.5 2L16 4.5 18.5 8 22 6l-1 5z" fill="#FFD75E"/>',
  ),
  zaz: disc('#0BB0C4', line(Z) + line('M11.5 16h9', 1.8)),
  ziz: disc('#2A64FB', line(Z) + line('M16 6.5v4M16 21.5v4', 2)),
  btc: fromSet('btc'),
  usdt: fromSet('usdt'),
  ugin: disc('#7A4DF0', line('M10.5 9.5v8a5.5 5.5 0 0 0 11 0v-8') + line('M16 9.5v7', 2)),
  bnb: fromSet('bnb'),
  eth: fromSet('eth'),
  ethDark: fromSet('eth').replace('#627EEA', '#8299F7'),
  ltc: fromSet('ltc').replace(/#BFBBBB/i, '#5B7DB1'),
  pzm: disc('#8B3FB5', line('M16 7l9 15.5H7zM16 7v10.5l9 5M16 17.5l-9 5', 1.7)),
  ever: disc('#5B48F0', '<path d="M13.5 8.5h10v10l-5 5v-10h-10z" fill="#fff"/>'),
  minter: disc('#EE6A35', line('M9.5 21.5v-11l6.5 8 6.5-8v11')),
  wbtc: fromSet('wbtc'),
  pancake: disc(
    '#D1884F',
    line('M8 12.5c0-4.5 16-4.5 16 0s-16 4.5-16 0M8 16.5c0 4.5 16 4.5 16 0M8 20.5c0 4.5 16 4.5 16 0', 1.8),
  ),
  sushi: fromSet('sushi'),
  shib: disc('#EF5A24', icon('paw-print', 16, 15.5, 19, '#fff')),
  btt: fromSet('btt'),
  bttDark: fromSet('btt').replace(/#000(000)?\b/, '#56708C'),
  bat: fromSet('bat'),
  ibt: disc('#E0457B', letters('IBT', 16, 16, 11.5, '#fff')),
  ton: disc('#0098EA', line('M9 10.5h14L16 24zM16 10.5V24', 1.9)),
  notcoin: disc('#3A4757', line('M9 21.5h14L16 8zM16 21.5V8', 1.9)),
};

export type Coin = keyof typeof faces;

/** A coin as part of a larger drawing. */
export const coin = (key: Coin, x: number, y: number, size: number) =>
  centred(x, y, size, `<g transform="scale(8)">${faces[key]}</g>`);

export const coins: Pictures = Object.fromEntries(
  Object.entries(faces).map(([key, body]) => [`img/coins/${key}`, { width: 32, height: 32, scale: 4, body }]),
);
