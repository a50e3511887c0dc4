import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { WindowHost } from '@/components/windows/WindowHost';
import { createStore } from '@/createStore';

import type { P2POffer } from '../state/offerRecords';
import { ConfirmDealModal } from './ConfirmDealModal';

jest.useFakeTimers();

const store = createStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <WindowHost>{children}</WindowHost>
  </Provider>
);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a tap that was on its way when the rate changed does not agree to the new sum', () => {
  const onConfirm = jest.fn();
  const modalAt = (price: string, countInCurrency: string) => (
    <ConfirmDealModal
      isOpen
      closeModal={jest.fn()}
      offer={{ type: 2, price, currency: 'USD', crypto_cur: 'LTC' } as P2POffer}
      count="0.5"
      countInCurrency={countInCurrency}
      formerRate={undefined}
      isInactive={false}
      isSending={false}
      onConfirm={onConfirm}
    />
  );
  const tap = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

  render(modalAt('80', '40'), { wrapper });
  wait(500);
  screen.rerender(modalAt('700', '350'));
  wait(100);
  tap();
  expect(onConfirm).not.toHaveBeenCalled();

  wait(1000);
  tap();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
