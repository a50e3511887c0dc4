import { BackHandler } from 'react-native';

/** The newest handler is asked first; true consumes the press. Gives the function that removes it. */
export const addBackHandler = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/** What a press does that no handler consumes. On a phone the navigator hears the key by itself. */
export const setBackFallback = (_goBack: () => void): void => undefined;

export const exitApp = (): void => BackHandler.exitApp();
