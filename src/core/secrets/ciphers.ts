// The only module that imports the cipher libraries. Reach it by import(), which keeps them out of the start.
import { cbc } from '@noble/ciphers/aes.js';
import { md5, sha1 } from '@noble/hashes/legacy.js';
import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

export const SALT_LENGTH = 8;
export const toHex = bytesToHex;

export const sha256Hex = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));

/**
 * Gives the first byte of the SHA-1 of `prefix` and a short ASCII ending, for hundreds of endings in a row. The prefix
 * is hashed only once and the buffers are reused: making them anew takes longer than the hashing.
 */
export const firstSha1Byte = (prefix: string) => {
  const begun = sha1.create().update(utf8ToBytes(prefix));
  const hash = sha1.create();
  const result = new Uint8Array(sha1.outputLen);
  return (ending: string): number | undefined => {
    const bytes = new Uint8Array(ending.length).map((_, index) => ending.charCodeAt(index));
    begun._cloneInto(hash).update(bytes).digestInto(result);
    return result[0];
  };
};

/** Few rounds: its input is an identifier that nobody guesses, and the start waits for it. */
export const deriveKeyHex = (password: string, salt: string): string =>
  bytesToHex(pbkdf2(sha256, utf8ToBytes(password), utf8ToBytes(salt), { c: 16, dkLen: 32 }));

/** OpenSSL's EVP_BytesToKey with MD5 and one round, which is the form that the service reads. */
const keyAndVector = (passPhrase: string, salt: Uint8Array) => {
  const seed = concatBytes(utf8ToBytes(passPhrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  return { key: concatBytes(first, second), iv: md5(concatBytes(second, seed)) };
};

/** AES-256-CBC with PKCS#7. */
export const encryptAes = (text: string, passPhrase: string, salt: Uint8Array) => {
  const { key, iv } = keyAndVector(passPhrase, salt);
  return { ciphertext: cbc(key, iv).encrypt(utf8ToBytes(text)), iv };
};

/** Throws when the result is not a well-filled UTF-8 text, as under another pass phrase. */
export const decryptAes = (ciphertext: Uint8Array, passPhrase: string, salt: Uint8Array): string => {
  const { key, iv } = keyAndVector(passPhrase, salt);
  return new TextDecoder('utf-8', { fatal: true }).decode(cbc(key, iv).decrypt(ciphertext));
};
