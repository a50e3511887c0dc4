import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';

import { getP2PCurrentRate } from '../../state/p2p/p2pActions';
import { RateCards } from '../RateCards';
import { CryptoCurrencyPeriodStatistic } from './CryptoCurrencyPeriodStatistic';
import { CryptoCurrencyStatisticP2P } from './CryptoCurrencyStatisticP2P';

const rates = {
  currentActiveCurrency: 'RUB',
  cryptoCurrencyCourseList: [
    { name: 'ltc', price: { USD: 81.5, RUB: '7335.129' } },
    { name: 'ZOR', price: { USD: '0.5', RUB: '45' } },
    { name: 'SHIB', price: { USD: 0.00000005 } },
  ],
};

const show = (card: ReactElement) => render(<Provider store={createStore()}>{card}</Provider>);
const texts = () => screen.queryAllByText(/./).map(({ children }) => children[0]);

test.each([
  ['LTC', true, '1234.5', ['Available', '1,234.5 LTC', 'Current course', '1 LTC = 7,335.12 RUB']],
  ['LTC', false, '1234.5', ['Current course', '1 LTC = 81.5 USD']],
  ['SHIB', false, undefined, ['Current course', '1 SHIB = 0.00000005 USD']],
  ['BTC', true, '', ['Current course', '1 BTC = —']],
  ['ZOR', true, 0, ['Available', '0 ZOR']],
  ['PZM', true, '2', ['Available', '2 PZM']],
])('the card of %s, signed in: %p, with the balance %p', (ticker, isAuthorized, available, expected) => {
  const onPress = jest.fn();
  show(<CryptoCurrencyStatisticP2P {...rates} {...{ isAuthorized, available, onPress }} cryptoCurrency={ticker} />);

  expect(texts()).toEqual(expected);
  expect(screen.queryAllByRole('button')).toHaveLength(ticker === 'PZM' ? 0 : 1);
});

test.each([
  [true, 'RUB', ['1 ZOR = 0.5 USD = 45 RUB', 'Club', '0.51 USD = 46 RUB', 'P2P', '—']],
  [true, 'USD', ['1 ZOR = 0.5 USD', 'Club', '0.51 USD', 'P2P', '—']],
  [false, 'RUB', ['1 ZOR = 0.5 USD', 'Club', '0.51 USD', 'P2P', '—']],
])('the rates of the markets open on a tap, signed in: %p, in %s', (isAuthorized, currency, expected) => {
  const markets = [{ market: 'Club', price: { USD: 0.51, RUB: 46 } }, { market: 'P2P' }];
  show(
    <CryptoCurrencyPeriodStatistic
      {...rates}
      cryptoCurrency="ZOR"
      currentActiveCurrency={currency}
      isAuthorized={isAuthorized}
      periodStatic={markets}
      onPressStatistic={jest.fn()}
    />,
  );
  expect(screen.queryByText('Club')).toBeNull();

  fireEvent.press(screen.getByText('Current course'));

  expect(texts()).toEqual(['Current course', ...expected]);
  expect(screen.queryAllByRole('button', { name: 'Statistics' })).toHaveLength(isAuthorized ? 0 : 1);
});

test("ZOR's rate opens only once its markets are known", async () => {
  const store = createStore();
  render(
    <Provider store={store}>
      <RateCards coin="ZOR" isAuthorized={false} />
    </Provider>,
  );
  const toggle = () => screen.getByRole('button', { name: /1 ZOR/ });
  expect(toggle()).toBeDisabled();

  jest.spyOn(apiClient, 'get').mockResolvedValue({
    kind: 'success',
    params: { prices: [{ market: 'Club', price: null }] },
    data: undefined,
  });
  await act(() => store.dispatch(getP2PCurrentRate('ZOR', 'USD')));
  fireEvent.press(toggle());
  expect(screen.getByText('Club')).toBeOnTheScreen();
});
