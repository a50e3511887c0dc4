import { divide, isGreater } from '@/core/decimal';

import type { CheckedFees } from '../state/addresses/addressRecords';
import {
  calculateFinalSum,
  calculateNetworkCommission,
  calculateWithdrawAll,
  coversFees,
  percentNoteOf,
  noFees,
} from './withdrawalFees';

const fees = (onchain: string, site = '0'): CheckedFees => ({
  isVordaAddress: false,
  offchainCommission: '7',
  onchainCommission: onchain,
  profit: site,
});
const inside = (offchain: string): CheckedFees => ({
  ...fees('7'),
  isVordaAddress: true,
  offchainCommission: offchain,
});

test.each([
  ['PZM', '2', fees('7'), '0.05', '2.05'],
  ['PZM', '10', fees('7'), '0.05', '10.05'],
  ['PZM', '100.01', fees('7'), '0.5', '100.51'],
  ['PZM', '1999.99', fees('7'), '9.99', '2009.98'],
  ['PZM', '2000', fees('7'), '10', '2010'],
  ['PZM', '5000', fees('7', '1'), '10', '5011'],
  ['PZM', '5000', inside('0.01'), '0.01', '5000.01'],
  ['PZM', '', fees('7'), '0', '0'],
  ['BTC', '0.1', fees('0.0002', '0.0001'), '0.0002', '0.1003'],
  ['BTC', '0.00000001', inside('0'), '0', '0.00000001'],
  ['BTC', '123456789012.12345678', fees('0.00000001'), '0.00000001', '123456789012.12345679'],
  ['BTC', '0', fees('0.0002'), '0.0002', '0'],
  ['USDT', '10', fees('0.299'), '0.299', '10.29'],
  ['SHIB', '1000', fees('10.9'), '10.9', '1010'],
])('%s %j costs its fee and total (%#)', (ticker, sum, charged, fee, total) => {
  expect(calculateNetworkCommission(ticker, sum, charged)).toBe(fee);
  expect(calculateFinalSum(ticker, sum, charged)).toBe(total);
});

test.each([
  ['PZM', '9.99', ''],
  ['PZM', '10', ' (0.5%)'],
  ['PZM', '2000', ' (0.5%)'],
  ['PZM', '2000.01', ''],
  ['BTC', '500', ''],
])('the fee of %s %s is followed by %j', (ticker, sum, expected) => {
  expect(percentNoteOf(ticker, sum)).toBe(expected);
});

describe('withdrawing all', () => {
  test.each([
    ['PZM', '1.2', noFees, '1.15'],
    ['PZM', '10.05', noFees, '10'],
    ['PZM', '11.05', noFees, '10.99'],
    ['PZM', '1005', noFees, '1000'],
    ['PZM', '1006', fees('7', '1'), '1000'],
    ['PZM', '2010', noFees, '2000'],
    ['PZM', '5000', noFees, '4990'],
    ['PZM', '100', inside('0.01'), '99.99'],
    ['BTC', '0.3', fees('0.0002', '0.0001'), '0.2997'],
    ['BTC', '0.3', inside('0.00001'), '0.29999'],
    ['BTC', '0.00005', fees('0.0002'), '0'],
    ['SHIB', '1000', fees('10.9'), '989'],
    ['USDT', '100', fees('0.295', '0.105'), '99.6'],
    ['ZOR', '1234.56789', fees('0.1'), '1234.46789'],
  ])('of %s %s leaves room for the fees (%#)', (ticker, balance, charged, expected) => {
    expect(calculateWithdrawAll(ticker, balance, charged)).toBe(expected);
  });

  test('takes the whole balance of a structure address', () => {
    expect(calculateWithdrawAll('ZOR', '12.5', fees('0.1'), true)).toBe('12.5');
  });

  test('never comes to more PZM than there are', () => {
    const balances = Array.from({ length: 3000 }, (_, step) => divide(6 + step * 71, 100));
    const totalOf = (balance: string) => calculateFinalSum('PZM', calculateWithdrawAll('PZM', balance, noFees), noFees);
    expect(balances.filter((balance) => isGreater(totalOf(balance), balance))).toEqual([]);
  });

  test.each([
    ['BTC', '0.0003', fees('0.0002', '0.0001'), false],
    ['BTC', '0.00030001', fees('0.0002', '0.0001'), true],
    ['PZM', '0.05', noFees, false],
    ['PZM', '0.06', noFees, true],
  ])('is offered for %s %s only above the fees (%#)', (ticker, balance, charged, expected) => {
    expect(coversFees(ticker, balance, '1', charged)).toBe(expected);
  });
});
