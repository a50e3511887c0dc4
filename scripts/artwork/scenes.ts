// The illustrations of the entry screens, each drawn around the point 0, 0 within a radius of 160.
import { coin, type Coin } from './coins';
import { box, circle, group, icon, letters, ring, sparkle, stroke, times } from './svg';

export type Palette = { paper: string; soft: string; ink: string; deep: string; glow: string; wave: string };

export const light: Palette = {
  paper: '#FFFFFF',
  soft: '#D6ECFF',
  ink: '#017CFF',
  deep: '#0A3D91',
  glow: '#FFFFFF',
  wave: '#0038D0',
};
export const dark: Palette = {
  paper: '#102A43',
  soft: '#1D4B77',
  ink: '#14EBFF',
  deep: '#8CD5FF',
  glow: '#8CD5FF',
  wave: '#001530',
};

const AMBER = '#FFC531';
const GREEN = '#5DC92B';
const RED = '#F0635A';
const NAVY = '#102A43';

const shadow = (shape: string) => `<g opacity=".14" transform="translate(0 7)">${shape}</g>`;

const card = (p: Palette, x: number, y: number, width: number, height: number, radius: number) =>
  shadow(box(x, y, width, height, radius, NAVY)) + box(x, y, width, height, radius, p.paper);

const disc = (x: number, y: number, radius: number, fill: string) =>
  shadow(circle(x, y, radius, NAVY)) + circle(x, y, radius, fill);

const badge = (p: Palette, name: string, x: number, y: number, radius = 27) =>
  disc(x, y, radius, p.paper) + ring(x, y, radius, p.soft, 1, 2) + icon(name, x, y, radius * 1.15, p.ink, 'bold');

const token = (p: Palette, key: Coin, x: number, y: number, radius: number) =>
  disc(x, y, radius, p.paper) + coin(key, x, y, radius * 1.7);

const halo = (p: Palette) =>
  circle(0, 0, 150, p.glow, 0.09) +
  circle(0, 0, 118, p.glow, 0.1) +
  sparkle(-150, -96, 9, p.glow, 0.9) +
  sparkle(96, -152, 7, p.glow, 0.7) +
  sparkle(160, 74, 8, p.glow, 0.8) +
  circle(-78, 156, 3.5, p.glow, 0.6) +
  circle(-168, 22, 3, p.glow, 0.5);

const phone = (p: Palette) =>
  card(p, -68, -128, 136, 256, 24) +
  `<rect x="-68" y="-128" width="136" height="256" rx="24" fill="none" stroke="${p.deep}" stroke-width="5"/>` +
  box(-19, -117, 38, 8, 4, p.deep);

function candles(x: number, baseline: number, step: number, closes: number[]) {
  return times(closes.length - 1, (index) => {
    const [open = 0, close = 0] = closes.slice(index);
    const color = close > open ? GREEN : RED;
    const top = baseline - Math.max(open, close);
    const height = Math.abs(close - open);
    const middle = x + index * step;
    return stroke(`M${middle} ${top - 6}v${height + 12}`, color, 2) + box(middle - 4.5, top, 9, height, 2.5, color);
  });
}

export const worldMarket = (p: Palette) =>
  halo(p) +
  ring(0, 0, 134, p.glow, 0.45) +
  disc(0, 0, 88, p.paper) +
  circle(0, 0, 78, p.soft) +
  icon('globe-hemisphere-west', 0, 0, 194, p.ink) +
  token(p, 'btc', -92, -98, 32) +
  token(p, 'usdt', 132, 22, 27) +
  token(p, 'eth', -112, 76, 26) +
  badge(p, 'currency-dollar', 72, -114, 25) +
  badge(p, 'currency-eur', -134, -12, 18) +
  disc(46, 112, 38, AMBER) +
  letters('0%', 46, 112, 28, NAVY);

export const tools = (p: Palette) =>
  halo(p) +
  phone(p) +
  coin('btc', -40, -82, 22) +
  box(-22, -90, 50, 7, 3.5, p.deep) +
  box(-22, -78, 30, 5, 2.5, p.soft) +
  times(4, (index) => stroke(`M-52 ${-48 + index * 32}H52`, p.soft, 1.5)) +
  candles(-45, 46, 15, [6, 30, 16, 44, 62, 48, 72, 92]) +
  box(-52, 78, 49, 24, 12, GREEN) +
  box(3, 78, 49, 24, 12, RED) +
  icon('arrow-up', -27.5, 90, 15, '#fff', 'bold') +
  icon('arrow-down', 27.5, 90, 15, '#fff', 'bold') +
  badge(p, 'wallet', -114, -42, 33) +
  badge(p, 'arrows-left-right', 116, -66, 28) +
  badge(p, 'users-three', 114, 52, 33) +
  token(p, 'zor', -110, 72, 24);

