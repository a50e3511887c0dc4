import { Linking } from 'react-native';

let isLaunchTold = false;

/** Tells the link that launched the application, once, and each later one. Gives the function that ends it. */
export const watchLinks = (listener: (url: string) => void): (() => void) => {
  if (!isLaunchTold)
    Linking.getInitialURL().then(
      (url) => url && listener(url),
      (error: unknown) => console.warn('error getInitialState', error),
    );
  isLaunchTold = true;
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
