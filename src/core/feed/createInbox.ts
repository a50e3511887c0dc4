import { inOneBatch } from './batch';

/** Delivers in order: the first item at once, those that follow within `pause` ms together, so they share a redraw. */
export const createInbox = <T>(deliver: (item: T) => void, pause: number) => {
  let waiting: T[] = [];
  let taken: T[] = [];
  let isPausing = false;

  const flush = (): void => {
    isPausing = waiting.length > 0;
    if (isPausing) setTimeout(flush, pause);
    taken = waiting;
    waiting = [];
    inOneBatch(() => taken.forEach((item) => deliver(item)));
  };

  return {
    put: (item: T): void => {
      waiting.push(item);
      if (!isPausing) flush();
    },
    clear: (): void => {
      waiting = [];
      // Also what would follow in the batch that is being delivered.
      taken.length = 0;
    },
  };
};
