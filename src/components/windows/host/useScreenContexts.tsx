import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  PreventRemoveContext,
  ThemeContext,
} from '@react-navigation/native';
import { type ReactNode, use } from 'react';

/** Wraps what the host will draw outside the navigator in the navigation contexts of the screen that it comes from. */
export function useScreenContexts(children: ReactNode): ReactNode {
  const container = use(NavigationContainerRefContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const preventRemove = use(PreventRemoveContext);
  const theme = use(ThemeContext);

  return (
    <NavigationContainerRefContext value={container}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <PreventRemoveContext value={preventRemove}>
            <ThemeContext value={theme}>{children}</ThemeContext>
          </PreventRemoveContext>
        </NavigationRouteContext>
      </NavigationContext>
    </NavigationContainerRefContext>
  );
}
