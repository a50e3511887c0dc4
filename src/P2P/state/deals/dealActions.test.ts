import type { Answer } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { RootToast, Toast } from '@/core/toast';
import { createStore } from '@/createStore';

import { confirmDeal } from './dealActions';

const post = jest.spyOn(apiClient, 'post');
const warn = jest.spyOn(RootToast, 'show').mockImplementation(() => {});
const tell = jest.spyOn(Toast, 'show').mockImplementation(() => {});

beforeEach(() => jest.clearAllMocks());

describe('confirmDeal', () => {
  const release = { dealId: 57, method: 'email', pinCode: '012345' } as const;

  test('sends the PIN as the code of a request that moves money, and is busy meanwhile', async () => {
    const store = createStore();
    post.mockResolvedValueOnce({ kind: 'success', params: true, data: undefined });
    const running = store.dispatch(confirmDeal(release));
    expect(store.getState().deals.isLoadingConfirmPin).toBe(true);
    await running;
    expect(post).toHaveBeenCalledWith(
      '/v2/mobile/order/change',
      { orderId: 57, status: 4, method: 'email', code: '012345', imCheck: 1, mobileResponse: 1, lang: 'en' },
      { movesMoney: true },
    );
  });

  const nothing = { done: 0, locks: [], pinText: '', warnings: 0, told: [] };

  test.each<[string, Answer, object]>([
    ['a success', { kind: 'success', params: true, data: undefined }, { done: 1 }],
    [
      'a wrong PIN',
      { kind: 'failure', status: 400, code: 400, params: 'Attempts left: 4' },
      { pinText: 'Attempts left: 4' },
    ],
    ['a field error', { kind: 'failure', status: 400, params: { method: ['Choose one'] } }, { pinText: 'Choose one' }],
    ['a lock-out', { kind: 'failure', status: 400, code: 33, params: 300 }, { pinText: 300, locks: [300] }],
    ['no answer', { kind: 'failure' }, { done: 1, warnings: 1 }],
    ['a broken gateway', { kind: 'failure', status: 502 }, { done: 1, warnings: 1 }],
    ['a refusal without a word', { kind: 'refusal' }, { told: ['Something went wrong'] }],
    ['maintenance', { kind: 'failure', status: 503, code: 666 }, {}],
  ])('after %s', async (_, answer, expected) => {
    const store = createStore();
    const [onDone, onLocked] = [jest.fn(), jest.fn()];
    post.mockResolvedValueOnce(answer);
    await store.dispatch(confirmDeal(release, onDone, onLocked));
    expect(store.getState().deals.isLoadingConfirmPin).toBe(false);
    expect({
      done: onDone.mock.calls.length,
      locks: onLocked.mock.calls.flat(),
      pinText: store.getState().pincode.attemptsCountText,
      warnings: warn.mock.calls.length,
      told: tell.mock.calls.map(([{ message }]) => message),
    }).toEqual({ ...nothing, ...expected });
  });
});
