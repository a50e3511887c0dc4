import type { Answer } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { deviceStorage } from '@/core/deviceStorage';
import { showSignIn, showTabs } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { Toast } from '@/core/toast';
import { createStore } from '@/createStore';
import { biometricAuth } from '@/platform/biometrics';
import { setPushToken } from '@/store/remotePushController/pushActions';
import { changeUserId } from '@/store/settings/actions/preferences';

import { setDeeplinkCallback } from './deepLinkActions';
import { hasStoredPin } from './hasStoredPin';
import { loginWithPinCode, setPinCode, testAccess, updatePinCode, validatePinCode } from './pinCodeActions';
import { storedPin } from './storedPin';

jest.mock('@/core/navigationService');

const post = jest.spyOn(apiClient, 'post');
const showToast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
const writeSecret = jest.spyOn(secureStorage, 'setSecureStorage');
const [onSuccess, onLock] = [jest.fn(), jest.fn()];

const accepted = (params?: unknown): Answer => ({ kind: 'success', params, data: undefined });
const declined = (code: number, params?: unknown): Answer => ({ kind: 'refusal', code, params });
const refused = (code: number, params?: unknown): Answer => ({ kind: 'failure', status: 400, code, params });
const noReply: Answer = { kind: 'failure' };
const noAnswer = 'No answer from the service. Try again';
const wentWrong = 'Something went wrong';

const pinEntry = async () => (await secureStorage.readSecret('pinCode')).value;
const toasts = () => showToast.mock.calls.map(([toast]) => toast.message);
const paths = () => post.mock.calls.map(([path]) => path.split('/').at(-1));

let store: ReturnType<typeof createStore>;

beforeEach(async () => {
  store = createStore();
  store.dispatch(changeUserId(7));
  await deviceStorage.setItem('email', 'Anna@Example.com');
  await secureStorage.setSecureStorage('pinCode', '111111');
  await tokens.store({ accessToken: 'old', refreshToken: 'old refresh' });
  jest.clearAllMocks();
  post.mockResolvedValue(accepted());
});

/** What the screen gets to know of a step that has ended. */
async function outcome() {
  const { loading, attemptsCountText: text, isSecurityCode, isBan } = store.getState().pincode;
  const locks = onLock.mock.calls.flat();
  return { loading, text, isSecurityCode, isBan, locks, toasts: toasts(), pin: await pinEntry() };
}
const silent = { loading: false, text: '', isSecurityCode: false, isBan: false, locks: [], toasts: [], pin: '111111' };

