import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState, type PartialState } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { createStack } from '@/components/stack/createStack';
import * as service from '@/core/navigationService';
import { type RouteName, routeParents, type ScreenProps } from '@/core/routes';
import { createStore } from '@/createStore';

// The application's tree with empty screens.
const shown: Partial<Record<string, ScreenProps<RouteName>>> = {};
const Empty = (props: ScreenProps<RouteName>) => {
  Object.assign(shown, { [props.route.name]: props });
  return null;
};

const childrenOf = (parent: RouteName | null) =>
  (Object.keys(routeParents) as RouteName[]).filter((name) => routeParents[name] === parent);

const stackOf = (names: RouteName[], inner: Partial<Record<RouteName, ComponentType>> = {}) => {
  const Stack = createStack();
  return () => (
    <Stack.Navigator initialRouteName={names[0]!}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={inner[name] ?? Empty} />
      ))}
    </Stack.Navigator>
  );
};

const Tabs = createBottomTabNavigator();
const rooms = {
  P2P: stackOf(childrenOf('P2P')),
  Wallet: stackOf(['Wallet', ...childrenOf('Wallet'), 'AppBlocked']),
  Settings: stackOf(childrenOf('Settings'), { IntegrationKelmClub: stackOf(childrenOf('IntegrationKelmClub')) }),
};
const TabsRoutes = () => (
  <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
    {Object.entries(rooms).map(([name, room]) => (
      <Tabs.Screen key={name} name={name} component={room} />
    ))}
  </Tabs.Navigator>
);
const Root = stackOf([...childrenOf(null), 'WebViewer'], { App: stackOf(childrenOf('App'), { Tabs: TabsRoutes }) });

/** The routes of each stack on the way to the visible screen, as "App / Tabs / P2P / P2PHome DealDetail". */
const place = (
  state: NavigationState | PartialState<NavigationState> = service.navigationRef.getRootState()!,
): string => {
  const active = state.routes[state.index ?? 0]!;
  const here = state.type === 'tab' ? active.name : state.routes.map(({ name }) => name).join(' ');
  return active.state ? `${here} / ${place(active.state)}` : here;
};

const walk = (...steps: (() => unknown)[]) => {
  for (const step of steps) act(() => void step());
};

beforeEach(() => {
  // The navigation library warns that the wallet's tab and its first screen share a name.
  jest.spyOn(console, 'warn').mockImplementation();
  render(
    <Provider store={createStore()}>
      <NavigationContainer ref={service.navigationRef}>
        <Root />
      </NavigationContainer>
    </Provider>,
  );
  walk(service.showTabs);
});

test("opens a screen of another tab with that tab's first screen below it", () => {
  walk(() => service.navigate('AddressInfo', { currency: 'BTC', address: 'a' }));
  expect(place()).toBe('App / Tabs / Wallet / Wallet AddressInfo');
  walk(() => service.navigate('Settings', { screen: 'Notifications' }));
  expect(place()).toBe('App / Tabs / Settings / SettingsHome Notifications');
  walk(() => service.navigate('IntegrationKelmClubAddressAdd'));
  expect(place()).toContain('IntegrationKelmClub / IntegrationKelmClubChooseWay IntegrationKelmClubAddressAdd');
});

test('goes back to a screen that is open and replaces its parameters, while push adds one', () => {
  walk(
    () => service.navigate('DealDetail', { dealId: 1, needChat: 'false' }),
    () => service.navigate('TradeOfferDetail', { offerId: 2 }),
    () => service.push('AlienProfile', { id: 3 }),
    () => service.push('AlienProfile', { id: 4 }),
  );
  expect(place()).toBe('App / Tabs AlienProfile AlienProfile');
  walk(() => service.navigate('DealDetail', { dealId: 5 }));
  expect(place()).toBe('App / Tabs / P2P / P2PHome DealDetail');
  expect(shown.DealDetail?.route.params).toEqual({ dealId: 5 });
});

test("a screen's own call reaches a screen through the tab that is named like its first screen", () => {
  walk(
    () => service.navigate('SendTransaction'),
    () =>
      shown.SendTransaction?.navigation.navigate('Wallet', { screen: 'WalletDetail', params: { deepLink: 'true' } }),
  );
  expect(place()).toBe('App / Tabs / Wallet / Wallet SendTransaction WalletDetail');
  expect(shown.WalletDetail?.route.params).toEqual({ deepLink: 'true' });
});

test('push finds a screen of a stack that is not on the screen', () => {
  walk(
    () => service.push('AlienProfile', { id: 3 }),
    () => service.push('TradeOfferDetail', { offerId: 2 }),
  );
  expect(place()).toBe('App / Tabs / P2P / P2PHome TradeOfferDetail');
});

test.each([
  ['the start-up', service.restart, 'AuthLoading'],
  ['maintenance', service.showTechnicalWork, 'TechnicalWork'],
  ['the PIN', () => service.showOnly('App', { screen: 'PinCode' }), 'App / PinCode'],
])('nothing leads past %s', (_, show, expected) => {
  walk(
    show,
    () => service.navigate('SendTransaction'),
    () => service.navigate('App', { screen: 'Tabs' }),
    () => service.push('AlienProfile', { id: 3 }),
    () => service.replace('Tabs'),
    service.pop,
  );
  expect(place()).toBe(expected);
});

test('an unknown name changes nothing', () => {
  walk(() => service.navigateByName('constructor'));
  expect(place()).toBe('App / Tabs / P2P / P2PHome');
});

test('a screen closes only itself, and only once', () => {
  walk(
    () => service.navigate('DealDetail', { dealId: 1 }),
    () => service.navigate('TradeOfferDetail', { offerId: 2 }),
  );
  const { navigation, route } = shown.DealDetail!;
  walk(
    () => closeOwnRoute(navigation, route),
    () => closeOwnRoute(navigation, route),
  );
  expect(place()).toBe('App / Tabs / P2P / P2PHome TradeOfferDetail');
});
