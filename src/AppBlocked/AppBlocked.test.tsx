/*
 * Runs the lock screen on a fake clock to check when its end is reported.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/createStore';

import { AppBlocked } from './AppBlocked';

const MINUTE = 60_000;
/**
 * Goes second by second, each in its own act, so that React renders between the ticks as it would
 * on a phone.
 */
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

const onEnd = jest.fn();
const screenOf = (isFocused: boolean) => (
  <Provider store={createStore()}>
    <AppBlocked countSeconds={120} isFocused={isFocused} isResetting={false} onEnd={onEnd} onResetPin={() => {}} />
  </Provider>
);

beforeEach(() => {
  jest.useFakeTimers({ now: 100 * MINUTE });
  onEnd.mockClear();
});

test('a clock that is set back does not lengthen the lock', () => {
  render(screenOf(true));
  pass(60);
  expect(screen.getByRole('timer')).toHaveTextContent(/^01 m/);

  // From minute 101 back to minute 10. The end at minute 102 would be 92 minutes away, but the
  // countdown starts over with 120 seconds, so 122 are enough.
  jest.setSystemTime(10 * MINUTE);
  pass(122);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('the end waits for who is in another tab', () => {
  const { rerender } = render(screenOf(false));
  pass(121);
  expect(onEnd).not.toHaveBeenCalled();
  rerender(screenOf(true));
  expect(onEnd).toHaveBeenCalledTimes(1);
});
