import { useEffect } from 'react';

import { useHasBeenFocused } from '@/components/hooks/useHasBeenFocused';
import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { logEvent } from '@/core/reports/analytics';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import { changeThemeApp } from '@/store/persisted/persistedActions';
import { selectIsAuthorized, selectIsReducedMode, selectLang } from '@/store/selectors';
import { logout } from '@/store/settings/actions/logout';
import { getCurrencies } from '@/store/settings/actions/referenceLists';
import {
  getCheckSubscriptionsZor,
  getListCheckSubscriptions,
  getListTypesSubscriptions,
} from '@/store/settings/actions/subscriptions';

import { Settings } from './Settings';

export const SettingsScreen = () => <SettingsContainer />;

function SettingsContainer() {
  const dispatch = useAppDispatch();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const isReduced = useAppSelector(selectIsReducedMode);
  const language = useAppSelector(selectLang);
  const isDarkMode = useIsDarkMode();

  // The currencies' names come in the interface language.
  const isOpen = useHasBeenFocused();
  useEffect(() => {
    if (isOpen) void dispatch(getCurrencies());
  }, [dispatch, language, isOpen]);

  useLoadOnFocus(() => {
    if (isAuthorized) {
      void dispatch(getCheckSubscriptionsZor());
      void dispatch(getListCheckSubscriptions());
    }
    void dispatch(getListTypesSubscriptions());
  }, String(isAuthorized));

  const toggleTheme = () => {
    logEvent(isDarkMode ? 'black_theme_off' : 'black_theme_on');
    dispatch(changeThemeApp(!isDarkMode));
  };

  return (
    <Settings
      isAuthorized={isAuthorized}
      hasBurnAddresses={!isReduced}
      language={language}
      isDarkMode={isDarkMode}
      onToggleTheme={toggleTheme}
      onSignOut={() => void dispatch(logout())}
    />
  );
}
