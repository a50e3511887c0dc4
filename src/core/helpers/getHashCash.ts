import type { Answer } from '../api/answer';
import { apiClient } from '../api/apiClient';
import { getRandomInt } from '../secrets/getRandomInt';
import { btoa } from './base64';

/** Adds the first counter with which the digest begins with "00". */
const findStamp = async (prefix: string): Promise<string> => {
  const firstByteWith = (await import('../secrets/ciphers')).firstSha1Byte(prefix);
  for (let counter = 0; ; counter += 1) {
    const ending = globalThis.btoa(counter.toString(2));
    if (firstByteWith(ending) === 0) return prefix + ending;
  }
};

/** The sign-in's proof of work, as the `data` of a success. It holds the password: never log or keep it. */
export const getHashCash = async (payload: Record<string, string>): Promise<Answer<string>> => {
  const time = await apiClient.get<unknown>('/v1/web-public/helper/get-time');
  if (time.kind !== 'success') return time;
  if (typeof time.data !== 'string' && typeof time.data !== 'number') return { kind: 'failure' };

  const stamp = await findStamp(`1:2:${time.data}:${JSON.stringify(payload)}:${btoa(getRandomInt(100, 999_999))}:`);
  return { kind: 'success', params: stamp, data: stamp };
};

/** A trial run while the user types, so that the real one finds its code loaded and compiled. */
export const prepareHashCash = (): void => void findStamp('trial:').catch(() => undefined);
