export const isOnline = async (): Promise<boolean> => navigator.onLine;

/** Tells the present state and each change. Gives the function that ends the watch. */
export const watchNetwork = (listener: (online: boolean) => void): (() => void) => {
  const tell = (): void => listener(navigator.onLine);
  addEventListener('online', tell);
  addEventListener('offline', tell);
  tell();
  return () => {
    removeEventListener('online', tell);
    removeEventListener('offline', tell);
  };
};

/** Calls when the browser has come back to a network. */
export const onNewNetwork = (listener: () => void): void => addEventListener('online', listener);
