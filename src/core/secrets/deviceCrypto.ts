import { device, uniqueDeviceId } from '@/platform/device';
import { randomBytes } from '@/platform/randomBytes';

import { deviceSalt } from '../config';
import { base64ToBytes, bytesToBase64 } from '../helpers/base64';
import { digest } from './digest';

/** OpenSSL's pass-phrase form begins with this mark and the salt. */
const MARK = new TextEncoder().encode('Salted__');

// Any change to these steps makes the PINs and tokens on users' devices unreadable.
const buildPassPhrase = async (): Promise<string> => {
  const [{ deriveKeyHex, sha256Hex }, id] = await Promise.all([import('./ciphers'), uniqueDeviceId()]);
  const headLength = Math.floor(id.length / 1.5);
  const salt = deviceSalt + device.systemName;
  const joined = deriveKeyHex(id.slice(0, headLength), salt) + salt + id.slice(headLength);
  return sha256Hex(Array.from(joined).reverse().join(''));
};

let passPhrase: string | undefined;

/** The pass phrase bound to this device. It is never stored. */
const getUniqueID = async (): Promise<string> => (passPhrase ??= await buildPassPhrase());

const encrypt = async (text: string): Promise<string> => {
  const { encryptAes, SALT_LENGTH } = await import('./ciphers');
  const salt = randomBytes(SALT_LENGTH);
  const { ciphertext } = encryptAes(text, await getUniqueID(), salt);
  return bytesToBase64(Uint8Array.of(...MARK, ...salt, ...ciphertext));
};

/** Empty for a text that this device did not encrypt. Rejects only when the cipher can't run at present. */
const decrypt = async (text: string): Promise<string> => {
  const [{ decryptAes, SALT_LENGTH }, phrase] = await Promise.all([import('./ciphers'), getUniqueID()]);
  try {
    const bytes = base64ToBytes(text).slice(MARK.length);
    return decryptAes(bytes.slice(SALT_LENGTH), phrase, bytes.slice(0, SALT_LENGTH));
  } catch {
    return '';
  }
};

export const deviceCrypto = {
  getUniqueID,
  encrypt,
  decrypt,
  hashSecure: digest,
  validHashSecure: async (text: string, hash: string): Promise<boolean> => (await digest(text)) === hash,
};
