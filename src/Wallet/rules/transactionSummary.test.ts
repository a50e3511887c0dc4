/*
 * Checks the tone, the signed amount and the confirmed state shown for a row of the history and
 * for the detail of a transaction. A row is judged by its type and status text, a detail by its
 * status, which for EVER and ZOR is partly worked out from other fields. The cases override fields
 * of the shared `row` and `info`, so a table names only what matters to it.
 */
import type { TransactionInfo, TransactionItem } from '../state/transactions/transactionRecords';
import { shownHash, summarizeInfo, summarizeRow } from './transactionSummary';

const row: TransactionItem = { id: 1, type: 1, amount: '10', fee: '1', date: '', statusText: 'Done' };
/**
 * The total and the amount differ, so that a test can tell which of them was shown.
 */
const info: TransactionInfo = { type: 2, total: '10', amount: '9', statusText: 'Done' };

describe('a row', () => {
  // A number such as `5e-8` has to be written out without its exponent. Type 7 has no direction of
  // its own: its tone is neutral, but it gets a plus, since only type 2 takes a minus.
  test.each<[string, Partial<TransactionItem>, string, string]>([
    ['BTC', { amount: 5e-8 }, '+ 0.00000005 BTC', 'incoming'],
    ['PZM', { type: 5, amount: '1234.569' }, '+ 1,234.56 PZM', 'incoming'],
    ['BTC', { type: 2 }, '- 10 BTC', 'outgoing'],
    ['BTC', { type: 2, statusText: 'Отменен' }, '- 10 BTC', 'neutral'],
    ['BTC', { type: 7 }, '+ 10 BTC', 'neutral'],
    ['ZOR', {}, '+ 10 ZOR', 'incoming'],
  ])('of %s with %j reads "%s"', (ticker, fields, amount, tone) => {
    expect(summarizeRow(ticker, { ...row, ...fields }, false)).toMatchObject({ amount, tone });
  });

  test('of a structure shows what arrived after the fee, and all that left', () => {
    // The subtraction has to be decimal: with plain numbers 0.3 - 0.1 gives 0.19999999999999998.
    expect(summarizeRow('ZOR', { ...row, amount: '0.3', fee: '0.1' }, true).amount).toBe('+ 0.2 ZOR');
    expect(summarizeRow('ZOR', { ...row, type: 2 }, true).amount).toBe('- 10 ZOR');
  });
});

describe('a detail', () => {
  // For EVER, `confirmed` outweighs even a cancelled status, and status 1 alone confirms nothing.
  // For ZOR, a numeric status is taken as it is and `confirmed` is ignored; with an empty text and
  // no confirmation, an outgoing transaction counts as cancelled and an incoming one as pending.
  test.each<[string, Partial<TransactionInfo>, string, boolean]>([
    ['BTC', { status: 1 }, 'outgoing', true],
    ['BTC', { status: 2, confirmed: true }, 'outgoing', false],
    ['BTC', { status: 4 }, 'neutral', false],
    ['BTC', { type: 1, status: 2 }, 'incoming', true],
    ['EVER', { status: 4, confirmed: true }, 'outgoing', true],
    ['EVER', { status: 4 }, 'neutral', false],
    ['EVER', { status: 1 }, 'outgoing', false],
    ['ZOR', { status: 4, confirmed: true }, 'neutral', false],
    ['ZOR', { status: '', confirmed: true }, 'outgoing', true],
    ['ZOR', { status: 'sent' }, 'outgoing', false],
    ['ZOR', { status: '' }, 'neutral', false],
    ['ZOR', { type: 1, status: '' }, 'incoming', false],
  ])('of %s with %j is %s, confirmed: %s', (ticker, fields, tone, isConfirmed) => {
    expect(summarizeInfo(ticker, { ...info, ...fields }, false)).toMatchObject({ tone, isConfirmed });
  });

  test('shows the total, but for a structure what arrived', () => {
    expect(summarizeInfo('ZOR', info, false).amount).toBe('- 10 ZOR');
    expect(summarizeInfo('ZOR', { ...info, type: 1 }, true).amount).toBe('+ 9 ZOR');
  });
});

// A hash of more than 66 characters is withheld whole, not shortened.
test.each([
  ['a'.repeat(66), true],
  ['-', true],
  ['a'.repeat(67), false],
  ['', false],
])('the hash "%s" is shown: %s', (tx, isShown) => {
  expect(shownHash(tx)).toBe(isShown ? tx : undefined);
});
