import { randomUUID } from 'node:crypto';

import type { WebSocket } from 'ws';

import type { Account } from './accounts';
import type { Sandbox } from './sandbox';
import type { Session } from './sessions';

/** Whether a session (none for a guest) may listen to a channel; nothing when the channel is not this rule's. */
export type ChannelRule = (channel: string, session: Session | undefined, sandbox: Sandbox) => boolean | undefined;

/** Channels that only one user may hear: the pattern's first group is that user's id. */
export const userChannel =
  (pattern: RegExp): ChannelRule =>
  (channel, session) => {
    const owner = pattern.exec(channel)?.[1];
    return owner === undefined ? undefined : Number(owner) === session?.account.id;
  };

type Command = {
  id?: number;
  connect?: { token?: string };
  subscribe?: { channel: string };
  unsubscribe?: { channel: string };
};
type Connection = { socket: WebSocket; channels: Set<string>; session?: Session };

const pingSeconds = 25;
const permissionDenied = { code: 103, message: 'permission denied' };
const unknownCommand = { code: 104, message: 'method not found' };
// The client comes back by itself after the first of these, and gives up after the second.
const closeCodes = { shutdown: 3001, badRequest: 3501 };

const send = ({ socket }: Connection, message: object) => socket.send(JSON.stringify(message));

/** The live feed, in the JSON protocol of the `centrifuge` client. A channel that no rule claims is public. */
export class Feed {
  private readonly connections = new Set<Connection>();
  private readonly watchers: ((channel: string) => void)[] = [];

  constructor(
    private readonly sandbox: Sandbox,
    private readonly rules: ChannelRule[],
  ) {}

  accept(socket: WebSocket): void {
    const connection: Connection = { socket, channels: new Set() };
    this.connections.add(connection);
    const stopPings = this.sandbox.clock.every(pingSeconds, () => send(connection, {}));
    socket.on('message', (frame: Buffer) => this.receive(connection, frame.toString()));
    socket.on('close', () => {
      stopPings();
      this.connections.delete(connection);
      connection.channels.forEach((channel) => this.tellWatchers(channel));
    });
  }

  publish(channel: string, data: unknown): void {
    for (const connection of this.hearing(channel)) send(connection, { push: { channel, pub: { data } } });
  }

  /** Who hears a channel now: an entry for each connection, empty for a guest's. */
  listeners(channel: string): (Account | undefined)[] {
    return this.hearing(channel).map((connection) => connection.session?.account);
  }

  /** Names a channel whenever somebody has begun or ceased to listen to it. */
  onListenersChange(watcher: (channel: string) => void): void {
    this.watchers.push(watcher);
  }

  dropConnections(): void {
    for (const { socket } of this.connections) socket.close(closeCodes.shutdown, 'shutdown');
    this.connections.clear();
  }

  private tellWatchers(channel: string): void {
    for (const watcher of this.watchers) watcher(channel);
  }

  // Asked at every message, since a session may have ended after it subscribed.
  private hearing(channel: string): Connection[] {
    return [...this.connections].filter((it) => it.channels.has(channel) && this.mayListen(it, channel));
  }

  private mayListen({ session }: Connection, channel: string): boolean {
    const openSession = session && this.sandbox.sessions.isOpen(session) ? session : undefined;
    return this.rules.every((rule) => rule(channel, openSession, this.sandbox) !== false);
  }

  private receive(connection: Connection, frame: string): void {
    try {
      for (const line of frame.split('\n').filter(Boolean)) {
        const command = JSON.parse(line) as Command;
        // What has no id, such as the answer to a ping, wants no reply.
        if (command.id) send(connection, { id: command.id, ...this.carryOut(connection, command) });
        // Only after the reply, before which a client drops the channel's messages.
        const channel = (command.subscribe ?? command.unsubscribe)?.channel;
        if (channel) this.tellWatchers(channel);
      }
    } catch {
      connection.socket.close(closeCodes.badRequest, 'bad request');
    }
  }

  private carryOut(connection: Connection, { connect, subscribe, unsubscribe }: Command): object {
    if (connect) {
      // An unknown token counts as a guest's, so that a client gets its feed back after a restart.
      connection.session = this.sandbox.sessions.byAccessToken(connect.token ?? '');
      return { connect: { client: randomUUID(), version: '1', ping: pingSeconds, pong: true } };
    }
    if (subscribe) {
      if (!this.mayListen(connection, subscribe.channel)) return { error: permissionDenied };
      connection.channels.add(subscribe.channel);
      return { subscribe: {} };
    }
    if (unsubscribe) {
      connection.channels.delete(unsubscribe.channel);
      return { unsubscribe: {} };
    }
    return { error: unknownCommand };
  }
}
