import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { startTransition, useEffect, useState } from 'react';

import { inBoundary } from '@/components/failure/inBoundary';
import { adjustingNavigate } from '@/components/stack/adjustingNavigate';
import { preloadScreens } from '@/components/stack/lazyScreen';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectIsReducedMode } from '@/store/selectors';
import type { RootState } from '@/store/types';

import { createTabNavigator } from './createTabNavigator';
import { ExchangeRoutes, P2PRoutesNew, ProfileScreen, SettingsRoutes, WalletRoutes } from './lazyScreens';
import { CustomBottomTabsContainer } from './TabBar/CustomBottomTabsContainer';

const Tabs = createTabNavigator();

/** A screen that is asked for inside a tab gets the tab's first screen below it. */
const firstScreenBelow = adjustingNavigate(({ params }) =>
  params && 'screen' in params ? { params: { ...params, initial: false } } : {},
);

const tabBar = (props: BottomTabBarProps) => <CustomBottomTabsContainer {...props} />;

/** Of the three tabs of the reduced mode a guest may open only the settings. */
const selectFirstTab = (state: RootState) => {
  if (!selectIsReducedMode(state)) return 'P2P';
  return selectIsAuthorized(state) ? 'Wallet' : 'Settings';
};

/** Once the rooms' code has come, the tabs are drawn ahead, at leisure. They load nothing before they are opened. */
function useTabsDrawnAhead(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => void preloadScreens().then(() => startTransition(() => setReady(true))), []);
  return isReady;
}

export function TabsRoutes() {
  const firstTab = useAppSelector(selectFirstTab);
  const isReduced = useAppSelector(selectIsReducedMode);
  const areDrawnAhead = useTabsDrawnAhead();

  return (
    <Tabs.Navigator
      initialRouteName={firstTab}
      backBehavior="history"
      screenOptions={{ headerShown: false, lazy: !areDrawnAhead }}
      screenLayout={inBoundary}
      tabBar={tabBar}
      UNSTABLE_router={firstScreenBelow}
    >
      {!isReduced && <Tabs.Screen name="P2P" component={P2PRoutesNew} />}
      {!isReduced && <Tabs.Screen name="Exchange" component={ExchangeRoutes} />}
      <Tabs.Screen name="Wallet" component={WalletRoutes} />
      <Tabs.Screen name="Profile" component={ProfileScreen} />
      <Tabs.Screen name="Settings" component={SettingsRoutes} />
    </Tabs.Navigator>
  );
}
