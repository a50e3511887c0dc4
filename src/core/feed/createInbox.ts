import { inOneBatch } from './batch';

/** Delivers in order: the first item at once, those that follow within `pause` ms together, so they share a redraw. */
export const createInbox = <T>(deliver: (item: T) => void, pause: number) => {
  const waiting: T[] = [];
  let isPausing = false;

  const flush = (): void => {
    isPausing = waiting.length > 0;
    if (isPausing) setTimeout(flush, pause);
    inOneBatch(() => {
      for (let item = waiting.shift(); item !== undefined; item = waiting.shift()) deliver(item);
    });
  };

  return {
    put: (item: T): void => {
      waiting.push(item);
      if (!isPausing) flush();
    },
    clear: (): void => {
      waiting.length = 0;
    },
  };
};
