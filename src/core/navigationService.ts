import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
  StackActions,
} from '@react-navigation/native';

import { isRouteName, type RouteName, type RouteParams, routeParents } from './routes';

type State = NavigationState | PartialState<NavigationState>;
type Target = { name: RouteName; params?: object };
type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

export const navigationRef = createNavigationContainerRef<RouteParams>();

const rootState = (): State | undefined => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
const activeRoute = (state: State | undefined) => state?.routes[state.index ?? state.routes.length - 1];

/** The navigators on the way from the root to the screen that the user sees. */
const activeNavigators = (state = rootState()): State[] => {
  const inner = activeRoute(state)?.state;
  return state ? [state, ...(inner ? activeNavigators(inner) : [])] : [];
};

const isOpen = (name: RouteName): boolean =>
  activeNavigators().some((state) => state.routes.some((route) => route.name === name));

/** The active route of the root stack: `App` for everything inside the main stack. */
export const getCurrentRoute = (): Pick<Route<string>, 'name' | 'params'> | undefined => activeRoute(rootState());

/** The names of the active routes, from the root's down to that of the screen that the user sees. */
export const getActiveRouteNames = (): string[] =>
  activeNavigators().flatMap((state) => activeRoute(state)?.name ?? []);

const openScreen = () =>
  activeRoute(
    activeNavigators()
      .filter(({ type }) => type === 'stack')
      .at(-1),
  );

/** The key of the screen that the user sees. Its top tabs all count as that one screen. */
export const getOpenScreen = (): string | undefined => openScreen()?.key;

/** The same, but with another value for each record that the screen is given. */
export const getOpenRecord = (): string => JSON.stringify([openScreen()?.key, openScreen()?.params]);

const reset = (route: PartialState<NavigationState>['routes'][number]): void => {
  if (navigationRef.isReady()) navigationRef.resetRoot({ routes: [route] });
};

/** Closes everything and runs the start-up again, which asks for the PIN. */
export const restart = (): void => reset({ name: 'AuthLoading' });

/** Closes everything and shows the technical-work screen. */
export const showTechnicalWork = (): void => {
  if (!isOpen('TechnicalWork')) reset({ name: 'TechnicalWork' });
};

/** Leaves one screen of the root stack, with no way back. */
export const showOnly = <Name extends RouteName>(...[name, params]: Arguments<Name>): void => reset({ name, params });

/** Leaves only the tabs, fresh and on the first of them: the end of every way in. */
export const showTabs = (): void => {
  if (!isOpen('TechnicalWork')) reset({ name: 'App', state: { routes: [{ name: 'Tabs' }] } });
};

/** Leaves only the sign-in, with fresh tabs below it: the end of every way out. */
export const showSignIn = (): void => {
  if (!isOpen('TechnicalWork')) reset({ name: 'App', state: { routes: [{ name: 'Tabs' }, { name: 'Auth' }] } });
};

/** `{ name: 'Settings', params: { screen: 'Security' } }` means `Security`. */
const innermost = ({ name, params }: Target): Target =>
  params && 'screen' in params && isRouteName(params.screen)
    ? innermost({ name: params.screen, params: (params as { params?: object }).params })
    : { name, params };

/** Whether one of the navigators on the screen has the route. */
const isAtHand = (name: RouteName): boolean => activeNavigators().some((state) => state.routeNames?.includes(name));

/** The same target as seen from the nearest navigator that is on the screen. */
const reachable = (target: Target): Target => {
  const parent = routeParents[target.name];
  if (!parent || isAtHand(target.name)) return target;
  // A room's first screen goes below the one asked for. Higher up the same would put the tabs under the PIN screen.
  const firstBelow = parent !== 'App' && parent !== 'Tabs';
  const params = { screen: target.name, params: target.params, pop: true, ...(firstBelow && { initial: false }) };
  // The wallet's tab shares its name with the coin list, so a tab is always asked for through `Tabs`.
  return routeParents[parent] === 'Tabs'
    ? reachable({ name: 'Tabs', params: { screen: parent, params } })
    : reachable({ name: parent, params });
};

const beforePin: RouteName[] = ['PinCode', 'AppBlocked', 'Auth', 'WebViewer'];

/** A late answer of the service must not lead past the start-up, the technical-work screen or the sign-in PIN. */
export const isBarred = (name: RouteName): boolean => {
  if (isOpen('AuthLoading')) return true;
  if (isOpen('TechnicalWork')) return name !== 'WebViewer';
  return isOpen('PinCode') && !beforePin.includes(name);
};

/** `navigate` for a name that no type vouches for. An unknown name changes nothing. */
export const navigateByName = (name: string, params?: object): void => {
  if (!navigationRef.isReady() || !isRouteName(name)) return;
  if (name === 'AuthLoading') return restart();
  if (name === 'TechnicalWork') return showTechnicalWork();
  const target = innermost({ name, params });
  if (isBarred(target.name)) return;
  const next = reachable(target);
  navigationRef.dispatch(CommonActions.navigate(next.name, next.params, { pop: true }));
};

/** Goes back to the route if it is open, replacing its parameters, and opens it otherwise, from wherever the user is. */
export const navigate = <Name extends RouteName>(...[name, params]: Arguments<Name>): void =>
  navigateByName(name, params);

/** Adds a screen to the nearest stack that has it, even when one of that name is open; from elsewhere as `navigate`. */
export const push = <Name extends RouteName>(...[name, params]: Arguments<Name>): void => {
  if (!isAtHand(name)) navigateByName(name, params);
  else if (!isBarred(name)) navigationRef.dispatch(StackActions.push(name, params));
};

/** Puts the route in place of the active one of the nearest stack that has it. */
export const replace = <Name extends RouteName>(...[name, params]: Arguments<Name>): void => {
  if (name === 'AuthLoading') restart();
  else if (navigationRef.isReady() && !isBarred(innermost({ name, params }).name))
    navigationRef.dispatch(StackActions.replace(name, params));
};

/** Goes one step back, and tells whether there was one. */
export const pop = (): boolean => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};
