import { Toast } from './toast';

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
