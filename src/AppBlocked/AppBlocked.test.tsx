import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/createStore';

import { AppBlocked } from './AppBlocked';

const MINUTE = 60_000;
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

test('a clock that is set back does not lengthen the lock', () => {
  jest.useFakeTimers({ now: 100 * MINUTE });
  const onEnd = jest.fn();
  render(
    <Provider store={createStore()}>
      <AppBlocked countSeconds={120} isResetting={false} onEnd={onEnd} onResetPin={() => {}} />
    </Provider>,
  );
  pass(60);
  expect(screen.getByRole('timer')).toHaveTextContent(/^01 m/);

  jest.setSystemTime(10 * MINUTE);
  pass(122);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
