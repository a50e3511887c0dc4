import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { WindowHost } from '@/components/windows/WindowHost';
import { createStore } from '@/createStore';

import { anOffer } from '../state/offer.fixture';
import { ConfirmDealModal } from './ConfirmDealModal';
import { emptyDealDraft } from './form/dealDraft';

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
  const modalAt = (price: string, countInCurrency: string) => {
    const offer = anOffer({ price });
    return (
      <ConfirmDealModal
        isOpen
        closeModal={jest.fn()}
        draft={{ ...emptyDealDraft, offer, count: '0.5', countInCurrency }}
        offer={offer}
        formerRate={undefined}
        isInactive={false}
        isBusy={false}
        onConfirm={onConfirm}
      />
    );
  };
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
