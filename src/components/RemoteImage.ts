import type { ImageProps } from 'expo-image';

import { lazyScreen } from './stack/lazyScreen';

/**
 * A picture from the network, with headers and a say over its caching. Its library comes at the first use: imported
 * by two rooms, it would join the shared code that the first tab waits for.
 */
export const RemoteImage = lazyScreen<ImageProps>(async () => (await import('expo-image')).Image);
