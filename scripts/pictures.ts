// Renders the drawings of scripts/artwork into the PNG files of assets/.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { backdrops } from './artwork/backdrops';
import { brand } from './artwork/brand';
import { cards } from './artwork/cards';
import { coins } from './artwork/coins';
import { flags } from './artwork/flags';
import { palettePng } from './artwork/palettePng';
import { signs } from './artwork/signs';
import type { Picture } from './artwork/svg';

// The machine's own fonts stay out, so that every machine draws the same letters.
const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'Montserrat',
  fontFiles: ['500Medium', '800ExtraBold'].map(
    (face) => `node_modules/@expo-google-fonts/montserrat/${face}/Montserrat_${face}.ttf`,
  ),
};

function render({ width, height, scale, body }: Picture) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" font-family="Montserrat">${body}</svg>`;
  return new Resvg(svg, { font, fitTo: { mode: 'zoom', value: scale } }).render();
}

const pictures = Object.entries({ ...backdrops, ...brand, ...cards, ...coins, ...flags, ...signs });

for (const [name, picture] of pictures) {
  const file = `assets/${name}.png`;
  mkdirSync(path.dirname(file), { recursive: true });
  const bitmap = render(picture);
  // The stores and the native build want the application's own icons in full colour.
  writeFileSync(file, name.startsWith('app/') ? bitmap.asPng() : palettePng(bitmap));
}
console.log(`${pictures.length} pictures written`);
