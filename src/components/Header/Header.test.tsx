import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { Toast } from '@/core/toast';
import { createStore } from '@/createStore';

import { reloadsInSight } from '../lists/reloadsInSight';
import { WindowHost } from '../windows/WindowHost';
import { Header } from './Header';
import { roomOfButtons } from './headerStyles';

const mockGoBack = jest.fn();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ goBack: mockGoBack }),
}));

// The sheet of notices, which would arrive after a test has ended.
jest.mock('../stack/lazyScreen', () => ({ lazyScreen: () => () => null }));

const showHeader = (props: ComponentProps<typeof Header>) =>
  render(
    <Provider store={createStore()}>
      <WindowHost>
        <Header title="Wallet" {...props} />
      </WindowHost>
    </Provider>,
  );

test.each([
  [{ unreadedNotificationsLength: 3 }, []],
  [{ isAuthorized: true, noNotifications: true, isBack: true }, ['Back']],
  [{ isAuthorized: true }, ['Messages', 'Notifications']],
  [
    { isAuthorized: true, countUnreadedMessagesInOrders: 9, unreadedNotificationsLength: 10 },
    ['Messages, 9', 'Notifications, 9+'],
  ],
])('with %j the buttons are %j', (props, names) => {
  showHeader(props);

  expect(screen.queryAllByRole('button')).toHaveLength(names.length);
  for (const name of names) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});

test("a screen's own way back takes the place of the navigator's", () => {
  const goBack = jest.fn();
  showHeader({ isBack: true, goBack });
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack.mock.calls).toEqual([[]]);
  expect(mockGoBack).not.toHaveBeenCalled();

  showHeader({ isBack: true });
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

test('a notice that is up when the user changes the screen takes the height of the new header', () => {
  showHeader({});
  act(() => Toast.show({ message: 'Saved', type: 'success' }));
  fireEvent(screen.getByRole('heading'), 'layout', { nativeEvent: { layout: { height: 96 } } });
  expect(screen.getByRole('button', { name: 'Saved' })).toHaveStyle({ minHeight: 96 });
  screen.unmount();
  Toast.hide();
});

test('a notice leaves the reload button free', () => {
  const onRefresh = jest.fn();
  reloadsInSight.set([{ onRefresh, isRefreshing: false }]);
  showHeader({ isAuthorized: true });
  act(() => Toast.show({ message: 'Saved', type: 'success' }));
  expect(screen.getByRole('button', { name: 'Saved' })).toHaveStyle({ marginRight: roomOfButtons(3) });
  fireEvent.press(screen.getByRole('button', { name: 'Reload' }));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  screen.unmount();
  reloadsInSight.set([]);
  Toast.hide();
});
