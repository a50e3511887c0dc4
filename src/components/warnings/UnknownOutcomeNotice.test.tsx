import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { reportUnknownOutcome } from '@/core/api/unknownOutcome';
import { RootToast } from '@/core/toast';

import { UnknownOutcomeNotice } from './UnknownOutcomeNotice';

jest.useFakeTimers();
afterEach(RootToast.hide);

const store = legacy_createStore(() => ({ persisted: { isDarkMode: false } }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const notice = () => screen.queryByText(/Check the status of the deal/);

test('the notice stays for its own record, and a second lost answer is told too', () => {
  render(<UnknownOutcomeNotice place="dealStatus" id={7} />, { wrapper });
  act(() => reportUnknownOutcome('dealStatus', '7'));
  expect(RootToast.current()).toBeUndefined();
  act(() => jest.advanceTimersByTime(60_000));
  expect(notice()).toBeTruthy();

  act(() => reportUnknownOutcome('dealStatus', 7));
  expect(RootToast.current()).toBeDefined();

  screen.rerender(<UnknownOutcomeNotice place="dealStatus" id={8} />);
  expect(notice()).toBeNull();
});

test.each([
  ['dealStatus', 8, /status of the deal/],
  ['orders', 7, /your orders/],
] as const)('a report for %s %s, whose screen is not open, becomes a toast', (place, id, text) => {
  render(<UnknownOutcomeNotice place="dealStatus" id={7} />, { wrapper });
  act(() => reportUnknownOutcome(place, id));
  expect(notice()).toBeNull();
  expect(RootToast.current()?.message).toMatch(text);
});
