import * as SecureStore from 'expo-secure-store';

import { secureStorage } from '@/core/secrets/secureStorage';
import { tokens } from '@/core/secrets/tokens';
import { createStore } from '@/createStore';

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
  await secureStorage.removeSecureStorage('pinCode');
  await tokens.store({ accessToken: 'access', refreshToken: 'refresh' });
  await prepare();
  await createStore().dispatch(startUp({ onLanguageReady: () => {}, signal: new AbortController().signal }));

  expect(await tokens.accessToken()).toBe(left[0]);
  expect((await secureStorage.readSecret('refreshToken')).value).toBe(left[1]);
});
