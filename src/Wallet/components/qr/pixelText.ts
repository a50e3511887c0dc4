// Phones have no canvas to write on. These are the signs that a picture needs: those of "MEMO", and digits.

/** Seven rows of five dots each, from the top. */
const GLYPHS: Record<string, string> = {
  0: '.###. #...# #..## #.#.# ##..# #...# .###.',
  1: '..#.. .##.. ..#.. ..#.. ..#.. ..#.. .###.',
  2: '.###. #...# ....# ...#. ..#.. .#... #####',
  3: '.###. #...# ....# ..##. ....# #...# .###.',
  4: '...#. ..##. .#.#. #..#. ##### ...#. ...#.',
  5: '##### #.... ####. ....# ....# #...# .###.',
  6: '.###. #.... #.... ####. #...# #...# .###.',
  7: '##### ....# ...#. ..#.. .#... .#... .#...',
  8: '.###. #...# #...# .###. #...# #...# .###.',
  9: '.###. #...# #...# .#### ....# ....# .###.',
  E: '##### #.... #.... ####. #.... #.... #####',
  M: '#...# ##.## #.#.# #.#.# #...# #...# #...#',
  O: '.###. #...# #...# #...# #...# #...# .###.',
};

/** In dots, each with the gap to the next sign and the next line. */
const CELL = { width: 6, height: 10 };
const LARGEST_DOT = 5;

/** Lines of text as a picture `width` pixels wide: centred, and small enough for the longest to fit. */
export function pixelText(lines: string[], width: number) {
  const longest = Math.max(0, ...lines.map((line) => line.length));
  const dot = Math.min(LARGEST_DOT, Math.floor(width / ((longest + 2) * CELL.width)));

  const isBlack = (x: number, y: number): boolean => {
    const row = Math.floor(y / dot);
    const line = lines[Math.floor(row / CELL.height)] ?? '';
    const left = (width - (line.length * CELL.width - 1) * dot) / 2;
    const column = Math.floor((x - left) / dot);
    const glyph = GLYPHS[line[Math.floor(column / CELL.width)] ?? ''];
    return glyph?.[(row % CELL.height) * CELL.width + (column % CELL.width)] === '#';
  };

  return { height: lines.length * CELL.height * dot, isBlack };
}
