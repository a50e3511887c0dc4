import { RootToast } from '@/core/toast';
import { createStore } from '@/createStore';
import { requestsTo, serve, success } from '@/store/fakeService';
import { changeAuthorized, changeUserId } from '@/store/settings/settingsActions';

import { applyEdit } from './applyEdit';
import { purchase } from './order.fixture';
import { startEdit } from './orderEdit';

jest.mock('@/core/api/http');
jest.useFakeTimers();

async function editUntilJustBeforePlacing() {
  const store = createStore();
  const dialog = { show: jest.fn(), close: jest.fn() };
  RootToast.hide();
  // The lists get no answer: that must not cost the order.
  serve({ '/cancel-order': success(), '/buy': success() });
  store.dispatch(changeUserId(7));
  store.dispatch(changeAuthorized(true));
  void store.dispatch(applyEdit({ ...startEdit(purchase), price: '2.4' }, dialog));
  await jest.advanceTimersByTimeAsync(2900);
  return { store, dialog };
}

test('the new order follows the cancellation after three seconds', async () => {
  await editUntilJustBeforePlacing();
  expect(requestsTo('/buy')).toHaveLength(0);
  await jest.advanceTimersByTimeAsync(200);
  expect(requestsTo('/buy')).toHaveLength(1);
  expect(RootToast.current()?.type).toBe('success');
});

test.each([
  ['a sign-out', changeAuthorized(false)],
  ["another user's sign-in", changeUserId(8)],
])('after %s in the pause nothing is placed, and that is said', async (_, change) => {
  const { store, dialog } = await editUntilJustBeforePlacing();
  store.dispatch(change);
  await jest.advanceTimersByTimeAsync(200);
  expect(requestsTo('/buy')).toHaveLength(0);
  expect(dialog.show).not.toHaveBeenCalled();
  expect(RootToast.current()?.type).toBe('error');
});
