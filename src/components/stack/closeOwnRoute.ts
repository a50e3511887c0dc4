import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';

type Navigation = {
  getState: () => NavigationState | undefined;
  dispatch: (action: NavigationAction) => void;
};

/** Closes this screen, whatever lies above it by now, and does nothing once it is gone. */
export const closeOwnRoute = (navigation: Navigation, route: { key: string }): void => {
  const state = navigation.getState();
  if (state?.routes.some(({ key }) => key === route.key))
    navigation.dispatch({ ...CommonActions.goBack(), source: route.key, target: state.key });
};
