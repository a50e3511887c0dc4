import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch picture up until `hideSplash`; call it before the first draw. */
export const keepSplash = (): void => void SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = (): void => SplashScreen.hide();
