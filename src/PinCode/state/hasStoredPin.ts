import { secureStorage } from '@/core/secrets/secureStorage';

/** A PIN that can't be read just now still guards the account; one that no longer decrypts does not. */
export async function hasStoredPin(): Promise<boolean> {
  const { kind } = await secureStorage.readSecret('pinCode');
  return kind === 'value' || kind === 'unreadable';
}
