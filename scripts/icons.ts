// Makes the icon font, its IcoMoon table and the short table of codes that the application reads.
import { writeFileSync } from 'node:fs';

import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

import { glyphs, type Glyph } from './artwork/glyphs';

const FAMILY = 'vorda-mobile';
const EM = 1024;
const DESCENT = 64;
/**
 * One unit of an outline becomes 4 units of the font.
 */
const SCALE = EM / 256;
const HEAD_OF_SET = ['local_fire_department', 'apk', 'light'];

function fontFile() {
  // The matrix turns y into 960 - 4y: the top of an outline, 0, lands on the ascent at 960, and
  // its bottom, 256, lands on the descent at -64.
  const drawn = glyphs.map(({ name, code, outline }) => {
    // A font's y axis points up, from the baseline.
    const path = svgpath(outline).matrix([SCALE, 0, 0, -SCALE, 0, EM - DESCENT]);
    return `<glyph glyph-name="${name}" unicode="&#${code};" d="${path.round(2).toString()}"/>`;
  });
  const face = `<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="-${DESCENT}"/>`;
  const svg = `<svg><font id="${FAMILY}" horiz-adv-x="${EM}">${face}${drawn.join('')}</font></svg>`;
  // Without a time stamp the same glyphs give the same bytes.
  return svg2ttf(svg, { ts: 0, description: 'Icons of VORDA.pro', url: 'https://vorda.pro' }).buffer;
}

/**
 * Unlike in the font, y is not turned over here, so the outline is scaled and nothing more. The
 * index comes from `inSetOrder`, not from `glyphs`, and `order` counts from 1 where the ids count
 * from 0.
 */
function selectionEntry({ name, code, outline }: Glyph, index: number) {
  const paths = [svgpath(outline).scale(SCALE).round(1).toString()];
  return {
    icon: { paths, attrs: [{}], isMulticolor: false, isMulticolor2: false, grid: 0, tags: [name] },
    attrs: [{}],
    properties: { order: index + 1, id: index, name, prevSize: 32, code },
    setIdx: 0,
    setId: 0,
    iconIdx: index,
  };
}

/**
 * The names at the head keep the order of their own list, and the other glyphs follow as they
 * stand in `glyphs`. A name without a glyph adds nothing.
 */
const inSetOrder = [
  ...HEAD_OF_SET.flatMap((name) => glyphs.filter((glyph) => glyph.name === name)),
  ...glyphs.filter(({ name }) => !HEAD_OF_SET.includes(name)),
];

/**
 * The baseline is a percentage of the em: 64 / 1024 gives 6.25.
 */
const iconSelection = {
  IcoMoonType: 'selection',
  icons: inSetOrder.map(selectionEntry),
  height: EM,
  metadata: { name: FAMILY },
  preferences: {
    showGlyphs: true,
    showQuickUse: true,
    showQuickUse2: true,
    showSVGs: true,
    showCodes: true,
    historySize: 50,
    gridSize: 16,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: FAMILY, majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: EM, baseline: (DESCENT / EM) * 100, whitespace: 50 },
      embed: false,
    },
    imagePref: {
      prefix: 'icon-',
      png: true,
      useClassSelector: true,
      color: 0,
      bgColor: 0xffffff,
      classSelector: '.icon',
    },
  },
};

/**
 * A name with a hyphen is no valid bare key, so it gets quotes. Codes are written in hexadecimal:
 * 59648 becomes 0xe900.
 */
const glyphCodes = `// Written by \`npm run icons\` from scripts/artwork/glyphs.ts.
export const glyphCodes = {
${glyphs.map(({ name, code }) => `  ${name.includes('-') ? `'${name}'` : name}: 0x${code.toString(16)},`).join('\n')}
};
`;

// These paths start at the working directory, so the script has to run from the project's root.
writeFileSync(`assets/fonts/${FAMILY}.ttf`, fontFile());
writeFileSync('assets/fonts/iconSelection.json', `${JSON.stringify(iconSelection)}\n`);
writeFileSync('src/components/icons/glyphCodes.ts', glyphCodes);
console.log(`${glyphs.length} glyphs written`);
