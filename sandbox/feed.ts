/*
 * Keeps the channels that each open web socket has subscribed to and pushes published data to the
 * matching ones. Commands change a socket's set, and `publish` reads the same sets through a map
 * shared by the whole module. Closing a socket removes its entry.
 */
import type { FastifyInstance } from 'fastify';
import type { WebSocket } from 'ws';

type Command = {
  id: number;
  connect?: { token?: string };
  subscribe?: { channel: string };
  unsubscribe?: { channel: string };
};

const pingSeconds = 25;
const listeners = new Map<WebSocket, Set<string>>();

const send = (socket: WebSocket, message: object) => socket.send(JSON.stringify(message));

const answer = (channels: Set<string>, { id, connect, subscribe, unsubscribe }: Command): object => {
  // Tells the client how often to expect a ping, and that it has to answer each.
  if (connect) return { id, connect: { client: `c${listeners.size}`, version: '1', ping: pingSeconds, pong: true } };
  if (subscribe) {
    channels.add(subscribe.channel);
    return { id, subscribe: {} };
  }
  if (unsubscribe) channels.delete(unsubscribe.channel);
  return { id, unsubscribe: {} };
};

/** Sends `data` to everybody who listens to the channel. */
export const publish = (channel: string, data: object): void => {
  for (const [socket, channels] of listeners)
    if (channels.has(channel)) send(socket, { push: { channel, pub: { data } } });
};

export const feed = async (app: FastifyInstance): Promise<void> => {
  app.get('/connection/websocket', { websocket: true }, (socket) => {
    const channels = new Set<string>();
    listeners.set(socket, channels);
    const ping = setInterval(() => send(socket, {}), pingSeconds * 1000);
    socket.on('message', (frame) => {
      // One frame may carry several commands, one to a line; blank lines are dropped because they
      // would not parse.
      const commands = String(frame as Buffer)
        .split('\n')
        .filter(Boolean);
      // An empty object is the answer to a ping.
      for (const line of commands) if (line !== '{}') send(socket, answer(channels, JSON.parse(line) as Command));
    });
    socket.on('close', () => {
      // Otherwise the timer would go on sending to a closed socket.
      clearInterval(ping);
      listeners.delete(socket);
    });
  });
};
