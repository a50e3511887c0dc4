import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { apiClient, paymentObserver } from '@/core/api/apiClient';
import { gaps } from '@/core/feed/gaps';
import { EventObserver } from '@/core/helpers/EventObserver';
import { createStore } from '@/createStore';
import { changeAuthorized, changeCurrency, changeUserId } from '@/store/settings/actions/preferences';
import type { AppStore } from '@/store/types';

import { useLiveAppData } from './useLiveAppData';

const mockUnsubscribe = jest.fn();
jest.mock('@/core/feed/socketClient', () => ({
  socketClient: { reconnect: jest.fn(), subscribe: () => ({ unsubscribe: mockUnsubscribe }) },
}));

const gapObserver = new EventObserver();
jest.spyOn(gaps, 'subscribe').mockImplementation(gapObserver.subscribe);

let store: AppStore;
const get = jest.spyOn(apiClient, 'get');
const balancesReadIn = () =>
  get.mock.calls.filter(([path]) => path.endsWith('/new-wallet')).map(([, query]) => query?.currency);
const signIn = () =>
  act(async () => {
    store.dispatch(changeUserId(101));
    store.dispatch(changeAuthorized(true));
  });

beforeEach(() => {
  get.mockReset().mockResolvedValue({ kind: 'cancelled' });
  store = createStore();
  renderHook(useLiveAppData, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
});

test('the balances load once at the sign-in and once for each new display currency, never for a guest', async () => {
  await act(async () => store.dispatch(changeCurrency('EUR')));
  await signIn();
  await act(async () => store.dispatch(changeCurrency('RUB')));
  expect(balancesReadIn()).toEqual(['EUR', 'RUB']);
});

test('they load again after a gap and after a payment, and no channel is left for it', async () => {
  await signIn();
  mockUnsubscribe.mockClear();
  await act(async () => gapObserver.broadcast());
  await act(async () => paymentObserver.broadcast());
  expect(balancesReadIn()).toHaveLength(3);
  expect(mockUnsubscribe).not.toHaveBeenCalled();
});
