import type { Balance } from './frame/ledger';
import type { Mail } from './frame/mailbox';
import type { Mishap, LoggedRequest } from './frame/traffic';
import { makeSandbox } from './makeSandbox';
import type { modules } from './modules';

type Module = (typeof modules)[number];

type ActCalls<Acts> = {
  [Name in keyof Acts]: Acts[Name] extends { example: infer Values } ? [name: Name, values?: Partial<Values>] : never;
}[keyof Acts];
type ActCall<Each = Module> = Each extends { acts: infer Acts } ? ActCalls<Acts> : never;

// Parameters are what turns a union of types into their intersection.
type ShareTaker<Each = Module> = Each extends { account: (...args: never[]) => infer Share }
  ? (share: Share) => void
  : never;
type Shares = ShareTaker extends (share: infer All) => void ? All : never;

type AccountReport = { userId: number; balances: Record<string, Balance>; sessions: number } & Shares;

/** A sandbox in this process on a port of its own, with the tester's requests as typed calls. For tests. */
export class SandboxClient {
  private server?: Awaited<ReturnType<typeof makeSandbox>>;
  private port = 0;

  get url(): string {
    return `http://127.0.0.1:${this.port}`;
  }

  /** Takes a free port the first time and the same one later. As after any restart, it has forgotten everything. */
  async start(): Promise<void> {
    if (this.server) return;
    this.server = await makeSandbox();
    this.port = Number(new URL(await this.server.listen({ port: this.port, host: '127.0.0.1' })).port);
  }

  async stop(): Promise<void> {
    await this.server?.close();
    this.server = undefined;
  }

  reset(): Promise<void> {
    return this.post('reset', {});
  }

  /** Values that are left out are those of the act's example. */
  act(...[name, values]: ActCall): Promise<void> {
    return this.post('act', { ...values, act: name });
  }

  next(mishap: Mishap): Promise<void> {
    return this.post('next', mishap);
  }

  account(email: string): Promise<AccountReport> {
    return this.get('account', { email });
  }

  mailbox(email: string): Promise<Mail[]> {
    return this.get('mailbox', { email });
  }

  /** The code in the newest mail that has one. */
  async mailedCode(email: string): Promise<string> {
    const code = (await this.mailbox(email)).find((mail) => mail.code)?.code;
    if (!code) throw new Error(`No code was mailed to ${email}`);
    return code;
  }

  requests(path = ''): Promise<LoggedRequest[]> {
    return this.get('requests', { path });
  }

  /** How many connections hear a channel: wait for one before publishing on it. */
  async listeners(channel: string): Promise<number> {
    return (await this.get<{ count: number }>('listeners', { channel })).count;
  }

  private get<Result>(name: string, query: Record<string, string>): Promise<Result> {
    return this.ask({ method: 'GET', url: `/sandbox/${name}`, query });
  }

  private async post(name: string, body: object): Promise<void> {
    await this.ask({ method: 'POST', url: `/sandbox/${name}`, body });
  }

  private async ask<Result>(request: {
    method: 'GET' | 'POST';
    url: string;
    query?: Record<string, string>;
    body?: object;
  }): Promise<Result> {
    if (!this.server) throw new Error('The sandbox is stopped');
    const response = await this.server.inject(request);
    if (response.statusCode !== 200) throw new Error(`${request.url} answered ${response.body}`);
    return response.json<Result>();
  }
}
