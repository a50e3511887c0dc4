import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useSyncExternalStore } from 'react';

import { ParentWindowContext } from '../windows/host/ParentWindowContext';
import { type Reload, reloadsInSight } from './reloadsInSight';

function useIsInSight() {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? false);
}

/** A browser has no pull-to-refresh, so the header above gets a button for it. */
export function useRefresh({ onRefresh, isRefreshing = false }: Partial<Reload> & { isDark: boolean }): undefined {
  const isInSight = useIsInSight();
  const windowId = use(ParentWindowContext);

  useLayoutEffect(() => {
    if (!onRefresh || !isInSight) return;
    const reload = { onRefresh, isRefreshing, windowId };
    reloadsInSight.set([...reloadsInSight.get(), reload]);
    return () => reloadsInSight.set(reloadsInSight.get().filter((other) => other !== reload));
  }, [onRefresh, isRefreshing, isInSight, windowId]);
}
