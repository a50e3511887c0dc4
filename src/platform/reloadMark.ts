import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'isReloading';

/** Tells the next start that the application has begun anew by itself, and was not opened. */
export const reloadMark = {
  set: (): Promise<void> => AsyncStorage.setItem(KEY, 'true').catch(() => undefined),

  /** Whether it was set. Tells so once. */
  take: async (): Promise<boolean> => {
    const mark = await AsyncStorage.getItem(KEY).catch(() => null);
    if (mark) await AsyncStorage.removeItem(KEY).catch(() => undefined);
    return mark !== null;
  },
};
