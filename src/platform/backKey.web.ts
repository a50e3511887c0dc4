// The browser's back button plays the back key: it only ever takes a spare history entry, which is put back at once.
const SPARE = 'spare';

let handlers: { run: () => boolean }[] = [];
let fallback: (() => void) | undefined;

/** Also for whoever leaves entries of a frame in the history: a press that took one of those would not be heard. */
export const addSpareEntry = (): void => history.pushState(SPARE, '');

const onBack = (): void => {
  addSpareEntry();
  if (!handlers.some((handler) => handler.run())) fallback?.();
};

const listen = (): void => {
  if (history.state !== SPARE) addSpareEntry();
  addEventListener('popstate', onBack);
};

/** The newest handler is asked first; true consumes the press. Gives the function that removes it. */
export const addBackHandler = (run: () => boolean): (() => void) => {
  const handler = { run };
  handlers = [handler, ...handlers];
  listen();
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
};

/** What a press does that no handler consumes. */
export const setBackFallback = (goBack: () => void): void => {
  fallback = goBack;
  listen();
};

/** A page cannot close its tab. */
export const exitApp = (): void => undefined;
