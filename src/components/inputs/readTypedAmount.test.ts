import { isDoubtfulPaste, readTypedAmount } from './readTypedAmount';

test.each([
  ['', ''],
  ['007', '007'],
  ['1,', '1.'],
  ['0,00000005', '0.00000005'],
  ['123456789012.123456789', '123456789012.123456789'],
])('takes "%s" as "%s"', (typed, text) => {
  expect(readTypedAmount(typed)).toBe(text);
});

test.each(['-5', '+5', '1e3', '1.2.3', '1,234.5', '1,2,3', '.5', ',', '1 000', '1\n', '0x10', 'Infinity', 'NaN', '١٢'])(
  'refuses %j',
  (typed) => {
    expect(readTypedAmount(typed)).toBeUndefined();
  },
);

test.each([
  { typed: '1,250', before: '', isDoubtful: true },
  { typed: '95,000', before: '1000', isDoubtful: true },
  { typed: '1,250', before: '1,25', isDoubtful: false },
  { typed: '1,250', before: '1250', isDoubtful: false },
  { typed: '0,125', before: '', isDoubtful: false },
  { typed: '1,25', before: '', isDoubtful: false },
])('finds "$typed" in place of "$before" doubtful: $isDoubtful', ({ typed, before, isDoubtful }) => {
  expect(isDoubtfulPaste(typed, [before])).toBe(isDoubtful);
});
