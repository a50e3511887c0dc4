import { getRandomValues } from 'expo-crypto';

/** Strong enough for salts and passwords. */
export const randomBytes = (count: number): Uint8Array<ArrayBuffer> => getRandomValues(new Uint8Array(count));
