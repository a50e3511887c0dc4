// The library's tabs for the browser take a hidden tab's layout away; these keep it.
import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Activity, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { preloadScreens } from '@/components/stack/lazyScreen';
import { outOfSight } from '@/components/stack/outOfSight.web';
import { useInsets } from '@/components/windows/useInsets';
import type { TabRouteParams } from '@/core/routes';

/**
 * Keeps each tab from its first visit on. The others are drawn ahead once their code has come: at leisure, out of sight,
 * and without their effects, so that they load and follow nothing before they are opened.
 */
function TabNavigator({ initialRouteName, backBehavior, children, tabBar, UNSTABLE_router }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, {
    initialRouteName,
    backBehavior,
    children,
    UNSTABLE_router,
  });
  const insets = useInsets();
  const openKey = state.routes[state.index]?.key;
  const [visited, setVisited] = useState([openKey]);
  if (!visited.includes(openKey)) setVisited([...visited, openKey]);
  const [isAllLoaded, setAllLoaded] = useState(false);
  useEffect(() => void preloadScreens().then(() => setAllLoaded(true)), []);

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes
          .filter(({ key }) => isAllLoaded || visited.includes(key))
          .map(({ key }) => (
            <Activity key={key} mode={visited.includes(key) ? 'visible' : 'hidden'}>
              <View
                aria-hidden={key !== openKey}
                testID={key === openKey ? 'open-tab' : undefined}
                style={[StyleSheet.absoluteFill, key !== openKey && styles.hidden]}
              >
                {descriptors[key]?.render()}
              </View>
            </Activity>
          ))}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </View>,
  );
}

export const createTabNavigator = (): ReturnType<typeof createBottomTabNavigator<TabRouteParams>> =>
  createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: outOfSight,
});
