import { AppState } from 'react-native';

/**
 * So long must a background last to count. Android reports the application's own pickers and prompts as one too, and who
 * only copies a code from another application is back sooner.
 */
const AWAY_MS = 10_000;

let leftAt: number | undefined;

export const isInBackground = (): boolean => AppState.currentState === 'background';

/** In the background, and for more than a moment. */
export const isAway = (): boolean => leftAt !== undefined && Date.now() - leftAt >= AWAY_MS;

/**
 * Tells when the user is away, and when he has come back from there. In a browser the application is away while its tab
 * is hidden. On Android timers rest in the background, so that `onAway` comes too late there: what still runs asks `isAway`.
 */
export function watchPresence(onAway: () => void, onReturn: () => void): void {
  AppState.addEventListener('change', (state) => {
    if (state === 'background' && leftAt === undefined) {
      leftAt = Date.now();
      setTimeout(() => isAway() && onAway(), AWAY_MS);
    }
    // iOS is also "inactive" behind a Face ID prompt, and on its way to the background and back.
    if (state !== 'active') return;
    const hasReturned = isAway();
    leftAt = undefined;
    if (hasReturned) onReturn();
  });
}
