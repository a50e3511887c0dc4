import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';

const cipherName = 'aes-256-cbc';

/** OpenSSL's EVP_BytesToKey with MD5 and one round: three chained digests give key and vector. */
const derive = (passPhrase: string, salt: Buffer) => {
  const digestAfter = (before: Buffer) => createHash('md5').update(before).update(passPhrase).update(salt).digest();
  const first = digestAfter(Buffer.alloc(0));
  const second = digestAfter(first);
  return { key: Buffer.concat([first, second]), vector: digestAfter(second) };
};

export const sealEnvelope = (text: string, passPhrase: string): string => {
  const salt = randomBytes(8);
  const { key, vector } = derive(passPhrase, salt);
  const cipher = createCipheriv(cipherName, key, vector);
  const ct = Buffer.concat([cipher.update(text), cipher.final()]).toString('base64');
  return JSON.stringify({ ct, iv: vector.toString('hex'), s: salt.toString('hex') });
};

const envelopeForm = /^\{"ct":"(?<ct>[A-Za-z0-9+/=]+)","iv":"(?<iv>[0-9a-f]{32})","s":"(?<salt>[0-9a-f]{16})"\}$/;

export const isEnvelope = (text: string): boolean => envelopeForm.test(text);

/** The text in a code word's envelope; nothing when the pass phrase is another or the envelope is damaged. */
export const openEnvelope = (envelope: string, passPhrase: string): string | undefined => {
  const { ct = '', iv, salt = '' } = envelopeForm.exec(envelope)?.groups ?? {};
  const { key, vector } = derive(passPhrase, Buffer.from(salt, 'hex'));
  if (vector.toString('hex') !== iv) return undefined;
  try {
    const decipher = createDecipheriv(cipherName, key, vector);
    return Buffer.concat([decipher.update(ct, 'base64'), decipher.final()]).toString();
  } catch {
    return undefined;
  }
};