const SHIELD = 'M0-122C30-100 64-92 98-92V-8C98 58 52 102 0 124C-52 102-98 58-98-8V-92C-64-92-30-100 0-122Z';

export const safety = (p: Palette) =>
  halo(p) +
  shadow(`<path d="${SHIELD}" fill="${NAVY}"/>`) +
  `<path d="${SHIELD}" fill="${p.paper}" stroke="${p.paper}" stroke-width="8" stroke-linejoin="round"/>` +
  `<path d="${SHIELD}" fill="${p.soft}" transform="scale(.84)"/>` +
  icon('lock-key', 0, -10, 108, p.ink) +
  badge(p, 'fingerprint', -122, 44, 31) +
  badge(p, 'key', 126, -44, 26) +
  disc(76, 88, 28, GREEN) +
  icon('check', 76, 88, 32, '#fff', 'bold');

export const trading = (p: Palette) =>
  halo(p) +
  group(
    'rotate(-5)',
    card(p, -112, -76, 224, 152, 20),
    box(-92, -58, 64, 9, 4.5, p.deep),
    box(-92, -42, 38, 6, 3, p.soft),
    `<path d="M-92 36L-60 12-34 26 0-10 26 4 60-30 92-44V58H-92Z" fill="${p.soft}"/>`,
    stroke('M-92 36L-60 12-34 26 0-10 26 4 60-30 92-44', p.ink, 5),
    circle(60, -30, 8, p.ink),
    circle(60, -30, 3.5, p.paper),
  ) +
  token(p, 'btc', 92, -100, 31) +
  token(p, 'zor', -98, 92, 29) +
  badge(p, 'arrows-left-right', 104, 76, 26);

const CLOUD = 'M-66 62a50 50 0 0 1-9-99a74 74 0 0 1 143-6a53 53 0 0 1-2 105Z';

export const offline = (p: Palette) =>
  halo(p) +
  group(
    'translate(0 -18)',
    shadow(`<path d="${CLOUD}" fill="${NAVY}"/>`),
    `<path d="${CLOUD}" fill="${p.paper}"/>`,
    icon('wifi-slash', 0, -6, 96, p.ink, 'bold'),
  ) +
  stroke('M-128 70C-118 104-90 100-62 100M128 70C118 104 90 100 62 100', p.paper, 6) +
  stroke('M-30 92h14M-30 108h14', AMBER, 5) +
  box(-66, 82, 36, 36, 10, p.paper) +
  box(26, 82, 40, 36, 10, p.paper) +
  stroke('M36 92h4M36 108h4', p.ink, 5) +
  disc(92, -84, 24, AMBER) +
  letters('!', 92, -84, 30, NAVY);

const server = (p: Palette, y: number, lamp: string) =>
  card(p, -98, y, 196, 54, 15) +
  circle(-70, y + 27, 7, lamp) +
  circle(-48, y + 27, 7, p.soft) +
  times(5, (index) => box(14 + index * 14, y + 16, 6, 22, 3, index < 3 ? p.ink : p.soft));

export const maintenance = (p: Palette) =>
  halo(p) +
  server(p, -94, GREEN) +
  server(p, -29, AMBER) +
  server(p, 36, GREEN) +
  shadow(icon('gear', 92, 92, 116, NAVY)) +
  icon('gear', 92, 92, 116, AMBER) +
  badge(p, 'wrench', -104, -104, 31);

export const lockedPhone = (p: Palette) =>
  halo(p) +
  phone(p) +
  circle(0, -30, 44, p.soft) +
  icon('lock-key', 0, -32, 54, p.ink) +
  times(4, (index) => circle(-33 + index * 22, 44, 6.5, RED)) +
  box(-34, 74, 68, 7, 3.5, p.soft) +
  disc(72, 84, 31, AMBER) +
  icon('hourglass-medium', 72, 84, 34, NAVY, 'bold');
