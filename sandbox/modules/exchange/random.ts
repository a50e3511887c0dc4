/** A number from 0 up to 1. */
export type Random = () => number;

const modulus = 2 ** 31 - 1;

/** Draws the same numbers for the same text. */
export const seededRandom = (seed: string): Random => {
  let state = Buffer.from(seed).reduce((hash, byte) => (hash * 131 + byte) % modulus, 7) || 1;
  return () => {
    state = (state * 48_271) % modulus;
    return state / modulus;
  };
};

/** Spread like a bell around 0, with a deviation of 1. */
export const bell = (random: Random): number => (random() + random() + random() - 1.5) * 2;
