import { DarkTheme, DefaultTheme, type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Colors } from '@/components/theme/Colors';
import { darkMode } from '@/core/config';
import { afterPaint } from '@/core/helpers/afterPaint';
import { setLocale } from '@/core/localeService';
import { getCurrentRoute, navigateByName, navigationRef, pop } from '@/core/navigationService';
import { NoInternetScreen } from '@/NoInternet/NoInternetScreen';
import { setBackFallback } from '@/platform/backKey';
import { watchNetwork } from '@/platform/network';
import { useAppDispatch, useAppSelector, useIsDarkMode } from '@/store/hooks';
import { selectLang } from '@/store/selectors';

import { openWhatWaits } from './gate';
import { AfterFirstScreen } from './lazyScreens';
import { NewsModalContainer } from './NewsModal/NewsModalContainer';
import { Root } from './Root';
import { SignOutCover } from './SignOutCover';

const lightTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.BACKGROUND } };
const darkTheme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: darkMode.BACKGROUND_FILL_COLOR } };

/** A screen's own `navigate` knows only the navigators around it. */
const openElsewhere = ({ type, payload }: NavigationAction) => {
  const { name, params } = (payload ?? {}) as { name?: string; params?: object };
  if (type === 'NAVIGATE' && name) navigateByName(name, params);
};

/** Draws nothing, so that what it listens to redraws no screen. */
function AppEffects() {
  const language = useAppSelector(selectLang);

  useEffect(() => void setLocale(language), [language]);
  // In a browser a language's texts come over the network, which may have been gone.
  useEffect(() => watchNetwork((isOnline) => isOnline && void setLocale(language)), [language]);
  useEffect(() => setBackFallback(pop), []);

  return null;
}

/** Holds what belongs to no single screen: the navigation, the app-wide channels and windows. */
export function AppContainer() {
  const dispatch = useAppDispatch();
  const isDark = useIsDarkMode();
  const [hasStarted, setStarted] = useState(false);

  const onStateChange = () => {
    dispatch(openWhatWaits());
    if (getCurrentRoute()?.name !== 'AuthLoading') void afterPaint().then(() => setStarted(true));
  };

  return (
    <>
      <AppEffects />
      <NavigationContainer
        ref={navigationRef}
        theme={isDark ? darkTheme : lightTheme}
        documentTitle={{ enabled: false }}
        onStateChange={onStateChange}
        onUnhandledAction={openElsewhere}
      >
        <Root />
      </NavigationContainer>
      {hasStarted && <AfterFirstScreen />}
      <NewsModalContainer />
      <SignOutCover />
      <NoInternetScreen />
    </>
  );
}
