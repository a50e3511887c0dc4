import type { Clock } from './clock';
import type { Fields } from './fields';

const longestLog = 2000;
// `code` is a PIN in a withdrawal and in the release of a deal, and a one-time code elsewhere.
const secretName = /password|pin|code(word|two|$)|hashcash|token|phrase|signature/i;

export type LoggedRequest = {
  method: string;
  path: string;
  at: string;
  /** Absent while the answer is still to come. */
  status?: number;
  /** Lists stand under their name with its brackets, files by their names. */
  fields: Record<string, string | string[]>;
};

/** What a tester wants to happen to the next request to a path. */
export type Mishap = { path: string } & (
  | { outcome: 'refuse'; status?: number; body?: unknown }
  | { outcome: 'delay'; seconds: number }
  | { outcome: 'lose' | 'close' }
);

const withoutSecrets = (fields: Fields): LoggedRequest['fields'] =>
  Object.fromEntries(
    fields.entries
      .filter(([name]) => !secretName.test(name))
      .map(([name, value]) => {
        if (name.endsWith('[]')) return [name, fields.list(name.slice(0, -2))];
        return [name, typeof value === 'string' ? value : value.name];
      }),
  );

/** The requests that came, and the mishaps that wait for those to come. */
export class Traffic {
  private readonly log: LoggedRequest[] = [];
  private readonly mishaps: Mishap[] = [];

  constructor(private readonly clock: Clock) {}

  record(method: string, path: string, fields: Fields): LoggedRequest {
    const request = { method, path, at: new Date(this.clock.now()).toISOString(), fields: withoutSecrets(fields) };
    if (this.log.unshift(request) > longestLog) this.log.pop();
    return request;
  }

  /** Newest first; all of them without a path. */
  requests(path?: string): LoggedRequest[] {
    return this.log.filter((request) => !path || request.path === path);
  }

  /** Several for one path meet its requests in turn. */
  plan(mishap: Mishap): void {
    this.mishaps.push(mishap);
  }

  takeMishap(path: string): Mishap | undefined {
    const index = this.mishaps.findIndex((mishap) => mishap.path === path);
    return index < 0 ? undefined : this.mishaps.splice(index, 1)[0];
  }
}
