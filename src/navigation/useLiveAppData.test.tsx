import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { changeAuthorized, changeCurrency, changeUserId } from '@/store/settings/actions/preferences';

import { useLiveAppData } from './useLiveAppData';

jest.mock('@/core/feed/socketClient', () => ({
  socketClient: { reconnect: jest.fn(), subscribe: () => ({ unsubscribe: jest.fn() }) },
}));

test('the balances load once at the sign-in and once for each new display currency, never for a guest', async () => {
  const get = jest.spyOn(apiClient, 'get').mockResolvedValue({ kind: 'cancelled' });
  const store = createStore();
  renderHook(useLiveAppData, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

  await act(async () => store.dispatch(changeCurrency('EUR')));
  await act(async () => {
    store.dispatch(changeUserId(101));
    store.dispatch(changeAuthorized(true));
  });
  await act(async () => store.dispatch(changeCurrency('RUB')));

  const loads = get.mock.calls.filter(([path]) => path.endsWith('/new-wallet'));
  expect(loads.map(([, query]) => query?.currency)).toEqual(['EUR', 'RUB']);
});
