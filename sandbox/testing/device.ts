import { createHash, randomUUID } from 'node:crypto';
import { after, before, beforeEach } from 'node:test';

import { SandboxClient } from '../client';

/** A sandbox for the tests of one file, reset before each. */
export const sandboxForTests = (): SandboxClient => {
  const sandbox = new SandboxClient();
  before(() => sandbox.start());
  beforeEach(() => sandbox.reset());
  after(() => sandbox.stop());
  return sandbox;
};

type Form = Record<string, string>;
type Payload = Record<string, unknown>;
type Credentials = { email: string; password: string };
export type Answer = { status: number; success: boolean; code?: number; params: Payload; data: Payload };

/** Extends a stamp's beginning until its digest begins with "00", or for a bad one until it does not. */
export const finishStamp = (prefix: string, provesWork = true): string => {
  for (let counter = 0; ; counter++) {
    const stamp = `${prefix}:${btoa(counter.toString(2))}`;
    if (createHash('sha1').update(stamp).digest('hex').startsWith('00') === provesWork) return stamp;
  }
};

/** Talks to the sandbox as the application does. Paths that don't begin with "/" are under `/v2/mobile/`. */
export class Device {
  readonly deviceId = randomUUID();
  accessToken = '';
  refreshToken = '';

  constructor(private readonly sandbox: SandboxClient) {}

  get(path: string, query: Form = {}): Promise<Answer> {
    return this.send(`${path}?${new URLSearchParams(query).toString()}`);
  }

  post(path: string, form: Form = {}): Promise<Answer> {
    const body = new FormData();
    for (const [name, value] of Object.entries({ ...form, deviceId: this.deviceId })) body.append(name, value);
    return this.send(path, { method: 'POST', body });
  }

  async stampPrefix({ email, password }: Credentials): Promise<string> {
    const { data } = (await this.get('/v1/web-public/helper/get-time')) as { data: unknown };
    const payload = JSON.stringify({ deviceId: this.deviceId, email, password });
    return `1:2:${data as string}:${payload}:${btoa(randomUUID())}`;
  }

  async login({ email, password }: Credentials, form: Form): Promise<Answer> {
    const hashcash = finishStamp(await this.stampPrefix({ email, password }));
    return this.post('user/login', { email, password, method: 'email', hashcash, ...form });
  }

  async signIn(account: Credentials, form: Form = {}): Promise<this> {
    await this.login(account, { firstStage: '1' });
    const codeTwoFactorAuthentication = await this.sandbox.mailedCode(account.email);
    await this.login(account, { codeTwoFactorAuthentication, ...form });
    return this;
  }

  private async send(path: string, request?: RequestInit): Promise<Answer> {
    const url = new URL(path, `${this.sandbox.url}/v2/mobile/`);
    const response = await fetch(url, {
      ...request,
      headers: this.accessToken ? { Token: `Bearer ${this.accessToken}` } : {},
    });
    const answer = { status: response.status, ...((await response.json()) as Omit<Answer, 'status'>) };
    const { accessToken, refreshToken } = answer.params ?? {};
    if (accessToken) Object.assign(this, { accessToken, refreshToken });
    return answer;
  }
}
