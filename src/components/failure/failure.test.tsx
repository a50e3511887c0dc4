import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigate, navigationRef } from '@/core/navigationService';
import { sendCrashReport } from '@/core/reports/sendCrashReport';
import type { ScreenProps } from '@/core/routes';
import { createStore } from '@/createStore';
import { reloadApp } from '@/platform/reloadApp';

import { createStack } from '../stack/createStack';
import { BottomSheetModal } from '../windows/BottomSheetModal';
import { WindowHost } from '../windows/WindowHost';

jest.mock('@/core/reports/sendCrashReport');
jest.mock('@/platform/reloadApp');

let isBroken = true;
function Fragile({ text }: { text: string }) {
  if (isBroken) throw new Error('An answer that nobody foresaw');
  return <Text>{text}</Text>;
}

const Home = () => (
  <>
    <Text>Home</Text>
    <BottomSheetModal isOpen>
      <Fragile text="In the window" />
    </BottomSheetModal>
  </>
);
const Security = () => <Fragile text="On the screen" />;

const Stack = createStack();

it('keeps what one screen or window fails to draw from all others, and mounts it anew or starts anew at the retry', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers();
  render(
    <Provider store={createStore()}>
      <WindowHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator initialRouteName="SettingsHome">
            <Stack.Screen name="SettingsHome" component={Home} />
            <Stack.Screen name="Security" component={Security} />
          </Stack.Navigator>
        </NavigationContainer>
      </WindowHost>
    </Provider>,
  );
  expect(screen.getByText('Home', { includeHiddenElements: true })).toBeTruthy();
  expect(sendCrashReport).toHaveBeenCalledTimes(1);

  act(() => navigate('Security'));
  expect(sendCrashReport).toHaveBeenCalledTimes(2);
  const retries = () => screen.getAllByText('To retry', { includeHiddenElements: true });
  for (const times of [0, 1]) {
    fireEvent.press(retries()[0]!);
    expect(reloadApp).toHaveBeenCalledTimes(times);
  }
  isBroken = false;
  act(() => jest.advanceTimersByTime(60_000));
  retries().forEach((retry) => fireEvent.press(retry));
  expect(screen.getByText('On the screen', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('In the window', { includeHiddenElements: true })).toBeTruthy();
  expect(reloadApp).toHaveBeenCalledTimes(1);
});

const Deal = ({ route: { params } }: ScreenProps<'DealDetail'>) => {
  if (params.dealId === 1) throw new Error('An answer that nobody foresaw');
  return <Text>Deal {params.dealId}</Text>;
};

it('draws the next record on a screen that has failed with the one before', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Provider store={createStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName="P2PHome">
          <Stack.Screen name="P2PHome" component={Home} />
          <Stack.Screen name="DealDetail" component={Deal} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigate('DealDetail', { dealId: 1 }));
  expect(screen.getByText('To retry')).toBeTruthy();
  act(() => navigate('DealDetail', { dealId: 2 }));
  expect(screen.getByText('Deal 2')).toBeTruthy();
});
