import { isInBackground, onForeground } from '@/platform/appState';

import { Toast } from './toast';

jest.mock('@/platform/appState');
const returns = jest.mocked(onForeground).mock.calls.map(([listener]) => listener);

it('gives a newer notice its full three seconds', () => {
  jest.useFakeTimers();
  Toast.show({ message: 'first', type: 'success' });
  jest.advanceTimersByTime(1000);
  Toast.show({ message: 'second', type: 'error' });
  jest.advanceTimersByTime(2999);
  expect(Toast.current()?.message).toBe('second');
  jest.advanceTimersByTime(1);
  expect(Toast.current()).toBeUndefined();
});

it('keeps what came while the user looked at another application until there was time to read it', () => {
  jest.useFakeTimers();
  jest.mocked(isInBackground).mockReturnValue(true);
  Toast.show({ message: 'Not enough coins', type: 'error' });
  jest.advanceTimersByTime(60_000);
  jest.mocked(isInBackground).mockReturnValue(false);
  returns.forEach((comeBack) => comeBack());
  jest.advanceTimersByTime(2999);
  expect(Toast.current()?.message).toBe('Not enough coins');
  jest.advanceTimersByTime(1);
  expect(Toast.current()).toBeUndefined();
});
