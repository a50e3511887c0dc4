import { secureStore } from '@/platform/secureStore';

import { deviceCrypto } from './deviceCrypto';

/** `leftSession` holds the tokens of a sign-out that the service has yet to hear of. */
type SecretKey = 'pinCode' | 'token' | 'refreshToken' | 'leftSession';

type Secret =
  | { kind: 'value'; value: string }
  /** `undecryptable` was left by another installation and is deleted; `unreadable` stays for the next try. */
  | { kind: 'absent' | 'undecryptable' | 'unreadable'; value?: undefined };

const readSecret = async (key: SecretKey): Promise<Secret> => {
  try {
    const stored = await secureStore.read(key);
    if (!stored) return { kind: 'absent' };
    const value = await deviceCrypto.decrypt(stored);
    if (value) return { kind: 'value', value };
  } catch {
    return { kind: 'unreadable' };
  }
  await secureStore.remove(key).catch(() => undefined);
  return { kind: 'undecryptable' };
};

/** The PIN and the tokens, encrypted for this device. Reads never reject; writes and removals do. */
export const secureStorage = {
  setSecureStorage: async (key: SecretKey, value: string): Promise<void> =>
    secureStore.write(key, await deviceCrypto.encrypt(value)),
  /** The entry as it lies in the store, still encrypted. */
  getSecureStorage: async (key: SecretKey): Promise<string | undefined> =>
    (await secureStore.read(key).catch(() => null)) ?? undefined,
  removeSecureStorage: (key: SecretKey): Promise<void> => secureStore.remove(key),
  /** Quick, since nothing is deciphered. A store that can't be read just now may hold the entry. */
  mayHold: (key: SecretKey): Promise<boolean> => secureStore.has(key).catch(() => true),
  /** The plain value, or the reason why there is none. */
  readSecret,
};
