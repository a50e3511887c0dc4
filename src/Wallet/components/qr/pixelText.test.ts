import { pixelText } from './pixelText';

function draw(lines: string[], width: number): string[] {
  const { height, isBlack } = pixelText(lines, width);
  return Array.from({ length: height }, (_row, y) =>
    Array.from({ length: width }, (_pixel, x) => (isBlack(x, y) ? '#' : ' ')).join(''),
  );
}

test('lines stand centred, one under the other', () => {
  expect(draw(['ME', '7'], 25).slice(5, 12)).toEqual([
    '       #   # #           ',
    '       #   # #####       ',
    ...Array(3).fill(' '.repeat(25)),
    '          #####          ',
    '              #          ',
  ]);
});

test('every digit has a shape of its own, and the longest MEMO fits under the smallest code', () => {
  const shapes = Array.from('0123456789O ', (digit) => draw([digit], 18).join());
  expect(new Set(shapes).size).toBe(12);
  expect(draw(['7'.repeat(15)], 232)[0]?.match(/#+/g)).toHaveLength(15);
});
