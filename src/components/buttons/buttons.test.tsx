import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { sp } from '@/core/config';

import { Button, type ButtonProps } from './Button';
import { endEditing } from './endEditing';
import { IconButton } from './IconButton';

jest.mock('./endEditing');
jest.useFakeTimers();

const store = legacy_createStore(() => ({ persisted: { isDarkMode: true } }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const press = () => fireEvent.press(screen.getByRole('button'));

beforeEach(() => jest.mocked(endEditing).mockReset().mockReturnValue(null));

test.each<[ButtonProps, string, string]>([
  [{}, '#14EBFF', '#14EBFF'],
  [{ darkMode: false }, '#017CFF', '#017CFF'],
  [{ disabled: true }, '#1D4B77', '#9FB3C8'],
  [{ disabled: true, darkMode: false }, '#E0E8F0', '#627D98'],
  [{ disabled: true, style: { borderColor: 'red' }, styleText: { color: 'red' } }, '#1D4B77', 'red'],
])('in the dark theme a button with %j has the border %s and the label %s', (props, borderColor, color) => {
  render(<Button title="Send" {...props} />, { wrapper });
  expect(screen.getByRole('button')).toHaveStyle({ borderColor });
  expect(screen.getByText('Send')).toHaveStyle({ color });
});

test.each([
  [{ isLoading: true }, 1],
  [{ isLoading: true, disabled: true }, 0],
])('a press on a button with %j calls it %i times', (props, calls) => {
  const onPress = jest.fn();
  render(<Button title="Send" onPress={onPress} {...props} />, { wrapper });
  press();
  expect(onPress).toHaveBeenCalledTimes(calls);
});

describe('a double tap while a field is being edited', () => {
  const send = jest.fn();

  beforeEach(() => {
    send.mockClear();
    jest.mocked(endEditing).mockReturnValueOnce(100);
    render(<Button onPress={() => send('1.23456789')} />, { wrapper });
    press();
    press();
  });

  test.each<[string, ButtonProps | null, string[][]]>([
    ['acts once, on the amount as it was cut', { onPress: () => send('1.23') }, [['1.23']]],
    ['does nothing if the cut amount disables the button', { disabled: true, onPress: () => send('0') }, []],
    ['does nothing once the button has gone', null, []],
  ])('%s', (_name, propsAfterEditing, calls) => {
    screen.rerender(propsAfterEditing ? <Button {...propsAfterEditing} /> : <></>);
    act(() => jest.advanceTimersByTime(100));
    expect(send.mock.calls).toEqual(calls);
  });
});

test.each([
  [{ size: 24, iconStyle: { fontSize: 9 } }, sp(24)],
  [{ size: 0 }, sp(17)],
])('a glyph button with %j has the size %d', (props, fontSize) => {
  render(<IconButton iconName="copy" label="Copy" {...props} />, { wrapper });
  expect(screen.getByTestId('icon-copy', { includeHiddenElements: true })).toHaveStyle({ fontSize });
});

test('a small control reaches out to 44 points, only where it is short of them', () => {
  render(<IconButton iconName="copy" label="Copy" />, { wrapper });
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width: 60, height: 17 } } });
  expect(screen.getByRole('button')).toHaveProp('hitSlop', { left: 0, right: 0, top: 14, bottom: 14 });
});
