import { createStore } from '@/createStore';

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
