import { codeWordKey } from '@/core/config';
import { restart } from '@/core/navigationService';
import { encryptAESValue } from '@/core/secrets/encryptAESValue';
import { RootToast, Toast } from '@/core/toast';
import { createStore } from '@/createStore';
import { cleanP2P } from '@/P2P/state';

import { failure, heldReply, refusal, requestsTo, serve, success, untilRequested } from '../fakeService';
import {
  checkCodeWord,
  checkTechnicalWork,
  createCodeWord,
  generateTwoFa,
  getCurrency,
  needUpdate,
} from './appActions';

jest.mock('@/core/api/http', () => ({ http: jest.fn() }));
jest.mock('@/core/secrets/encryptAESValue');
jest.mock('@/core/navigationService');
jest.mock('@/platform/device', () => ({ device: { appVersion: '1.2.3' }, uniqueDeviceId: async () => 'device' }));

const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
const rootToast = jest.spyOn(RootToast, 'show').mockImplementation(() => {});
const [onDone, onFailed] = [jest.fn(), jest.fn()];
let store = createStore();

beforeEach(() => {
  store = createStore();
  jest.clearAllMocks();
  let salt = 0;
  jest.mocked(encryptAESValue).mockImplementation(async (text, key) => [text, key, ++salt].join('/'));
});

test('each failed maintenance check is a fresh change of the flag', async () => {
  const seen: boolean[] = [];
  store.subscribe(() => seen.push(store.getState().app.isTechWork));
  serve({});
  await store.dispatch(checkTechnicalWork());
  await store.dispatch(checkTechnicalWork());
  expect(seen).toEqual([false, true, false, true]);
});

test.each([
  [success({ params: { version: '1.2.4' } }), 1],
  [refusal({ params: { version: '1.10.0' } }), 1],
  [success({ params: { version: '1.2.3' } }), 0],
  [success(), 0],
])('version 1.2.3 against %j offers %i updates', async (reply, offers) => {
  serve({ 'mobile-version': reply });
  await store.dispatch(needUpdate(onDone));
  expect(onDone).toHaveBeenCalledTimes(offers);
});

test('the late currencies of the coin before do not replace those of the chosen one', async () => {
  const late = heldReply();
  serve({ 'active-currency': [late.reply, success({ params: { buy: [{ identify: 'EUR' }] } })] });
  const first = store.dispatch(getCurrency());
  await untilRequested('active-currency');
  await store.dispatch(getCurrency());
  late.release(success({ params: { buy: [{ identify: 'USD' }] } }));
  await first;
  expect(store.getState().app.currencies).toEqual({ buy: [{ identify: 'EUR' }], sale: [] });
});

test("a coin's currencies go with it, so that they do not stand for those of the next when these can not be read", async () => {
  serve({ 'active-currency': [success({ params: { buy: [{ identify: 'EUR' }] } }), 'lost'] });
  await store.dispatch(getCurrency());
  store.dispatch(cleanP2P());
  await store.dispatch(getCurrency());
  expect(store.getState().app.currencies).toEqual({});
});

test('a new code word goes out as one envelope of the trimmed word in lower case', async () => {
  serve({ 'set-code-word': success({ params: 'Saved' }) });
  await store.dispatch(createCodeWord(' RiVer ', onDone));
  const form = requestsTo('set-code-word')[0]?.form;
  expect([form?.getAll('codeWord'), form?.getAll('codeWordConfirmation')]).toEqual([
    ['river/river/1'],
    ['river/river/1'],
  ]);
  expect(store.getState().app).toMatchObject({ hasCodeWord: true, loadingCreateCodeWord: false });
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(toast).toHaveBeenCalledWith({ message: 'Saved', type: 'success' });
});

test.each([
  ['lost' as const, 1],
  [failure({}, 502), 1],
  [failure({ params: { codeWord: ['Too simple'] } }), 0],
  [refusal({ params: 'Try later' }), 0],
])('a new code word answered by %j asks for the PIN sign-in %i times', async (reply, restarts) => {
  serve({ 'set-code-word': reply });
  await store.dispatch(createCodeWord('river', onDone));
  expect(restart).toHaveBeenCalledTimes(restarts);
  expect(rootToast).toHaveBeenCalledTimes(restarts);
  expect(toast).toHaveBeenCalledTimes(restarts ? 0 : 1);
  expect(onDone).not.toHaveBeenCalled();
});

test('ciphers that fail to load end the wait', async () => {
  jest.mocked(encryptAESValue).mockRejectedValue(new Error('offline'));
  await store.dispatch(createCodeWord('river'));
  expect(store.getState().app).toMatchObject({ hasCodeWord: false, loadingCreateCodeWord: false });
  expect(restart).not.toHaveBeenCalled();
});

test.each([
  [success(), 1, []],
  [refusal({ params: 'No' }), 0, []],
  [failure({ params: { codeWord: ['Wrong'] } }), 0, [{ codeWord: ['Wrong'] }]],
])('the periodic check answered by %j', async (reply, done, complaints) => {
  serve({ 'periodic-code-word-check': reply });
  await store.dispatch(checkCodeWord('River', onDone, onFailed));
  expect(encryptAESValue).toHaveBeenLastCalledWith('river', codeWordKey);
  expect(onDone).toHaveBeenCalledTimes(done);
  expect(onFailed.mock.calls.flat()).toEqual(complaints);
  expect(store.getState().app.loadingCheckCodeWord).toBe(false);
});

test('a request for a code that gets no answer says so and ends the wait', async () => {
  serve({});
  await store.dispatch(generateTwoFa('email', onDone));
  expect(onDone).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith({ message: 'Something went wrong', type: 'error' });
  expect(store.getState().app.loadingGenerateTwoFa).toBe(false);
});
