import { randomBytes } from '@/platform/randomBytes';

import type { Answer } from '../answer';
import { apiClient } from '../apiClient';
import { btoa } from './base64';

const LOWEST = 100;
const HIGHEST = 999_999;

const drawNumber = (): number => {
  const drawn = new DataView(randomBytes(4).buffer).getUint32(0) % 2 ** 20;
  return drawn >= LOWEST && drawn <= HIGHEST ? drawn : drawNumber();
};

/** The sign-in's proof of work, as the `data` of a success. It holds the password: never log or keep it. */
export const getHashCash = async (payload: Record<string, string>): Promise<Answer<string>> => {
  const time = await apiClient.get<unknown>('/v1/web-public/helper/get-time');
  if (time.kind !== 'success') return time;
  if (typeof time.data !== 'string' && typeof time.data !== 'number') return { kind: 'failure' };

  const { sha1Hex } = await import('../ciphers');
  const prefix = `1:2:${time.data}:${JSON.stringify(payload)}:${btoa(drawNumber())}`;
  for (let counter = 0; ; counter += 1) {
    const stamp = `${prefix}:${btoa(counter.toString(2))}`;
    if (sha1Hex(stamp).startsWith('00')) return { kind: 'success', params: stamp, data: stamp };
  }
};
