// Cuts the text faces down to the letters of the application's languages and writes them into assets/fonts.
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import subsetFont from 'subset-font';

const root = path.join(__dirname, '..');
const target = path.join(root, 'assets/fonts');

const weights = {
  Regular: '400Regular',
  Italic: '400Regular_Italic',
  Medium: '500Medium',
  SemiBold: '600SemiBold',
  Bold: '700Bold',
  Black: '900Black',
};

const families: Record<string, (keyof typeof weights)[]> = {
  Roboto: ['Regular', 'Italic', 'Medium', 'Bold', 'Black'],
  Inter: ['Regular', 'Medium', 'SemiBold', 'Bold'],
  Montserrat: ['Medium', 'SemiBold', 'Bold'],
};

// Chinese, and whatever else is missing, comes from the system's fonts.
const ranges: Record<string, [first: number, last: number]> = {
  ascii: [0x20, 0x7e],
  latin: [0xa0, 0x17f],
  cyrillic: [0x400, 0x45f],
  // As wide as a figure and as a point: they fill up columns of amounts.
  spaces: [0x2007, 0x2008],
  punctuation: [0x2010, 0x2027],
  currencies: [0x20a0, 0x20bf],
};
const signs = 'Ґґ№™‹›−≈≠≤≥←↑→↓';

const letters = Object.values(ranges)
  .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, n) => String.fromCodePoint(first + n)))
  .join('');

async function writeFamily(family: string, faces: (keyof typeof weights)[]): Promise<void> {
  const source = path.join(root, 'node_modules/@expo-google-fonts', family.toLowerCase());
  copyFileSync(path.join(source, 'LICENSE_FONT'), path.join(target, `LICENSE-${family.toLowerCase()}.txt`));

  for (const face of faces) {
    const whole = readFileSync(path.join(source, weights[face], `${family}_${weights[face]}.ttf`));
    const subset = await subsetFont(whole, letters + signs, {
      targetFormat: 'sfnt',
      noHinting: true,
      // No ligatures or contextual forms: addresses and codes must read letter by letter.
      keepFeatures: ['kern', 'ccmp', 'mark', 'tnum'],
    });
    writeFileSync(path.join(target, `${family}-${face}.ttf`), subset);
  }
}

void Promise.all(Object.entries(families).map(([family, faces]) => writeFamily(family, faces)));
