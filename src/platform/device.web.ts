import Constants from 'expo-constants';

import { randomBytes } from './randomBytes';

const ID_KEY = 'deviceUniqueId';

export const device = {
  brand: 'Browser',
  systemName: 'Android',
  systemVersion: /Android ([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
  appVersion: Constants.expoConfig?.version ?? '',
};

const storedOrNewId = (): string => {
  const made = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    const stored = localStorage.getItem(ID_KEY);
    if (stored) return stored;
    localStorage.setItem(ID_KEY, made);
  } catch {
    // Without a storage the id lasts as long as the page.
  }
  return made;
};

let id: string | undefined;

/** A browser tells no identifier, so it gets a random one and keeps it. */
export const uniqueDeviceId = async (): Promise<string> => (id ??= storedOrNewId());
