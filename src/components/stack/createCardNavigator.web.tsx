// The library's stack for the browser comes with a header, a search bar and a colour library, all in the start.
import { createNavigatorFactory, StackRouter, useNavigationBuilder, useTheme } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import type { RouteParams } from '@/core/routes';

import { outOfSight } from './outOfSight.web';

/** Shows the top card. Those below it stay mounted. */
function CardNavigator({ initialRouteName, children, screenLayout, UNSTABLE_router }: NativeStackNavigatorProps) {
  const backgroundColor = useTheme().colors.background;
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, {
    initialRouteName,
    children,
    screenLayout,
    UNSTABLE_router,
  });

  return render(
    <View style={[styles.stack, { backgroundColor }]}>
      {state.routes.map(({ key }, index) => (
        <View
          key={key}
          aria-hidden={index !== state.index}
          style={[StyleSheet.absoluteFill, index !== state.index && styles.covered]}
        >
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const createCardNavigator = (): ReturnType<typeof createNativeStackNavigator<RouteParams>> =>
  createNavigatorFactory(CardNavigator)();

const styles = StyleSheet.create({
  stack: { flex: 1 },
  covered: outOfSight,
});