describe('loginWithPinCode', () => {
  const admission = { accessToken: 'new', refreshToken: 'new refresh', deviceLanguage: 'en', isUserHasCodeWord: true };
  const signIn = (answer: Answer) => {
    post.mockResolvedValueOnce(answer);
    return store.dispatch(loginWithPinCode({ pinCode: '012345' }, onLock));
  };

  test('has stored the tokens and the accepted PIN when the tabs open', async () => {
    let finishedAtTabs: unknown[] = [];
    const finished: string[] = [];
    const note = async (key: string, value: string) => void finished.push(`${key} ${await Promise.resolve(value)}`);
    writeSecret.mockImplementationOnce(note).mockImplementationOnce(note).mockImplementationOnce(note);
    jest.mocked(showTabs).mockImplementationOnce(() => void (finishedAtTabs = [...finished]));
    await signIn(accepted(admission));

    expect(finishedAtTabs).toEqual(['token new', 'refreshToken new refresh', 'pinCode 012345']);
    expect(post.mock.calls[0]?.[1]).toMatchObject({ pinCode: '012345', email: 'anna@example.com', lang: 'en' });
    expect(store.getState()).toMatchObject({
      settings: { isAuthorized: true },
      persisted: { email: 'anna@example.com' },
      app: { hasCodeWord: true },
      pincode: { loading: false },
    });
  });

  test('runs, signed in, the link that came while the request was on its way', async () => {
    const signedIn: boolean[] = [];
    const running = signIn(accepted(admission));
    store.dispatch(setDeeplinkCallback(() => signedIn.push(store.getState().settings.isAuthorized)));
    await running;
    await signIn(accepted(admission));
    expect(signedIn).toEqual([true]);
  });

  test.each([
    [{ isUserHasPushToken: 'phone' }, []],
    [{ isUserHasPushToken: 'other phone' }, ['set-push']],
    [{ isUserHasPushToken: 'phone', deviceLanguage: 'ru' }, ['set-language']],
  ])('tells the service only what it has wrong: %j', async (held, sent) => {
    store.dispatch(setPushToken('phone'));
    await signIn(accepted({ ...admission, ...held }));
    expect(paths()).toEqual(['login-with-pin', ...sent]);
  });

  test.each<[string, Answer, object]>([
    ['one token only', accepted({ accessToken: 'new' }), { text: 'Токены не найдены' }],
    ['a declined lock', declined(33, 600), { locks: [600] }],
    ['a declined text', declined(1, 'No'), { text: 'No' }],
    ['a declined code 13', declined(13), { toasts: [wentWrong] }],
    ['no reply', noReply, { toasts: [noAnswer] }],
    ['a ban', refused(3, 'Banned'), { text: 'Banned', isBan: true }],
    ['code 8 with a text', refused(8, 'No PIN'), { toasts: ['No PIN'] }],
    ['code 8 with a record', refused(8, { pinCode: ['No'] }), { toasts: ['No'] }],
    ['a wrong security code', refused(12, 4), { text: 4, isSecurityCode: true }],
    ['an unfamiliar device', refused(13, 'Mailed'), { isSecurityCode: true, pin: '012345' }],
    ['a lock', refused(33, '90'), { locks: ['90'] }],
    ['another code', refused(7, 'Not now'), { toasts: ['Not now'] }],
    ['a missing security code', refused(400, { securityCode: ['Required'] }), { isSecurityCode: true }],
    ['a wrong PIN', refused(400, 'Attempts left: 4'), { text: 'Attempts left: 4' }],
    ['a field error', refused(400, { pinCode: ['Six digits'] }), { text: 'Six digits' }],
    ['seconds under code 400', refused(400, '120'), { locks: ['120'] }],
    ['an empty text under code 400', refused(400, ''), { toasts: [wentWrong] }],
  ])('stays signed out after %s', async (_, answer, expected) => {
    await signIn(answer);
    expect(await outcome()).toEqual({ ...silent, ...expected });
    expect(showTabs).not.toHaveBeenCalled();
    expect([store.getState().settings.isAuthorized, await tokens.accessToken()]).toEqual([false, 'old']);
  });

  test('takes an id that the device lacks from the answer', async () => {
    store.dispatch(changeUserId(null));
    await signIn(accepted({ ...admission, userId: '101' }));
    expect(store.getState().settings).toMatchObject({ isAuthorized: true, userId: 101 });
    expect(await deviceStorage.getItem('userId')).toBe('101');
  });

  test('asks for the password when nobody knows the id', async () => {
    store.dispatch(changeUserId(null));
    await signIn(accepted(admission));
    expect(await outcome()).toEqual({ ...silent, pin: undefined });
    expect([store.getState().settings.isAuthorized, await tokens.accessToken()]).toEqual([false, undefined]);
    expect(showSignIn).toHaveBeenCalledTimes(1);
  });

  test('fails when the device does not take the tokens', async () => {
    writeSecret.mockRejectedValueOnce(new Error('full'));
    await signIn(accepted(admission));
    expect(await outcome()).toEqual({ ...silent, toasts: ['Something went wrong'] });
    expect(showTabs).not.toHaveBeenCalled();
  });

  test('drops a PIN without an e-mail, but not one whose e-mail could not be read', async () => {
    const attempt = () => store.dispatch(loginWithPinCode({ pinCode: '012345' }, onLock));
    jest.spyOn(deviceStorage, 'readItem').mockRejectedValueOnce(new Error('busy'));
    await attempt();
    expect(await outcome()).toMatchObject({ loading: false, pin: '111111' });

    await deviceStorage.removeItem('email');
    await attempt();
    expect(await outcome()).toMatchObject({ loading: false, pin: undefined });
    expect(await tokens.accessToken()).toBeUndefined();
    expect(showSignIn).toHaveBeenCalledTimes(1);
    expect(post).not.toHaveBeenCalled();
  });
});

