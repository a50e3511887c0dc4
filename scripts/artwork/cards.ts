// Banners of the subscriptions, and the transparent patterns behind cards.
import { coin, type Coin } from './coins';
import { box, circle, icon, letters, ring, sparkle, stroke, times, type Picture, type Pictures } from './svg';

type Look = { ground: string; wave: string };
type State = 'neutral' | 'on' | 'off';

const ZIZ: Look = { ground: '#1F55EA', wave: '#00C6FF' };
const ZOR: Look = { ground: '#086B55', wave: '#3FE0A0' };
const OFF: Look = { ground: '#486581', wave: '#BCCCDC' };

const card = (height: number, body: string): Picture => ({ width: 382, height, scale: 2.5, body });

const rounded = (height: number, radius: number, body: string) =>
  card(
    height,
    `<clipPath id="card">${box(0, 0, 382, height, radius, '#000')}</clipPath><g clip-path="url(#card)">${body}</g>`,
  );

const stateMarks: Record<State, string> = {
  neutral: '',
  on: circle(327, 88, 15, '#fff') + icon('check-circle', 327, 88, 32, '#4DB81C'),
  off: circle(327, 88, 15, '#fff') + icon('lock-simple', 327, 87.5, 17, OFF.ground),
};

function banner(key: Coin, look: Look, state: State) {
  const { ground, wave } = state === 'off' ? OFF : look;
  const stars = times(3, (index) => icon('star', 53 + index * 22, 84, 15, state === 'off' ? wave : '#FFD75E'));
  return rounded(
    118,
    12,
    box(0, 0, 382, 118, 0, ground) +
      times(4, (index) => circle(296, 59, 58 + index * 30, wave, 0.16 - index * 0.03)) +
      letters(key.toUpperCase(), 75, 48, 40, '#fff') +
      stars +
      circle(296, 59, 42, '#fff') +
      coin(key, 296, 59, 76) +
      sparkle(222, 30, 8, '#fff', 0.9) +
      sparkle(358, 24, 5, '#fff', 0.7) +
      sparkle(198, 88, 5, '#fff', 0.6) +
      stateMarks[state],
  );
}

const ripples = (x: number, y: number, color: string) =>
  circle(x, y, 56, color, 0.09) + circle(x, y, 96, color, 0.07) + ring(x, y, 134, color, 0.14);

// Faint enough for figures to stay readable on it, on a white card as on a dark one.
const HILLS = 'M0 84C40 84 52 62 88 66S140 88 180 70 236 44 272 54 330 44 382 18';

export const cards: Pictures = {
  'img/banner-sub': banner('ziz', ZIZ, 'neutral'),
  'img/banner-sub-on': banner('ziz', ZIZ, 'on'),
  'img/banner-sub-off': banner('ziz', ZIZ, 'off'),
  'img/banner-zor-sub': banner('zor', ZOR, 'neutral'),
  'img/banner-zor-sub-on': banner('zor', ZOR, 'on'),
  'img/banner-zor-sub-off': banner('zor', ZOR, 'off'),
  'img/img-limit': rounded(
    46,
    8,
    box(0, 0, 382, 46, 0, ZOR.ground) + times(4, (index) => circle(382, 23, 60 + index * 36, ZOR.wave, 0.09)),
  ),
  'img/balance_background': card(120, ripples(350, 8, '#fff') + circle(10, 140, 70, '#fff', 0.06)),
  'img/paramining_background': card(80, ripples(350, 70, '#C648F2')),
  'img/backgroundInfoBox': card(
    100,
    `<path d="${HILLS}V100H0Z" fill="#2B9BFF" opacity=".035"/>${stroke(HILLS, '#2B9BFF', 1.5, 0.12)}`,
  ),
};
