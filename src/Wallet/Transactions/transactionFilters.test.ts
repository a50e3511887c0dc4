import { translate } from '@/core/localeService';

import type { TransactionPage } from '../state/transactions/transactionRecords';
import { chooseStatistic, filterEntries } from './transactionFilters';

const page: TransactionPage = {
  list: [],
  page: 2,
  lastPage: 1,
  count: 1500,
  countInput: 1200,
  countOutput: 300,
  countParammaning: 7,
  countCashBack: 1000,
  amountInput: '1234.567',
  amountOutput: '20',
  amountParammaning: '0.5',
};
const counted = ['All 1,500', 'Received 1,200', 'Sent 300'];
const change = 'Change from payment of network commission';

test.each([
  ['ETH', page, counted],
  ['PZM', page, [...counted, 'Paramining 7']],
  ['BTC', page, [...counted, `${change} 1,000`]],
  ['BTC', { ...page, countCashBack: 0 }, [...counted, `${change} `]],
  ['PZM', undefined, ['All —', 'Received —', 'Sent —', 'Paramining —']],
])('the filters of %s, case %#', (ticker, held, labels) => {
  expect(filterEntries(translate, ticker, held).map(({ label }) => label)).toEqual(labels);
});

test.each([
  [0, undefined],
  [1, { title: 'transactions.totalEntered', total: '1,234.56 PZM' }],
  [2, { title: 'transactions.totalWithdrawn', total: '20 PZM' }],
  [3, { title: 'transactions.totalParaminingRevenue', total: '0.5 PZM' }],
  [7, { title: 'transactions.totalEntered', total: '1,234.56 PZM' }],
] as const)('the total under filter %d', (filter, statistic) => {
  expect(chooseStatistic('PZM', filter, page)).toEqual(statistic);
});
