/** Longer than a read takes, unless the phone has slept over it. */
const PATIENCE_MS = 30_000;

/**
 * For what the user has confirmed and what asks the service something before it is sent. The function that it gives tells
 * whether it may still go out: much later the answer is old, and the user does not expect it any more.
 */
export const untilLate = (): (() => boolean) => {
  const start = Date.now();
  return () => Date.now() - start < PATIENCE_MS;
};
