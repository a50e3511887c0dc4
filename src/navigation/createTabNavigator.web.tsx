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
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { laidOutAhead, outOfSight } from '@/components/stack/outOfSight.web';
import { useInsets } from '@/components/windows/useInsets';
import type { TabRouteParams } from '@/core/routes';

/** Keeps each tab from its first visit on, or, unless it is lazy, from the start. */
function TabNavigator({ tabBar, ...props }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props);
  const insets = useInsets();
  const openKey = state.routes[state.index]?.key;
  const [visited, setVisited] = useState([openKey]);
  if (!visited.includes(openKey)) setVisited([...visited, openKey]);
  const hiddenStyle = (key: string) => (visited.includes(key) ? styles.hidden : styles.ahead);

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes
          .filter(({ key }) => visited.includes(key) || descriptors[key]?.options.lazy === false)
          .map(({ key }) => (
            <View
              key={key}
              aria-hidden={key !== openKey}
              testID={key === openKey ? 'open-tab' : undefined}
              style={[StyleSheet.absoluteFill, key !== openKey && hiddenStyle(key)]}
            >
              {descriptors[key]?.render()}
            </View>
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
  ahead: laidOutAhead,
});
