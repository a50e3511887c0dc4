// The only module that imports the feed's library. Reach it by import(), which keeps the library out of the start.
import { Centrifuge, SubscriptionState } from 'centrifuge';

import { GuardedSocket } from './GuardedSocket';

type FeedOptions = {
  address: string;
  /** Empty for a guest. */
  getToken: () => Promise<string>;
  onMessage: (channel: string, data: unknown) => void;
  /** The connection is back after a loss. */
  onReconnected: () => void;
  /** A channel delivers again after a loss. */
  onResubscribed: (channel: string) => void;
};

export type Feed = { join: (channel: string) => void; leave: (channel: string) => void; reconnect: () => void };

const LONGEST_PAUSE = 5000;

export const createFeed = ({ address, getToken, onMessage, onReconnected, onResubscribed }: FeedOptions): Feed => {
  const client = new Centrifuge(address, { getToken, websocket: GuardedSocket, maxReconnectDelay: LONGEST_PAUSE });
  const interrupted = new Set<string>();
  let wasLost = false;

  // Without a token the client asks for one, so each attempt carries the token that is stored then.
  const prepareAttempt = (isAfterLoss: boolean): void => {
    client.setToken('');
    wasLost ||= isAfterLoss;
  };
  // Code 0 marks what this module asked for itself.
  client.on('connecting', ({ code }) => prepareAttempt(code !== 0));
  client.on('error', () => prepareAttempt(client.state !== 'connected'));
  client.on('disconnected', ({ code }) => {
    if (code === 0) return;
    wasLost = true;
    setTimeout(() => client.connect(), LONGEST_PAUSE);
  });

  client.on('connected', () => {
    for (const subscription of Object.values(client.subscriptions())) {
      if (wasLost) interrupted.add(subscription.channel);
      // What one connection was refused, the next may be granted.
      if (subscription.state === SubscriptionState.Unsubscribed) subscription.subscribe();
    }
    if (wasLost) onReconnected();
    wasLost = false;
  });

  const newSubscription = (channel: string) =>
    client
      .newSubscription(channel)
      .on('publication', ({ data }) => onMessage(channel, data))
      .on('subscribed', () => interrupted.delete(channel) && onResubscribed(channel));

  client.connect();

  return {
    join: (channel) => (client.getSubscription(channel) ?? newSubscription(channel)).subscribe(),
    leave: (channel) => {
      interrupted.delete(channel);
      client.removeSubscription(client.getSubscription(channel));
    },
    reconnect: () => {
      client.disconnect();
      client.connect();
    },
  };
};
