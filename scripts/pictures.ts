// Renders the drawings of scripts/artwork into the PNG files of assets/.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { brand } from './artwork/brand';
import { coins } from './artwork/coins';
import { flags } from './artwork/flags';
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
  return new Resvg(svg, { font, fitTo: { mode: 'zoom', value: scale } }).render().asPng();
}

const pictures = Object.entries({ ...brand, ...coins, ...flags });

for (const [name, picture] of pictures) {
  const file = `assets/${name}.png`;
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, render(picture));
}
console.log(`${pictures.length} pictures written`);
