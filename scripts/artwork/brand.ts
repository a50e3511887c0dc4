import { gradient, mark, type Picture, type Pictures } from './svg';

const logo = (sign: string, name: string, ending: string): Picture => ({
  width: 235,
  height: 52,
  scale: 4,
  body: `${sign}<text x="54" y="37" font-size="30" font-weight="800" fill="${name}">VORDA<tspan font-weight="500" fill="${ending}">.pro</tspan></text>`,
});

const square = (pixels: number, body: string): Picture => ({ width: 256, height: 256, scale: pixels / 256, body });

const tile = (radius: number) =>
  `${gradient('sky', '#00C6FF', '#0062F5')}<rect width="256" height="256" rx="${radius}" fill="url(#sky)"/>`;

export const brand: Pictures = {
  'img/logo': logo(mark(24, 26, 50), '#fff', '#fff'),
  'img/logo_dark': logo(mark(24, 26, 50, '#017CFF', '#00C6FF'), '#102A43', '#017CFF'),
  'app/icon': square(1024, tile(0) + mark(128, 134, 164)),
  // Android cuts the icon to a shape of its choice, and keeps only the middle for sure.
  'app/adaptiveIcon': square(432, mark(128, 134, 112)),
  'app/notificationIcon': square(96, mark(128, 128, 240, '#fff', '#fff')),
  'app/favicon': square(96, tile(56) + mark(128, 134, 184)),
  'app/splash': square(512, mark(128, 134, 160)),
};
