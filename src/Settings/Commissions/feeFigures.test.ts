/*
 * Checks the fee figures as the finished strings a user reads: sums, decimals, separators and the
 * entries that are left out.
 */
import type { CommissionParams } from '@/store/settings/records';

import { exchangeFigures, p2pFigures, transferFigures } from './feeFigures';

const terms = { minconf: 2, min_input: 1, min_output: 1 };

// Surplus decimals are cut, not rounded: 0.129 and 1000 make 1000.129, which reads 1,000.12. The
// pair 0.1 and 0.7 needs decimal addition, as floating point gives slightly less than 0.8.
test.each([
  ['BTC', '1', '0.5', '1.5'],
  ['BTC', 0.1, 0.7, '0.8'],
  ['BTC', 2e-8, 3e-8, '0.00000005'],
  ['USDT', '0.129', '1000', '1,000.12'],
  ['SHIB', '10000.9', '20000', '30,000'],
])('the withdrawal fee of %s from %s and %s reads %s', (ccy, own, network, fee) => {
  const input_output = [{ ...terms, ccy, output_commission_exchange: own, output_commission_node: network }];
  expect(transferFigures({ input_output })).toMatchObject([{ withdrawalFee: fee }]);
});

test('each pair has its decimals, and the hidden one is left out in any letter case', () => {
  const exchange = ['SHIBBNB', 'PzmBtc', 'ZORBTC', 'ETHBTC'].map((pair) => ({
    pair,
    commission: '0.256',
    minsum: '1.23456',
  }));
  expect(exchangeFigures({ exchange })).toEqual([
    { pair: 'SHIBBNB', percent: '0.25', minSum: '1' },
    { pair: 'ZORBTC', percent: '0.25', minSum: '1.23' },
    { pair: 'ETHBTC', percent: '0.25', minSum: '1.23456' },
  ]);
});

test('a missing list, a hole and an entry without a ticker show nothing', () => {
  // Typed as unknown because the list breaks its declared type on purpose. Of the four entries
  // only `ltc` remains, and the absent `exchange` list gives an empty result.
  const sent: unknown = { p2p: [null, { minsum: 1 }, { ccy: 'pzm', minsum: 1 }, { ccy: 'ltc', minsum: '0.025' }] };
  expect(p2pFigures(sent as CommissionParams)).toEqual([{ ticker: 'ltc', minSum: '0.025' }]);
  expect(exchangeFigures(sent as CommissionParams)).toEqual([]);
});
