/*
 * Shows the logo while the start-up runs, and launches it on mounting. `startUp` reports when the
 * language is ready, which lets the tagline appear translated, and later opens the first screen
 * itself. The splash is hidden when the backdrop has loaded or when this screen leaves.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Backdrop } from '@/components/entry/Backdrop';
import { Logo } from '@/components/entry/Logo';
import { Colors } from '@/components/theme/Colors';
import { fontFamily, height, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { hideSplash } from '@/platform/splash';
import { useAppDispatch } from '@/store/hooks';

import { startUp } from './startUp';

/** Always the only route of the root stack, and mounted anew for each start-up. */
export function AuthLoadingScreen() {
  const dispatch = useAppDispatch();
  const t = useTranslate();
  const [isTaglineReady, setTaglineReady] = useState(false);

  useEffect(() => {
    const shown = new AbortController();
    void dispatch(startUp({ onLanguageReady: () => setTaglineReady(true), signal: shown.signal }));
    return () => {
      // Keeps a start-up that is still running from opening its screen over the one that came
      // instead.
      shown.abort();
      // A quick start-up ends before the picture has loaded.
      hideSplash();
    };
  }, [dispatch]);

  // The blank holds a line for the tagline, so the centred logo does not jump when a one-line text
  // arrives.
  return (
    <Backdrop onLoadEnd={hideSplash} style={styles.screen}>
      <Logo />
      <Text style={styles.tagline}>{isTaglineReady ? t('authLoading.cryptocurrencyTradingPlatform') : ' '}</Text>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: height(16) },
  tagline: {
    paddingHorizontal: width(30),
    textAlign: 'center',
    fontFamily: fontFamily.Montserrat500,
    fontSize: sp(16),
    color: Colors.WHITE,
  },
});
