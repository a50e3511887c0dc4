import { checkCodeWords } from './checkCodeWords';

const quiet = { wordValid: true, repeatValid: true, showsMismatch: false, canCreate: false };

describe('checkCodeWords', () => {
  it.each([
    ['four letters', 'rain', 'rain'],
    ['twenty letters', 'a'.repeat(20), 'a'.repeat(20)],
    ['blanks at the ends', '  river ', 'river\n'],
    ['another case', 'River', 'rIVER'],
    ['Cyrillic letters', 'Ёлочка', 'ёлочка'],
    ['Chinese characters', '高山流水', '高山流水'],
  ])('accepts %s', (_, word, repeat) => {
    expect(checkCodeWords(word, repeat)).toEqual({ ...quiet, canCreate: true });
  });

  it.each(['sea', 'a'.repeat(21), 'red river', 'river1', 'red-river', 'river🌊'])('refuses "%s"', (word) => {
    expect(checkCodeWords(word, word)).toEqual({ ...quiet, wordValid: false, repeatValid: false });
  });

  it.each([
    ['nothing while both are empty', ' ', '', {}],
    ['nothing while the repetition is empty', 'river', '', {}],
    ['only the form of a malformed repetition', 'river', 'riv', { repeatValid: false }],
    ['two different words', 'river', 'rivet', { showsMismatch: true }],
  ])('complains of %s', (_, word, repeat, complaint) => {
    expect(checkCodeWords(word, repeat)).toEqual({ ...quiet, ...complaint });
  });
});
