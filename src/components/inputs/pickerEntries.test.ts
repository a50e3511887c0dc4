import { cleanSearch, filterEntries } from './pickerEntries';

test('a search loses digits and every punctuation mark, and keeps blanks and letters of any script', () => {
  expect(cleanSearch(' a09`~!@#$%^&*()_|+-=?;:\'",.<>{}[]\\/я中')).toBe(' aя中');
});

test.each([
  ['', ['Gabon', 'Saudi Arabia', 'Россия']],
  ['AB', ['Gabon', 'Saudi Arabia']],
  [' a', ['Saudi Arabia']],
  ['рос', ['Россия']],
])('the search "%s" lists %j', (search, labels) => {
  const list = ['Gabon', 'Saudi Arabia', 'Россия'].map((label) => ({ label }));
  expect(filterEntries(list, search).map(({ label }) => label)).toEqual(labels);
});
