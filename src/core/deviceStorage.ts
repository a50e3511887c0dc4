import AsyncStorage from '@react-native-async-storage/async-storage';

/** Like `getItem`, but rejects when the storage can't be read: for records that must not be taken for missing. */
const readItem = async (key: string): Promise<string | false> => (await AsyncStorage.getItem(key)) || false;

const setItem = async (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value);

/** Preferences and flags that outlive a restart. Secrets belong in `secureStorage`. */
export const deviceStorage = {
  /** False for a missing key, an empty text and a storage that refuses. */
  getItem: (key: string): Promise<string | false> => readItem(key).catch((): false => false),
  readItem,
  /** Rejects when the storage is full or refuses. */
  setItem,
  /** For a value that the application can do without; tells whether it was stored. */
  trySetItem: (key: string, value: string): Promise<boolean> =>
    setItem(key, value).then(
      () => true,
      () => false,
    ),
  removeItem: async (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
