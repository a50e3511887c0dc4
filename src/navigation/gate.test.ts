import { getActiveRouteNames, getCurrentRoute } from '@/core/navigationService';
import { createStore } from '@/createStore';
import { runDeeplinkCallback } from '@/PinCode/state/deepLinkActions';
import { hasStoredPin } from '@/PinCode/state/hasStoredPin';
import { setEmail } from '@/store/persisted/persistedActions';
import { changeAuthorized } from '@/store/settings/actions/preferences';

import { openFromOutside, openWhatWaits } from './gate';

jest.mock('@/core/navigationService');
jest.mock('@/PinCode/state/hasStoredPin');

let store = createStore();

const settle = () => new Promise((resolve) => setTimeout(resolve));
const tap = (title: string) => void store.dispatch(openFromOutside({ route: 'News', params: { title, text: '' } }));
const show = (...names: [string, ...string[]]) => {
  jest.mocked(getCurrentRoute).mockReturnValue({ name: names[0] });
  jest.mocked(getActiveRouteNames).mockReturnValue(names);
  store.dispatch(openWhatWaits());
};

async function newsAfterPin() {
  await settle();
  await settle();
  show('App', 'Tabs');
  store.dispatch(changeAuthorized(true));
  store.dispatch(runDeeplinkCallback());
  await settle();
  return store.getState().app.notificationText;
}

beforeEach(() => {
  store = createStore();
  jest.mocked(hasStoredPin).mockResolvedValue(true);
});

test('of two pushes the second opens, also when the store is slower for the first', async () => {
  show('App', 'PinCode');
  jest.mocked(hasStoredPin).mockImplementationOnce(() => settle().then(() => true));
  tap('First');
  tap('Second');
  expect(await newsAfterPin()).toBe('Second');
});

test('a push that has waited for the start-up does not overtake one that comes as it ends', async () => {
  show('AuthLoading');
  tap('First');
  await settle();
  tap('Second');
  show('App', 'PinCode');
  expect(await newsAfterPin()).toBe('Second');
});

test.each([
  ['Anna@example.com', true],
  ['boris@example.com', false],
])('what waited behind the PIN of anna opens for %s: %s', async (email, opens) => {
  store.dispatch(setEmail('anna@example.com'));
  show('App', 'PinCode');
  tap('For Anna');
  await settle();
  store.dispatch(setEmail(email));
  expect((await newsAfterPin()) === 'For Anna').toBe(opens);
});
