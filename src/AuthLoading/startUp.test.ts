/*
 * Tests the start-up with navigation mocked. The first test checks that stored tokens are dropped
 * only when the PIN is known to be missing, not when its store cannot be read. The second checks
 * that a hanging language catalog does not keep the first screen from opening.
 */
import * as SecureStore from 'expo-secure-store';

import { deviceStorage } from '@/core/deviceStorage';
import { translate } from '@/core/localeService';
import { showOnly } from '@/core/navigationService';
import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { createStore } from '@/createStore';
import { catalogsByLanguage } from '@/i18n/catalogsByLanguage';

import { startUp } from './startUp';

jest.mock('@/core/navigationService');

test.each([
  ['a PIN', () => secureStorage.setSecureStorage('pinCode', '123456'), ['access', 'refresh']],
  ['no PIN', () => {}, [undefined, undefined]],
  [
    'a store that it cannot read',
    () => void jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('locked')),
    ['access', 'refresh'],
  ],
])('the tokens after a start that finds %s', async (_, prepare, left) => {
  // Removes a PIN that an earlier case may have left.
  await secureStorage.removeSecureStorage('pinCode');
  await tokens.store({ accessToken: 'access', refreshToken: 'refresh' });
  // Has to come last: the read that is mocked to fail once must be the one made by the start-up.
  await prepare();
  await createStore().dispatch(startUp({ onLanguageReady: () => {}, signal: new AbortController().signal }));

  expect(await tokens.accessToken()).toBe(left[0]);
  expect((await secureStorage.readSecret('refreshToken')).value).toBe(left[1]);
});

test('a start does not wait for texts that hang, and takes them when they come', async () => {
  jest.useFakeTimers();
  // Loaded before the spy replaces the loader, so that `arrive` can deliver the real texts.
  const texts = await catalogsByLanguage.ru();
  let arrive = () => {};
  jest.spyOn(catalogsByLanguage, 'ru').mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(texts))));
  await deviceStorage.setItem('language', 'ru');
  // Forgets the calls of the earlier cases, so that the count of one belongs to this start.
  jest.mocked(showOnly).mockClear();

  void createStore().dispatch(startUp({ onLanguageReady: () => {}, signal: new AbortController().signal }));
  // Ten seconds outlast the wait for the texts: the screen opens in English, and Russian follows
  // once `arrive` is called.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(showOnly).toHaveBeenCalledTimes(1);
  expect(translate('auth.signIn')).toBe('Sign In');
  arrive();
  await jest.advanceTimersByTimeAsync(0);
  expect(translate('auth.signIn')).toBe('Вход');
});
