import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import type { TabRouteParams } from '@/core/routes';

export const createTabNavigator = () => createBottomTabNavigator<TabRouteParams>();
