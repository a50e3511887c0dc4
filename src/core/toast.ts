import { isInBackground, onForeground } from '@/platform/appState';

import { EventObserver } from './helpers/EventObserver';

export type ToastType = 'success' | 'error' | 'warning';
export type ToastOptions = {
  message: string;
  type: ToastType;
  /** In place of the type's own colour. */
  fill?: string;
  /** Where a tap leads, beside closing the notice. */
  onPress?: () => void;
};
/** `id` differs for each notice, also when the same text is raised again. */
export type Notice = ToastOptions & { id: number };

const TOAST_DURATION = 3000;
/** For a notice that can be followed: it has to be read first. */
const LINK_DURATION = 6000;

/** One notice at a time. Its host draws it with `useSyncExternalStore(toast.subscribe, toast.current)`. */
const createToast = () => {
  const changes = new EventObserver();
  let notice: Notice | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let count = 0;

  const startTime = (): void => {
    clearTimeout(timer);
    if (notice) timer = setTimeout(() => isInBackground() || put(), notice.onPress ? LINK_DURATION : TOAST_DURATION);
  };
  const put = (next?: Notice): void => {
    notice = next;
    startTime();
    changes.broadcast();
  };
  // It may be all that tells of a refused payment, whose answer came while the user looked at another application.
  onForeground(startTime);

  return {
    show: (options: ToastOptions): void => put({ ...options, id: ++count }),
    hide: (): void => put(),
    current: (): Notice | undefined => notice,
    subscribe: changes.subscribe,
  };
};

/** The notice at the top of the focused screen. */
export const Toast = createToast();
/** The notice at the bottom of the application, which stays while screens change under it. */
export const RootToast = createToast();
