import { createStore } from '@/createStore';
import { changeUserId } from '@/store/settings/actions/preferences';
import type { RootAction } from '@/store/types';

import { runDeeplinkCallback, setDeeplinkCallback } from './deepLinkActions';
import { pinCodeActionTypes as types } from './pinCodeActionTypes';

test('only the navigation parked last runs, once, whatever failed in between', () => {
  const store = createStore();
  const [first, second] = [jest.fn(), jest.fn()];
  store.dispatch(setDeeplinkCallback(first));
  store.dispatch(setDeeplinkCallback(second));
  store.dispatch({ type: types.LOGIN_WITH_PINCODE });
  store.dispatch({ type: types.LOGIN_WITH_PINCODE_FAIL, textError: 'Attempts left: 4' });
  store.dispatch(runDeeplinkCallback());
  store.dispatch(runDeeplinkCallback());
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('a navigation that parks itself again is not lost', () => {
  const store = createStore();
  const parkAgain = () => void store.dispatch(setDeeplinkCallback(parkAgain));
  parkAgain();
  store.dispatch(runDeeplinkCallback());
  expect(store.getState().pincode.deepLinkCallback).toBe(parkAgain);
});

test.each<[string, RootAction, number]>([
  ['is dropped at a sign-out', { type: 'LOGOUT_SUCCESS' }, 0],
  ['is dropped at a sign-out that got no answer', { type: 'LOGOUT_FAIL' }, 0],
  ["outlasts a guest's sign-in on a device that remembers another user", changeUserId(8), 1],
])('a parked navigation %s', (_, action, runs) => {
  const store = createStore();
  const parked = jest.fn();
  for (const step of [changeUserId(7), setDeeplinkCallback(parked), action]) store.dispatch(step);
  store.dispatch(runDeeplinkCallback());
  expect(parked).toHaveBeenCalledTimes(runs);
});
