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
 * Tells when the application has been left, and of the return; in a browser, when its tab is hidden and shown. Timers rest
 * in the background of Android, where `onAway` comes only with the return: what still runs there asks `isAway`.
 */
export function watchPresence(onAway: () => void, onReturn: () => void): void {
  AppState.addEventListener('change', (state) => {
    if (state === 'background' && leftAt === undefined) {
      leftAt = Date.now();
      // A timer may be a little early.
      setTimeout(() => isAway() && onAway(), AWAY_MS + 100);
    }
    // iOS is also "inactive" behind a Face ID prompt, and on its way to the background and back.
    if (state !== 'active') return;
    const hasReturned = isAway();
    leftAt = undefined;
    if (hasReturned) onReturn();
  });
}
