import { useSyncExternalStore } from 'react';

import { getActiveRouteNames, navigationRef } from '@/core/navigationService';

const watchScreen = (onChange: () => void) => navigationRef.addListener('state', onChange);
const screenInFront = () => getActiveRouteNames().at(-1);

/** The name of the screen that the user sees, for what stands beside the navigators. */
export const useScreenInFront = () => useSyncExternalStore(watchScreen, screenInFront);
