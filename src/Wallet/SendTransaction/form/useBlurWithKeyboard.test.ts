/*
 * Emits the native keyboard event by hand and counts the calls to `Keyboard.dismiss`.
 */
import { renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';

import { useBlurWithKeyboard } from './useBlurWithKeyboard';

test('a keyboard that goes ends the editing, but only while that is wanted', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const { rerender } = renderHook(useBlurWithKeyboard, { initialProps: true });
  DeviceEventEmitter.emit('keyboardDidHide');
  expect(dismiss).toHaveBeenCalledTimes(1);

  // Turning the hook off runs the effect's cleanup, so the second event finds no listener.
  rerender(false);
  DeviceEventEmitter.emit('keyboardDidHide');
  expect(dismiss).toHaveBeenCalledTimes(1);
});
