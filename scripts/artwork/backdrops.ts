// Backdrops are transparent: the screen's own gradient shows through them.
import * as scenes from './scenes';
import type { Palette } from './scenes';
import { circle, group, ring, type Picture, type Pictures } from './svg';

const ambience = ({ glow, wave }: Palette) =>
  circle(420, 20, 190, glow, 0.06) +
  circle(420, 20, 120, glow, 0.06) +
  ring(420, 20, 250, glow, 0.12) +
  `<path d="M0 700C110 640 230 790 414 690V896H0Z" fill="${wave}" opacity=".13"/>
   <path d="M0 800C140 730 260 860 414 780V896H0Z" fill="${wave}" opacity=".13"/>`;

const inBothThemes = (name: string, draw: (palette: Palette) => Picture): Pictures => ({
  [`img/${name}`]: draw(scenes.light),
  [`img/${name}Dark`]: draw(scenes.dark),
});

const backdrop = (name: string, scene: (palette: Palette) => string, placement = 'translate(207 350)') =>
  inBothThemes(`backdrops/${name}`, (palette) => ({
    width: 414,
    height: 896,
    scale: 2.5,
    body: ambience(palette) + group(placement, scene(palette)),
  }));

export const backdrops: Pictures = {
  ...inBothThemes('backdrops/plain', (palette) => ({ width: 414, height: 896, scale: 1.5, body: ambience(palette) })),
  ...backdrop('noInternet', scenes.offline),
  ...backdrop('technicalWork', scenes.maintenance),
  ...backdrop('welcome1', scenes.worldMarket),
  ...backdrop('welcome2', scenes.tools),
  ...backdrop('welcome3', scenes.safety),
  ...backdrop('landing', scenes.trading, 'translate(207 495) scale(.88)'),
  ...inBothThemes('lockedPhone', (palette) => ({
    width: 350,
    height: 330,
    scale: 2.5,
    body: group('translate(177 165)', scenes.lockedPhone(palette)),
  })),
};
