import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { RootToast, Toast } from '@/core/toast';
import { addBackHandler } from '@/platform/backKey';

import { BottomSheetModal } from './BottomSheetModal';
import { Modal } from './Modal';
import { ToastsRoot } from './ToastsRoot';
import { useEchoedText } from './useEchoedText';
import { WindowHost } from './WindowHost';

jest.mock('@/platform/backKey', () => ({ addBackHandler: jest.fn(() => () => {}) }));
jest.useFakeTimers();

const store = legacy_createStore(() => ({ persisted: { isDarkMode: false } }));
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <WindowHost>{children}</WindowHost>
  </Provider>
);
const finishFading = () => act(() => jest.advanceTimersByTime(500));
const pressBackKey = () => jest.mocked(addBackHandler).mock.lastCall?.[0]();
const textModal = (text: string, visible: boolean, onClosed?: () => void) => (
  <Modal visible={visible} onClosed={onClosed}>
    <Text>{text}</Text>
  </Modal>
);

test('a window needs no screen, and takes what lies under it from screen readers', () => {
  render(
    <>
      <Text>screen</Text>
      {textModal('news', true)}
    </>,
    { wrapper },
  );
  expect(screen.getByText('news')).toBeTruthy();
  expect(screen.queryByText('screen')).toBeNull();
});

test('a closing window keeps its last content and its turn, and reports when it has gone', () => {
  const onClosed = jest.fn();
  render(
    <>
      {textModal('offer 7', true, onClosed)}
      {textModal('next', false)}
    </>,
    { wrapper },
  );
  screen.rerender(
    <>
      {textModal('cleared', false, onClosed)}
      {textModal('next', true)}
    </>,
  );
  expect(screen.getByText('offer 7', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText('next', { includeHiddenElements: true })).toBeNull();
  expect(onClosed).not.toHaveBeenCalled();

  finishFading();
  expect(screen.getByText('next')).toBeTruthy();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('a window goes with its owner at once, with those opened from it, and reports nothing', () => {
  const onClosed = jest.fn();
  render(<Modal onClosed={onClosed}>{textModal('inner', true, onClosed)}</Modal>, { wrapper });
  expect(screen.getByText('inner')).toBeTruthy();

  screen.rerender(<Text>screen</Text>);
  expect(screen.getByText('screen')).toBeTruthy();
  expect(screen.queryByText('inner', { includeHiddenElements: true })).toBeNull();
  finishFading();
  expect(onClosed).not.toHaveBeenCalled();
});

test('a window opened again while it fades out comes back', () => {
  render(textModal('offer', true), { wrapper });
  screen.rerender(textModal('offer', false));
  screen.rerender(textModal('offer', true));
  finishFading();
  expect(screen.getByText('offer')).toBeTruthy();
});

test.each([
  { noClose: false, calls: 1 },
  { noClose: true, calls: 0 },
])('the back key never passes a sheet with noClose $noClose', ({ noClose, calls }) => {
  const closeModal = jest.fn();
  render(<BottomSheetModal isOpen noClose={noClose} closeModal={closeModal} />, { wrapper });
  expect(pressBackKey()).toBe(true);
  expect(closeModal).toHaveBeenCalledTimes(calls);
});

test('an input in a window never gets its old text back after a keystroke, unless its owner refuses the new one', () => {
  const committed: string[] = [];
  function Input({ value, onChangeText }: { value: string; onChangeText: (text: string) => void }) {
    const [text, echo] = useEchoedText(value);
    // Like the platform's input, it renders for a keystroke whatever its owner does.
    const [keystrokes, setKeystrokes] = useState(0);
    useLayoutEffect(() => void committed.push(text));
    const type = (typed: string) => {
      setKeystrokes(keystrokes + 1);
      echo(typed);
      onChangeText(typed);
    };
    return <TextInput testID="input" value={text} onChangeText={type} />;
  }
  function Owner() {
    const [amount, setAmount] = useState('1');
    return (
      <Modal>
        <Input value={amount} onChangeText={(text) => setAmount(text.replace(/\D/g, ''))} />
      </Modal>
    );
  }
  render(<Owner />, { wrapper });

  committed.length = 0;
  fireEvent.changeText(screen.getByTestId('input'), '12');
  expect(new Set(committed)).toEqual(new Set(['12']));
  fireEvent.changeText(screen.getByTestId('input'), '12x');
  expect(committed.at(-1)).toBe('12');
});

describe('toasts', () => {
  const raise = (toast: typeof Toast, message: string) => act(() => toast.show({ message, type: 'error' }));
  afterEach(() => act(() => jest.runOnlyPendingTimers()));

  test('only the bottom one is heard without a focused header, and nothing is kept for later', () => {
    render(<ToastsRoot isFocused={false} />, { wrapper });
    raise(Toast, 'top');
    raise(RootToast, 'bottom');
    screen.rerender(<ToastsRoot isFocused />);
    expect(screen.queryByText('top')).toBeNull();
    expect(screen.getByText('bottom')).toBeTruthy();
  });

  test('a notice leaves the buttons of its header free, unless a window hides them', () => {
    const header = { left: 52, right: 96, glyphs: <Text>bell</Text>, height: 70 };
    const screenWith = (window: ReactNode) => (
      <>
        <ToastsRoot isFocused header={header} />
        {window}
      </>
    );
    render(screenWith(null), { wrapper });
    raise(Toast, 'top');
    const bell = () => screen.queryByText('bell', { includeHiddenElements: true });
    expect(screen.getByRole('button')).toHaveStyle({ marginLeft: 52, marginRight: 96 });
    expect(bell()).toBeTruthy();
    screen.rerender(screenWith(textModal('sheet', true)));
    expect(screen.getByRole('button')).not.toHaveStyle({ marginLeft: 52 });
    expect(bell()).toBeNull();
    screen.rerender(screenWith(textModal('sheet', false)));
    expect(bell()).toBeTruthy();
  });

  test('a notice outlives its header, which leaves the register when it unmounts', () => {
    render(<ToastsRoot isFocused />, { wrapper });
    raise(Toast, 'first');
    screen.rerender(<Text>no header</Text>);
    expect(screen.getByText('first')).toBeTruthy();
    raise(Toast, 'second');
    expect(screen.queryByText('second')).toBeNull();
  });
});
