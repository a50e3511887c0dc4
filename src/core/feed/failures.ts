/** Until what has failed is read again: so long at first, and ever longer while it goes on failing. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 3_600_000;
/** Longer than any answer is waited for: what fails later did not fail in the round before. */
const ROUND_TIME = 40_000;

/** The readings that have failed since all were made the last time, with the number of such rounds in a row; and the same before. */
let present = new Map<string, number>();
let former = present;
let roundAt = 0;

/** What fails round after round must not be asked for all the time, nor hold up what has failed for the first time. */
export const failures = {
  beginRound: (): void => {
    former = present;
    present = new Map();
    roundAt = Date.now();
  },

  has: (name: string): boolean => present.has(name) || former.has(name),

  /** Gives the pause that follows; none where the round has one for it already. */
  add: (name: string): number | undefined => {
    if (present.has(name)) return undefined;
    const rounds = Date.now() - roundAt < ROUND_TIME ? (former.get(name) ?? 0) : 0;
    present.set(name, rounds + 1);
    return Math.min(FIRST_PAUSE * 2 ** rounds, LONGEST_PAUSE);
  },
};
