import { randomBytes } from 'node:crypto';

import type { Account } from './accounts';
import { type Clock, day } from './clock';

// Long, so that moving the clock does not set off refreshes; the act "expireTokens" does that on purpose.
const accessSeconds = 90 * day;
const refreshSeconds = 365 * day;

type Tokens = { accessToken: string; accessEnd: number; refreshToken: string; refreshEnd: number };

/** One account signed in on one device. */
export type Session = Tokens & { readonly account: Account; readonly deviceId: string };

export class Sessions {
  private sessions: Session[] = [];

  constructor(private readonly clock: Clock) {}

  /** A device holds one session: a new one ends the one before. */
  open(account: Account, deviceId: string): Session {
    const session = { account, deviceId, ...this.newTokens() };
    this.sessions = [...this.sessions.filter((other) => other.deviceId !== deviceId), session];
    return session;
  }

  /** Gives the session of a refresh token two new tokens; both old ones are void from then on. */
  rotate(refreshToken: string): Session | undefined {
    const session = this.sessions.find((it) => it.refreshToken === refreshToken && it.refreshEnd > this.clock.now());
    return session && Object.assign(session, this.newTokens());
  }

  close(session: Session): void {
    this.sessions = this.sessions.filter((other) => other !== session);
  }

  isOpen(session: Session): boolean {
    return this.sessions.includes(session);
  }

  /** An expired token still names its session. */
  byAccessToken(token: string): Session | undefined {
    return this.sessions.find((session) => session.accessToken === token);
  }

  of(account: Account): Session[] {
    return this.sessions.filter((session) => session.account === account);
  }

  private newTokens(): Tokens {
    return {
      accessToken: randomBytes(24).toString('hex'),
      accessEnd: this.clock.in(accessSeconds),
      refreshToken: randomBytes(24).toString('hex'),
      refreshEnd: this.clock.in(refreshSeconds),
    };
  }
}
