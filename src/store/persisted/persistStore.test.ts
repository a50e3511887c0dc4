import AsyncStorage from '@react-native-async-storage/async-storage';

import { createStore } from '@/createStore';

import { changeLanguage } from '../settings/actions/preferences';
import { changeThemeApp, setEmail } from './persistedActions';
import { initialPersistedState } from './persistedState';
import { persistStore } from './persistStore';

const getItem = jest.mocked(AsyncStorage.getItem);
const setItem = jest.mocked(AsyncStorage.setItem);
const settle = () => jest.advanceTimersByTimeAsync(0);

async function launch() {
  const store = createStore();
  await persistStore(store);
  return store;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await AsyncStorage.clear();
  setItem.mockClear();
});

test('preferences outlive a restart, and the other slices do not', async () => {
  const store = await launch();
  store.dispatch(changeLanguage('ru'));
  await settle();
  expect(setItem).not.toHaveBeenCalled();

  store.dispatch(changeThemeApp(true));
  store.dispatch(setEmail('ann@example.com'));
  await settle();

  const { persisted, settings } = (await launch()).getState();
  expect(persisted).toEqual({ ...initialPersistedState, isDarkMode: true, email: 'ann@example.com' });
  expect(settings.language).toBe('EN');
});

test('fields that are missing, unknown or of another type take their initial value', async () => {
  await AsyncStorage.setItem('root', '{"isDarkMode":true,"email":7,"agreedTerms":null,"other":1}');
  expect((await launch()).getState().persisted).toEqual({ ...initialPersistedState, isDarkMode: true });
});

test.each(['{"isDarkMode":tr', 'null', '[]', '"text"'])('the damaged record %s is set aside', async (text) => {
  await AsyncStorage.setItem('root', text);
  const store = await launch();
  expect(store.getState().persisted).toEqual(initialPersistedState);

  store.dispatch(changeThemeApp(true));
  await settle();
  expect(await AsyncStorage.getItem('root.damaged')).toBe(text);
  expect((await launch()).getState().persisted.isDarkMode).toBe(true);
});

test('a late record does not hold up the start, and comes in under the changes made since', async () => {
  const saved = '{"isDarkMode":true,"email":"old@example.com"}';
  await AsyncStorage.setItem('root', saved);
  setItem.mockClear();
  getItem.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 5000, saved)));
  const starting = launch();
  await jest.advanceTimersByTimeAsync(2000);
  const store = await starting;

  store.dispatch(setEmail('new@example.com'));
  await settle();
  expect(setItem).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(3000);
  const merged = { isDarkMode: true, email: 'new@example.com' };
  expect(store.getState().persisted).toMatchObject(merged);
  expect((await launch()).getState().persisted).toMatchObject(merged);
});

test('what another tab has stored since stays, unless this one changes the same', async () => {
  const [one, other] = [await launch(), await launch()];
  one.dispatch(changeThemeApp(true));
  await settle();
  other.dispatch(setEmail('ann@example.com'));
  await settle();
  expect((await launch()).getState().persisted).toMatchObject({ isDarkMode: true, email: 'ann@example.com' });

  one.dispatch(setEmail('boris@example.com'));
  await settle();
  expect((await launch()).getState().persisted).toMatchObject({ isDarkMode: true, email: 'boris@example.com' });
});

test('a storage that refuses to read or to write loses nothing', async () => {
  await AsyncStorage.setItem('root', '{"email":"ann@example.com"}');
  getItem.mockRejectedValueOnce(new Error('busy'));
  const store = await launch();
  expect(store.getState().persisted).toEqual(initialPersistedState);

  setItem.mockRejectedValueOnce(new Error('full'));
  store.dispatch(changeThemeApp(true));
  await settle();
  expect((await launch()).getState().persisted).toMatchObject({ isDarkMode: true, email: 'ann@example.com' });
});
