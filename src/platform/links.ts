import { Linking } from 'react-native';

import { reloadMark } from './reloadMark';

/** How the application's own links begin. */
export const ownPrefixes = ['vorda://'];

/** The system still names the link of the launch after a reload, when it has long been followed. */
const findLaunchLink = async (): Promise<string | null> => ((await reloadMark.take()) ? null : Linking.getInitialURL());

/**
 * Tells the link that launched the application and each later one. Gives the function that ends it. Android may launch
 * the application again in a script that still runs, so each watch asks anew.
 */
export const watchLinks = (listener: (url: string) => void): (() => void) => {
  findLaunchLink().then(
    (url) => url && listener(url),
    (error: unknown) => console.warn('error getInitialState', error),
  );
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
