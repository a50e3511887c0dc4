import { randomInt } from 'node:crypto';

import { type Clock, minute, timeText } from './clock';

const codeSeconds = 10 * minute;

export type Mail = { to: string; at: string; subject: string; text: string; code?: string; link?: string };

/** The mails that the service would send, and the one-time codes in them. */
export class Mailbox {
  private readonly mails: Mail[] = [];
  private readonly codes = new Map<string, { code: string; end: number }>();

  constructor(private readonly clock: Clock) {}

  send(mail: Omit<Mail, 'at'>): void {
    this.mails.unshift({ ...mail, at: timeText(this.clock.now()) });
  }

  /** Mails six digits that hold once, for ten minutes and for this subject only. They replace those sent before. */
  sendCode(to: string, subject: string): void {
    const code = String(randomInt(100_000, 1_000_000));
    this.codes.set(`${to} ${subject}`, { code, end: this.clock.in(codeSeconds) });
    this.send({ to, subject, text: `Your code is ${code}. It is valid for ten minutes.`, code });
  }

  isRightCode(to: string, subject: string, code: string): boolean {
    const sent = this.codes.get(`${to} ${subject}`);
    return sent?.code === code.trim() && sent.end > this.clock.now();
  }

  /** Tells whether the code is right, and if so uses it up. */
  redeemCode(to: string, subject: string, code: string): boolean {
    return this.isRightCode(to, subject, code) && this.codes.delete(`${to} ${subject}`);
  }

  /** Newest first; everybody's without an address. */
  read(to?: string): Mail[] {
    return this.mails.filter((mail) => !to || mail.to === to.toLowerCase());
  }
}