test.each<[string, Answer, object]>([
  ['an accepted PIN', accepted(), { pin: '012345' }],
  ['a declined lock', declined(33, 60), { locks: [60] }],
  ['a declined text', declined(1, 'No'), { text: 'No' }],
  ['no reply', noReply, { toasts: [noAnswer] }],
  ['a lock', refused(33, 60), { locks: [60] }],
  ['a ban', refused(3, 'Banned'), { text: 'Пользователь забанен' }],
  ['a wrong PIN', refused(400, 'Attempts left: 4'), { text: 'Attempts left: 4' }],
  ['seconds under code 400', refused(400, '120'), { locks: ['120'] }],
  ['another code', refused(7, 'Not now'), { toasts: ['Not now'] }],
])('validatePinCode after %s', async (_, answer, expected) => {
  post.mockResolvedValueOnce(answer);
  await store.dispatch(validatePinCode({ pinCode: '012345' }, onSuccess, onLock));
  expect(await outcome()).toEqual({ ...silent, ...expected });
  expect(onSuccess).toHaveBeenCalledTimes(answer.kind === 'success' ? 1 : 0);
});

describe.each([
  ['setPinCode', () => setPinCode({ pinCode: '012345', pinCodeConfirm: '012345' }, onSuccess), { toasts: [noAnswer] }],
  [
    'updatePinCode',
    () => updatePinCode({ oldPinCode: '111111', pinCode: '012345', pinCodeConfirm: '012345' }, onSuccess),
    // Neither PIN is left for biometrics to release, and the screen tells of it.
    { pin: 'set', toasts: [] },
  ],
])('%s', (_name, save, unanswered) => {
  test.each<[string, Answer, object]>([
    ['an accepted PIN', accepted(), { pin: '012345', toasts: [] }],
    ['a declined one', declined(1, 'Too simple'), { toasts: ['Too simple'] }],
    ['a refused one', refused(400, { pinCode: ['Six digits'] }), { toasts: ['Six digits'] }],
    [
      'a lock, whose seconds are no message',
      refused(33, '600'),
      { toasts: ['Too many failed attempts, please try again later'] },
    ],
    ['no reply', noReply, unanswered],
  ])('after %s', async (_, answer, expected) => {
    post.mockResolvedValueOnce(answer);
    await store.dispatch(save());
    expect(await outcome()).toMatchObject({ loading: false, pin: '111111', ...expected });
    expect(onSuccess).toHaveBeenCalledTimes(answer.kind === 'success' ? 1 : 0);
  });
});

test('biometrics release no PIN that may have been changed, until one is accepted again', async () => {
  post.mockResolvedValueOnce(noReply);
  await store.dispatch(updatePinCode({ oldPinCode: '1', pinCode: '2', pinCodeConfirm: '2' }, onSuccess));
  expect(await storedPin.digits()).toBeUndefined();
  expect(await hasStoredPin()).toBe(true);
  await store.dispatch(validatePinCode({ pinCode: '012345' }, onSuccess, onLock));
  expect(await storedPin.digits()).toBe('012345');
});

test('where no biometrics can release the PIN, only a mark of it is kept', async () => {
  const canExist = jest.replaceProperty(biometricAuth, 'canExist', false);
  await store.dispatch(validatePinCode({ pinCode: '012345' }, onSuccess, onLock));
  canExist.restore();
  expect(await pinEntry()).not.toMatch(/\d/);
  expect(await hasStoredPin()).toBe(true);
});

test('a first PIN that the device does not take signs nobody in', async () => {
  writeSecret.mockRejectedValueOnce(new Error('full'));
  await store.dispatch(setPinCode({ pinCode: '012345', pinCodeConfirm: '012345' }, onSuccess));
  expect(store.getState()).toMatchObject({ settings: { isAuthorized: false }, pincode: { loading: false } });
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a first PIN whose sign-in has ended meanwhile signs nobody in', async () => {
  post.mockResolvedValueOnce({ kind: 'cancelled' });
  await store.dispatch(setPinCode({ pinCode: '012345', pinCodeConfirm: '012345' }, onSuccess));
  expect(await outcome()).toEqual(silent);
  expect(store.getState().settings.isAuthorized).toBe(false);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(paths()).toEqual(['set-pin']);
});

test.each<[Answer, number, unknown[]]>([
  [accepted(), 1, []],
  [declined(12), 1, []],
  [refused(12), 0, []],
  [noReply, 0, []],
  [declined(33, 75), 0, [75]],
  [refused(33, '75'), 0, ['75']],
])('testAccess after %j', async (answer, openings, locks) => {
  post.mockResolvedValueOnce(answer);
  await store.dispatch(testAccess(onSuccess, onLock));
  expect(post).toHaveBeenCalledWith('/v2/mobile/user/check-lock-status', { email: 'Anna@Example.com' });
  expect(onSuccess).toHaveBeenCalledTimes(openings);
  expect(onLock.mock.calls.flat()).toEqual(locks);
});
