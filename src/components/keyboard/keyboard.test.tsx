import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Platform, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { ScrollArea } from '../lists/ScrollArea';
import { AboveKeyboard } from './AboveKeyboard';

const store = legacy_createStore(() => ({ persisted: { isDarkMode: false } }));
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

const FRAME_TOP = 100;
const emit = (name: string) => act(() => DeviceEventEmitter.emit(name, { endCoordinates: { screenY: 500 } }));
const endFrameAt = (bottom: number) =>
  jest
    .spyOn(View.prototype as View, 'measure')
    .mockImplementation((done) => done(0, 0, 400, bottom - FRAME_TOP, 0, FRAME_TOP));

afterEach(() => jest.restoreAllMocks());

test("a form makes more room when Android's tab bar hides after the keyboard has come", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<ScrollArea testID="form" />, { wrapper });

  endFrameAt(708);
  emit('keyboardDidShow');
  expect(screen.getByTestId('form')).toHaveStyle({ marginBottom: 208 });

  endFrameAt(800);
  fireEvent(screen.root, 'layout');
  expect(screen.getByTestId('form')).toHaveStyle({ marginBottom: 300 });

  emit('keyboardDidHide');
  fireEvent(screen.root, 'layout');
  expect(screen.getByTestId('form')).toHaveStyle({ marginBottom: 0 });
});

test.each([
  ['android', 'keyboardDidShow', 'keyboardDidHide'],
  ['ios', 'keyboardWillShow', 'keyboardWillHide'],
] as const)('on %s a foot rises with the keyboard, and its form makes no room a second time', (system, show, hide) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(
    <AboveKeyboard foot={<Text>Save</Text>}>
      <ScrollArea testID="form" />
    </AboveKeyboard>,
    { wrapper },
  );

  endFrameAt(800);
  emit(show);
  expect(screen.getByTestId('above-keyboard')).toHaveStyle({ paddingBottom: 300 });
  expect(screen.getByTestId('form')).toHaveStyle({ marginBottom: 0 });
  expect(screen.getByTestId('form')).toHaveProp('automaticallyAdjustKeyboardInsets', false);

  emit(hide);
  expect(screen.getByTestId('above-keyboard')).toHaveStyle({ paddingBottom: 0 });
});
