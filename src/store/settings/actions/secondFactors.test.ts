import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';

import { changeGA, get2FA } from './secondFactors';

test('get2FA fills the four flags, and changeGA leaves only its own', async () => {
  const store = createStore();
  const methods = { ga: false, email: true, paper_code: false, login_guard: true };
  const onLoaded = jest.fn();
  jest.spyOn(apiClient, 'get').mockResolvedValueOnce({ kind: 'success', params: methods, data: undefined });
  await store.dispatch(get2FA(onLoaded));
  expect(onLoaded).toHaveBeenCalledWith(methods);
  expect(store.getState().deals).toMatchObject({
    userGA: false,
    userEmail: true,
    userPaperCode: false,
    userLoginGuard: true,
  });
  store.dispatch(changeGA(true));
  expect(store.getState().deals).toMatchObject({ userGA: true, userEmail: false, userLoginGuard: false });
});

test('a flag that comes as a text is read before anybody goes by it', async () => {
  jest.spyOn(apiClient, 'get').mockResolvedValueOnce({ kind: 'success', params: { ga: '0' }, data: undefined });
  const answer = await createStore().dispatch(get2FA());
  expect(answer).toMatchObject({ params: { ga: false } });
});
