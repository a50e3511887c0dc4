import { tokenObserver } from '../api/refresh';
import { wsDomain } from '../config';
import { EventObserver } from '../helpers/EventObserver';
import { tokens } from '../secrets/tokens';
import type { Feed } from './createFeed';
import { createInbox } from './createInbox';

export type SocketMessage<T = unknown> = { data: T };
export type SocketSubscription = { unsubscribe: () => void };

type Listener = { handler: (message: SocketMessage<never>) => void; onResubscribed?: () => void };

const DELIVERY_PAUSE = 100;
const RETRY_PAUSE = 5000;

const channels = new Map<string, Set<Listener>>();
const reconnections = new EventObserver();
let feed: Feed | undefined;
let isStarted = false;

tokenObserver.subscribe(() => void feed?.retryRefused());

/** A listener that throws must not keep a message from the others, nor stop the feed. */
const guarded = (call: () => void): void => {
  try {
    call();
  } catch (error) {
    console.error(error);
  }
};

const tell = (channel: string, call: (listener: Listener) => void): void => {
  const listeners = channels.get(channel);
  for (const listener of Array.from(listeners ?? [])) {
    if (listeners?.has(listener)) guarded(() => call(listener));
  }
};

const inbox = createInbox<{ channel: string; data: unknown }>(
  ({ channel, data }) => tell(channel, ({ handler }) => handler({ data: data as never })),
  DELIVERY_PAUSE,
);

const open = async (isLate = false): Promise<void> => {
  const library = await import('./createFeed').catch(() => undefined);
  if (!library) return void setTimeout(() => void open(true), RETRY_PAUSE);
  feed = library.createFeed({
    address: wsDomain,
    getToken: async () => (await tokens.accessToken()) ?? '',
    onMessage: (channel, data) => inbox.put({ channel, data }),
    onReconnected: reconnections.broadcast,
    onResubscribed: (channel) => tell(channel, ({ onResubscribed }) => onResubscribed?.()),
  });
  for (const channel of channels.keys()) feed.join(channel);
  // The network that did not bring the library failed the first requests too.
  if (isLate) reconnections.broadcast();
};

const start = (): void => {
  if (!isStarted) void open();
  isStarted = true;
};

const leaveIfUnused = (channel: string): void => {
  if (channels.get(channel)?.size !== 0) return;
  channels.delete(channel);
  feed?.leave(channel);
};

/** The one connection to the live feed. It opens with the first subscription and comes back by itself. */
export const socketClient = {
  /**
   * `onResubscribed` runs when the channel is back after a lost connection, or had to wait for the first one: load
   * again what may have been missed.
   */
  subscribe: <T = unknown>(
    channel: string,
    handler: (message: SocketMessage<T>) => void,
    onResubscribed?: () => void,
  ): SocketSubscription => {
    const listener = { handler, onResubscribed };
    const listeners = (channels.get(channel) ?? new Set()).add(listener);
    channels.set(channel, listeners);
    feed?.join(channel);
    start();
    return {
      unsubscribe: () => {
        listeners.delete(listener);
        // A moment later, so that a subscription that is only renewed misses no message.
        setTimeout(() => leaveIfUnused(channel));
      },
    };
  },

  /** Connects anew with the token stored now, for a change of user. What came for the former one is dropped. */
  reconnect: (): void => {
    inbox.clear();
    feed?.reconnect();
    start();
  },

  /** Calls after each reconnection that `reconnect` did not ask for. Gives the function that ends it. */
  onReconnected: (listener: () => void): (() => void) => reconnections.subscribe(() => guarded(listener)),
};
