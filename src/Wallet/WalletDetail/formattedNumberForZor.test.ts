import { formattedNumberForZor } from './formattedNumberForZor';

test.each([
  ['1234.56789', '1,234.56', '789'],
  ['1234567', '1,234,567', ''],
  ['0.5', '0.5', ''],
  ['0.000000059', '0.00', '000005'],
  [undefined, '0', ''],
])('%s is drawn as %s and "%s"', (amount, large, small) => {
  expect(formattedNumberForZor(amount)).toEqual({ large, small });
});
