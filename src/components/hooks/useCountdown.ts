import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

const SECOND = 1000;
const ENDED = -1;

const secondsUntil = (endsAt: number): number => {
  const left = endsAt - Date.now();
  return left > 0 ? Math.floor(left / SECOND) : ENDED;
};

/** Calls `onTick` whenever the whole seconds left change, and a last time at the end. Returns how to stop. */
function tickUntil(endsAt: number, onTick: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    const left = endsAt - Date.now();
    if (!(left > 0)) return;
    timer = setTimeout(tick, Math.min(left, (left % SECOND) + 1));
  };
  const tick = () => {
    wait();
    onTick();
  };
  wait();
  return () => clearTimeout(timer);
}

/**
 * Counts down to the instant `endsAt` (milliseconds). Each tick reads the clock, so a phone that slept shows the right time.
 * `onEnd` runs once for each instant, at once for one that has passed, and never without one.
 */
export function useCountdown(endsAt: number | null | undefined, onEnd?: () => void) {
  const end = endsAt ?? NaN;
  const seconds = useSyncExternalStore(
    (onTick) => tickUntil(end, onTick),
    () => secondsUntil(end),
  );
  const isRunning = seconds !== ENDED;

  const reportEnd = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!isRunning && !Number.isNaN(end)) reportEnd();
  }, [isRunning, end]);

  return { secondsLeft: Math.max(seconds, 0), isRunning };
}

/** Whether the countdown to `endsAt` still runs. Its caller is drawn again at the end only, not at each second. */
export function useIsCounting(endsAt: number | null | undefined): boolean {
  const end = endsAt ?? NaN;
  return useSyncExternalStore(
    (onTick) => tickUntil(end, onTick),
    () => secondsUntil(end) !== ENDED,
  );
}
