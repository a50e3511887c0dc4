import { randomBytes } from '@/platform/randomBytes';

/** Gives a whole number between its bounds, both included. */
export type RandomFunction = (lower: number, upper: number) => number;

/** From one byte of the secure source, so some values come a little more often than others. */
export const generateCryptoValue: RandomFunction = (lower, upper) => {
  const [byte = 0] = randomBytes(1);
  const lowest = Math.ceil(lower);
  return Math.floor((byte / 255) * (Math.ceil(upper) - lowest + 0.99) + lowest);
};
