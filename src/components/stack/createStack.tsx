import type { ReactNode } from 'react';

import type { RouteName } from '@/core/routes';

import { inBoundary } from '../failure/inBoundary';
import { adjustingNavigate } from './adjustingNavigate';
import { createCardNavigator } from './createCardNavigator';

/** Makes `navigate` go back to a route that is open instead of laying a second one over it. */
const returningRouter = adjustingNavigate(({ name = '', params = {} }, { routeNames }) => {
  const inner: { screen?: string; params?: object } = params;
  // A stack with a screen named like the route that holds it (`Wallet`) gets what was meant for that route.
  const isForHolder = routeNames.includes(name) && routeNames.includes(inner.screen ?? '');
  return isForHolder ? { name: inner.screen, params: inner.params, pop: true } : { pop: true };
});

export const noSwipeBack = { gestureEnabled: false };

/** Every stack of the application: cards without a header, since each screen draws its own. */
export const createStack = () => {
  const Stack = createCardNavigator();

  const Navigator = ({ initialRouteName, children }: { initialRouteName: RouteName; children: ReactNode }) => (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
      screenLayout={inBoundary}
      UNSTABLE_router={returningRouter}
    >
      {children}
    </Stack.Navigator>
  );

  return { Navigator, Screen: Stack.Screen };
};
