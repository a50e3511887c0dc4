import { randomBytes } from '@/platform/randomBytes';

/** A whole number between the bounds, both included, from four bytes of the secure source: no bias worth the name. */
export const getRandomInt = (lower: number, upper: number): number =>
  lower + (new DataView(randomBytes(4).buffer).getUint32(0) % (upper - lower + 1));
