import { Image } from 'react-native';

/** Brings a bundled picture into the browser's cache, for when the network is gone. */
export const prefetchPicture = (picture: number): void => {
  // In a browser the bundler gives an address, or a record with one.
  const source = picture as unknown as string | { uri: string };
  Image.prefetch(typeof source === 'string' ? source : source.uri).catch(() => undefined);
};
