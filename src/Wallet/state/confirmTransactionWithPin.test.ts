import type { Answer } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { reportUnknownOutcome } from '@/store/app/unknownOutcomes';

import { confirmTransactionWithPin } from './confirmTransactionWithPin';
import { reloadAfterUnknownOutcome } from './reloadAfterUnknownOutcome';
import type { TransactionData } from './withdrawalRecords';

jest.mock('@/store/app/unknownOutcomes', () => ({ reportUnknownOutcome: jest.fn(() => () => {}) }));
jest.mock('./reloadAfterUnknownOutcome', () => ({ reloadAfterUnknownOutcome: jest.fn(() => () => {}) }));

const post = jest.spyOn(apiClient, 'post');
const outcomes = { onSuccess: jest.fn(), onFail: jest.fn(), onLock: jest.fn() };

const withdrawal: TransactionData = {
  walletName: 'BTC',
  address: 'there',
  sum: '0.00000050',
  networkCommission: '2e-7',
  platformCommission: '0.0001',
  finalSum: '0.0001007',
  currency: 'USD',
  dollarCourse: '60000',
  publicMessage: '',
  publicKey: 'key',
  minOutput: '0',
  networkFeePriority: 'HIGH',
  kelmAddress: 'structure',
};

async function send(answer: Answer, changes?: Partial<TransactionData>, isTradeBalanceZOR?: boolean) {
  const store = createStore();
  post.mockResolvedValueOnce(answer);
  await store.dispatch(confirmTransactionWithPin({ ...withdrawal, ...changes }, '012345', outcomes, isTradeBalanceZOR));
  return store.getState().pincode;
}

beforeEach(() => jest.clearAllMocks());

const sent: Answer = { kind: 'success', params: { showModal: true }, data: undefined };
const onChain = { commission_profit: '0.0001', commission_onchain: '0.0000002' };

test.each<[Partial<TransactionData>, boolean, string, object]>([
  [{}, false, 'send', { ...onChain, on_chain_btc_commission_priority: 'HIGH' }],
  [{ isVordaAddress: true, publicMessage: 'Hi' }, false, 'send', { commission_offchain: '0.0000002', comment: 'Hi' }],
  [{ walletName: 'PZM' }, false, 'send', { ...onChain, commission_onchain: '0', public: 'key' }],
  [{ walletName: 'ZOR' }, true, 'send', onChain],
  [{ walletName: 'ZOR' }, false, 'send-kelm', { ...onChain, kelmAddress: 'structure' }],
  [{ walletName: 'zor' }, false, 'send', onChain],
])('the form of %j, trade balance %s', async (changes, isTradeBalanceZOR, path, fields) => {
  await send(sent, changes, isTradeBalanceZOR);
  const currency = changes.walletName ?? 'BTC';
  expect(post.mock.calls).toEqual([
    [
      `/v2/mobile/transactions/${path}`,
      { currency, amount: '0.0000005', address: 'there', code: '012345', lang: 'en', ...fields },
      { movesMoney: true },
    ],
  ]);
});

const refused = (params: unknown, data?: unknown): Answer => ({ kind: 'failure', status: 400, params, data });
const unknown = { failures: [undefined], warnings: [['transactions', 'BTC']], reloads: 1 };

test.each<[string, Answer, object]>([
  ['a success', sent, { successes: [true] }],
  ['a wrong PIN', refused({ code: ['Attempts left: 4'], amount: ['Low'] }), { pinText: 'Attempts left: 4' }],
  ['a lock', refused({ code: ['600'] }), { locks: ['600'] }],
  ['a lock as a number', refused({ code: [600] }), { locks: [600] }],
  ['a moratorium', refused({ message: 'No' }, 'USER_IS_ON_MORATORIUM'), { failures: ['User under moratorium'] }],
  ['a message', refused({ address: ['Bad'], message: 'Closed' }), { failures: ['Closed'] }],
  ['field errors', refused({ amount: ['Low'], address: ['Bad'], public: ['Key'] }), { failures: ['Key'] }],
  ['a changed fee', refused({ commission_offchain: ['<p>Fee <br />changed</p>'] }), { failures: ['Fee changed'] }],
  ['a fee that is no list', refused({ commission_onchain: 'No', commission_profit: ['Fee'] }), { failures: ['Fee'] }],
  ['a refusal with status 200', { kind: 'refusal', params: { amount: ['Low'] } }, { failures: ['Low'] }],
  ['a refusal without a text', refused(undefined), { failures: ['Something went wrong'] }],
  ['a plain text', refused('Closed today'), { failures: ['Closed today'] }],
  ['an error of another field', refused({ comment: ['Too long'] }), { failures: ['Too long'] }],
  ['a refused token', { kind: 'failure', status: 401 }, { failures: ['Something went wrong'] }],
  ['maintenance', { kind: 'failure', status: 503, code: 666 }, { failures: [undefined] }],
  ['no answer', { kind: 'failure' }, unknown],
  ['a server fault', { kind: 'failure', status: 500, params: { code: ['Oops'] } }, unknown],
])('after %s', async (_, answer, expected) => {
  const { loading, attemptsCountText } = await send(answer);
  expect({
    loading,
    pinText: attemptsCountText,
    successes: outcomes.onSuccess.mock.calls.flat(),
    failures: outcomes.onFail.mock.calls.flat(),
    locks: outcomes.onLock.mock.calls.flat(),
    warnings: jest.mocked(reportUnknownOutcome).mock.calls,
    reloads: jest.mocked(reloadAfterUnknownOutcome).mock.calls.length,
  }).toStrictEqual({
    loading: false,
    pinText: '',
    successes: [],
    failures: [],
    locks: [],
    warnings: [],
    reloads: 0,
    ...expected,
  });
});
