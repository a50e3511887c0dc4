import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { logEvent } from '@/core/reports/analytics';

/** For the screen of a top tab: records the event at mount and at each press of its tab, also while it is shown. */
export function useTabVisit(event: string): void {
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();

  useEffect(() => {
    logEvent(event);
    return navigation.addListener('tabPress', () => logEvent(event));
  }, [navigation, event]);
}
