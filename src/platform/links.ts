import { Linking } from 'react-native';

/** How the application's own links begin. */
export const ownPrefixes = ['vorda://'];

/**
 * Tells the link that launched the application and each later one. Gives the function that ends it. Android may launch
 * the application again in a script that still runs, so each watch asks anew.
 */
export const watchLinks = (listener: (url: string) => void): (() => void) => {
  Linking.getInitialURL().then(
    (url) => url && listener(url),
    (error: unknown) => console.warn('error getInitialState', error),
  );
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
