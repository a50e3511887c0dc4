import { createHmac, randomInt } from 'node:crypto';

const base32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const step = 30_000;

export const newTotpSecret = (): string => Array.from({ length: 16 }, () => base32[randomInt(base32.length)]).join('');

const keyOf = (secret: string): Buffer => {
  const bits = secret.replace(/./g, (letter) => base32.indexOf(letter).toString(2).padStart(5, '0'));
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => parseInt(byte, 2)));
};

/** The six digits that an authenticator shows at an instant (RFC 6238). */
export const totpCode = (secret: string, instant: number): string => {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(instant / step)));
  const digest = createHmac('sha1', keyOf(secret)).update(counter).digest();
  const number = digest.readUInt32BE(digest.readUInt8(19) & 0xf) & 0x7fff_ffff;
  return String(number % 1_000_000).padStart(6, '0');
};

/** The codes just before and after pass too, since clocks differ and typing takes time. */
export const isRightTotp = (secret: string, instant: number, code: string): boolean =>
  [-step, 0, step].some((shift) => totpCode(secret, instant + shift) === code.trim());
