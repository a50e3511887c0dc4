import { createInbox } from '@/core/feed/createInbox';
import { selectWalletCurrency, setWalletCurrency } from '@/Wallet/state';

import { createStore } from './createStore';

test('listeners hear of a single action at once, and of a batch of messages once, at its end', () => {
  jest.useFakeTimers();
  const store = createStore();
  const heard: string[] = [];
  store.subscribe(() => heard.push(selectWalletCurrency(store.getState())));
  const inbox = createInbox((ticker: string) => store.dispatch(setWalletCurrency(ticker)), 100);

  for (const ticker of ['BTC', 'ETH', 'LTC', 'ZOR']) inbox.put(ticker);
  jest.runAllTimers();
  store.dispatch(setWalletCurrency('PZM'));

  expect(heard).toEqual(['BTC', 'ZOR', 'PZM']);
});
