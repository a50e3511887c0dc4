import { randomBytes } from '@/platform/randomBytes';

import { bytesToBase64 } from '../helpers/base64';

/** The JSON envelope in which a code word travels to the service. */
export const encryptAESValue = async (text: string, passPhrase: string): Promise<string> => {
  const { encryptAes, SALT_LENGTH, toHex } = await import('./ciphers');
  const salt = randomBytes(SALT_LENGTH);
  const { ciphertext, iv } = encryptAes(text, passPhrase, salt);
  return JSON.stringify({ ct: bytesToBase64(ciphertext), iv: toHex(iv), s: toHex(salt) });
};
