/*
 * Checks how typing one amount changes the other, and what is finally sent.
 */
import { leastAmounts, purchaseOf, typeAmount } from './zorAmounts';

/**
 * Starts out as too small, so the valid cases also prove that the flag is reset, while the refused
 * ones show the other amount kept.
 */
const held = { countBTC: '0.05', countZOR: '5', isTooSmall: true };

test.each([
  ['countBTC', '0.0007', '0.0007', '0.07', false],
  ['countBTC', '0.0001', '0.0001', '0.01', false],
  ['countBTC', '1.', '1.', '100', false],
  ['countZOR', '1.1', '0.011', '1.1', false],
  ['countZOR', '0.01', '0.0001', '0.01', false],
  ['countBTC', '0.00009', '0.00009', '5', true],
  ['countBTC', '', '', '5', true],
  ['countZOR', '0.009', '0.05', '0.009', true],
] as const)('%s typed as "%s"', (field, text, countBTC, countZOR, isTooSmall) => {
  expect(typeAmount(held, field, text)).toEqual({ countBTC, countZOR, isTooSmall });
});

test('a point at the end is not sent', () => {
  expect(purchaseOf(typeAmount(leastAmounts, 'countBTC', '1.'))).toEqual({ countBTC: '1', countZOR: '100' });
});
