// Entries lie in the local storage, sealed by a key that the browser keeps in IndexedDB and never hands out.
import { randomBytes } from './randomBytes';

const PREFIX = 'secure.';
const IV_LENGTH = 12;

// A page that came over plain http gets no sealing from the browser; its entries have only the application's cipher.
const canSeal = (): boolean => crypto.subtle !== undefined;

const inKeyStore = <T>(mode: IDBTransactionMode, work: (keys: IDBObjectStore) => IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    const opening = indexedDB.open('secure', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => {
      const transaction = opening.result.transaction('keys', mode);
      const request = work(transaction.objectStore('keys'));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
      opening.result.close();
    };
  });

const storedKey = (): Promise<CryptoKey | undefined> => inKeyStore('readonly', (keys) => keys.get('seal'));

const storedOrNewKey = async (): Promise<CryptoKey> => {
  const stored = await storedKey();
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  try {
    await inKeyStore('readwrite', (keys) => keys.add(made, 'seal'));
    return made;
  } catch (error) {
    // Another tab may have been first.
    return (await storedKey()) ?? Promise.reject(error);
  }
};

let knownKey: CryptoKey | undefined;
const sealingKey = async (): Promise<CryptoKey> => (knownKey ??= await storedOrNewKey());

const cipherFor = (key: string, iv: BufferSource): AesGcmParams => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(key),
});

const seal = async (key: string, value: string): Promise<string> => {
  const iv = randomBytes(IV_LENGTH);
  const sealed = await crypto.subtle.encrypt(cipherFor(key, iv), await sealingKey(), new TextEncoder().encode(value));
  return btoa(String.fromCharCode(...iv, ...new Uint8Array(sealed)));
};

/** An entry that does not open is given as it lies, so that its reader finds it damaged rather than missing. */
const unseal = async (key: string, entry: string): Promise<string> => {
  const secret = await sealingKey();
  try {
    const bytes = Uint8Array.from(atob(entry), (letter) => letter.charCodeAt(0));
    const cipher = cipherFor(key, bytes.slice(0, IV_LENGTH));
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher, secret, bytes.slice(IV_LENGTH)));
  } catch {
    return entry;
  }
};

export const secureStore = {
  has: async (key: string): Promise<boolean> => !!localStorage.getItem(PREFIX + key),
  /** Null for a missing entry; rejects when the store can't be read now. */
  read: async (key: string): Promise<string | null> => {
    const entry = localStorage.getItem(PREFIX + key);
    return entry && canSeal() ? unseal(key, entry) : entry;
  },
  write: async (key: string, value: string): Promise<void> =>
    localStorage.setItem(PREFIX + key, canSeal() ? await seal(key, value) : value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(PREFIX + key),
};
