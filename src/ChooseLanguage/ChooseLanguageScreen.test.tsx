/*
 * Checks that two taps on the confirm button replace the screen once, even when the chosen
 * language's texts never arrive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { replace } from '@/core/navigationService';
import { createStore } from '@/createStore';
import { catalogsByLanguage } from '@/i18n/catalogsByLanguage';

import { ChooseLanguageScreen } from './ChooseLanguageScreen';

jest.mock('@/core/navigationService');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  // No navigator surrounds the screen here, so the focus hook gets a fixed answer.
  useIsFocused: () => true,
}));

test('a choice leads on once, and does not wait for texts that hang', async () => {
  jest.useFakeTimers();
  // Never settles, so the choice can lead on only if the wait for the texts is limited in time.
  jest.spyOn(catalogsByLanguage, 'ru').mockReturnValue(new Promise(() => {}));
  render(
    <Provider store={createStore()}>
      <ChooseLanguageScreen />
    </Provider>,
  );

  fireEvent.press(screen.getByRole('radio', { name: 'Русский' }));
  for (let taps = 0; taps < 2; taps++) fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(replace).toHaveBeenCalledTimes(1);
});
