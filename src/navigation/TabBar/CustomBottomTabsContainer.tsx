/*
 * Joins the tab bar to the navigator and the store. A press is checked against the sign-in state,
 * then navigates, and is logged either way.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { logEvent } from '@/core/reports/analytics';
import type { TabName } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';
import { selectIsAuthorized, selectUserId } from '@/store/selectors';

import { BurnReminders } from './BurnReminders';
import { CustomBottomTabs } from './CustomBottomTabs';

const needsAccount: TabName[] = ['Wallet', 'Profile'];

export function CustomBottomTabsContainer({ state, navigation }: BottomTabBarProps) {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const userId = useAppSelector(selectUserId);

  const open = (tab: TabName) => {
    const isRefused = !isAuthorized && needsAccount.includes(tab);
    // A guest who presses Wallet lands on Auth, logged as 'unauthorized_tab_wallet'; a signed-in
    // user gives 'tab_wallet'.
    if (isRefused) navigation.navigate('Auth');
    else navigation.navigate(tab, tab === 'Profile' ? { id: userId } : undefined);
    logEvent(`${isRefused ? 'unauthorized_' : ''}tab_${tab.toLowerCase()}`);
  };

  // The key mounts BurnReminders afresh for another user, so no responses carry over.
  return (
    <>
      <CustomBottomTabs tabs={state.routeNames as TabName[]} activeIndex={state.index} onPress={open} />
      {isAuthorized && <BurnReminders key={userId} />}
    </>
  );
}
