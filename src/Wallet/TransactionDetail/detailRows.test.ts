import { translate } from '@/core/localeService';

import type { TransactionInfo } from '../state/transactions/transactionRecords';
import { detailRows } from './detailRows';

const transactionItem = { id: 1, type: 2, amount: '10', date: '2024-03-09 18:05:07', confirmed: true, statusText: '' };
const withdrawal: TransactionInfo = {
  type: 2,
  tx: 'hash',
  recipient: 'to',
  sender: 'from',
  total: '1200.5',
  amount: '1200',
  comm_output: 7e-8,
  comm_input: '0.25',
  fee: '0.5',
  confirmations: 1500,
  comment: 'Rent',
  statusText: '',
};

const card = (currency: string, info: TransactionInfo | undefined, isIncomingStructureTx = false) =>
  detailRows(translate, { currency, transactionItem, isIncomingStructureTx }, info).map(
    ({ title, value }) => `${title}: ${value}`,
  );

test('a withdrawal shows all its rows in order', () => {
  expect(card('ETH', withdrawal)).toEqual([
    'Transaction id: hash',
    'To address: to',
    'From address: from',
    'Network fee: 0.00000007',
    'Site fee: 0.25',
    'Sent: 1,200',
    'Confirmations: 1,500',
    'Comment: Rent',
    'Date: 09-03-2024 18:05:07',
  ]);
});

test.each<[string, Partial<TransactionInfo>, string[]]>([
  ['BTC', {}, ['Network fee: 0.00000007']],
  ['PZM', { in: true, comm_output: '0.01' }, ['Off-chain transfer commission: 0.01']],
  ['ETH', { type: 1 }, []],
  ['ZOR', {}, ['Structure fee: 0.5']],
  ['ZOR', { type: 1 }, ['Structure fee: 0.5']],
])('the fees of %s with %j', (currency, fields, fees) => {
  expect(card(currency, { ...withdrawal, ...fields }).filter((row) => /fee|commission/.test(row))).toEqual(fees);
});

test('what a structure received was sent together with its fee', () => {
  expect(card('ZOR', { ...withdrawal, type: 1 }, true)).toContain('Sent: 1,200.5');
});

test('the text "null" is no value, and an overlong hash no hash', () => {
  const rows = card('ETH', { ...withdrawal, confirmations: 'null', comment: 'null', tx: 'a'.repeat(67) });
  expect(rows).toEqual(expect.arrayContaining(['Confirmations: -', 'Comment: -']));
  expect(rows[0]).toBe('To address: to');
});

test('a withdrawal that was confirmed since its row was read has its tick', () => {
  const opened = {
    currency: 'ZAZ',
    transactionItem: { ...transactionItem, confirmed: false },
    isIncomingStructureTx: false,
  };
  const valueOf = (confirmed: boolean) =>
    detailRows(translate, opened, { ...withdrawal, confirmed }).find(({ title }) => title === 'Confirmations')?.value;
  expect([valueOf(false), valueOf(true)]).toEqual(['-', true]);
});

test.each([
  ['BTC', ['Sent: 10', 'Confirmations: -', 'Comment: -']],
  ['EVER', ['Sent: 10', 'Confirmations: true', 'Comment: -']],
  ['BIP', ['Sent: 10', 'Confirmations: true']],
  ['ZOR', ['Structure fee: -', 'Sent: 10', 'Confirmations: true']],
])('a %s detail that could not be loaded has the amount of its row, and makes up no other', (currency, rows) => {
  expect(card(currency, undefined)).toEqual([...rows, 'Date: 09-03-2024 18:05:07']);
});
