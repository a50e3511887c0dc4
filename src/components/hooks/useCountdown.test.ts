import { act, renderHook } from '@testing-library/react-native';

import { useCountdown, useIsCounting } from './useCountdown';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function start(endsAt?: number) {
  const onEnd = jest.fn();
  return { onEnd, ...renderHook((end?: number) => useCountdown(end, () => onEnd()), { initialProps: endsAt }) };
}

test('shows zero for its last second, then ends once, and starts again for a new instant', () => {
  const { result, onEnd, rerender } = start(2500);
  expect(result.current).toEqual({ secondsLeft: 2, isRunning: true });
  pass(2499);
  expect(result.current).toEqual({ secondsLeft: 0, isRunning: true });
  expect(onEnd).not.toHaveBeenCalled();
  pass(1);
  expect(result.current).toEqual({ secondsLeft: 0, isRunning: false });

  rerender(2500);
  rerender(8000);
  expect(result.current).toEqual({ secondsLeft: 5, isRunning: true });
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('shows the right time after the phone has slept', () => {
  const { result } = start(600_500);
  jest.setSystemTime(500_000);
  pass(1000);
  expect(result.current.secondsLeft).toBe(99);
});

test.each([
  [undefined, 0],
  [NaN, 0],
  [-1, 1],
])('for the instant %s nothing runs, and the end is reported %i times', (endsAt, times) => {
  const { result, onEnd } = start(endsAt);
  expect(result.current).toEqual({ secondsLeft: 0, isRunning: false });
  expect(onEnd).toHaveBeenCalledTimes(times);
});

test('an unmounted countdown never ends', () => {
  const { onEnd, unmount } = start(5000);
  unmount();
  pass(6000);
  expect(onEnd).not.toHaveBeenCalled();
});

test('who only asks whether it runs is drawn again at the end alone', () => {
  const drawn: boolean[] = [];
  renderHook(() => drawn.push(useIsCounting(3500)));
  for (let second = 0; second < 5; second++) pass(1000);
  expect(drawn).toEqual([true, false]);
});
