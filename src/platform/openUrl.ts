import { Linking } from 'react-native';

/** Hands an address to another application; false when none takes it. */
export const openUrl = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
