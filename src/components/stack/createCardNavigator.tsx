import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteParams } from '@/core/routes';

export const createCardNavigator = () => createNativeStackNavigator<RouteParams>();
