export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** How long an impatient finger may go on tapping. What moves money lets it rest before it takes another tap. */
export const TAPPING_MS = 1000;
