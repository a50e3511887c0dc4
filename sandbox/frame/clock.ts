export const minute = 60;
export const hour = 60 * minute;
export const day = 24 * hour;

const longestTimeout = 2 ** 31 - 1;
const streamBeatSeconds = 0.005;

/** An instant as the service writes it: "YYYY-MM-DD HH:mm:ss" in UTC. */
export const timeText = (instant: number): string => new Date(instant).toISOString().slice(0, 19).replace('T', ' ');

type Alarm = { instant: number; ring: () => void };
type Cancel = () => void;

/** The service's time, which a tester can move forward. Instants are milliseconds, lengths are seconds. */
export class Clock {
  private lead = 0;
  private alarms: Alarm[] = [];
  private timeout?: NodeJS.Timeout;
  private readonly beats = new Set<NodeJS.Timeout>();

  now(): number {
    return Date.now() + this.lead;
  }

  /** The instant so many seconds from now; in the past for a negative number. */
  in(seconds: number): number {
    return this.now() + seconds * 1000;
  }

  secondsUntil(instant: number): number {
    return Math.max(0, Math.ceil((instant - this.now()) / 1000));
  }

  after(seconds: number, ring: () => void): Cancel {
    const alarm = { instant: this.in(seconds), ring };
    this.setAlarms([...this.alarms, alarm].sort((a, b) => a.instant - b.instant));
    return () => this.setAlarms(this.alarms.filter((other) => other !== alarm));
  }

  /** Beats in real time: moving the clock by a week does not play a week of beats. */
  every(seconds: number, beat: () => void): Cancel {
    const interval = setInterval(beat, seconds * 1000).unref();
    this.beats.add(interval);
    return () => {
      clearInterval(interval);
      this.beats.delete(interval);
    };
  }

  /** Calls `send` with 0, 1, 2 and so on. Counted from the time gone by, so that late beats catch up. */
  stream(perSecond: number, seconds: number, send: (count: number) => void): void {
    const start = this.now();
    let sent = 0;
    const stop = this.every(streamBeatSeconds, () => {
      const elapsed = Math.min(seconds, (this.now() - start) / 1000);
      while (sent < Math.floor(elapsed * perSecond)) send(sent++);
      if (elapsed === seconds) stop();
    });
  }

  /** Moves the time forward. Alarms on the way ring in order, each at its own instant. */
  advance(seconds: number): void {
    const lead = this.lead + seconds * 1000;
    for (let alarm = this.alarms[0]; alarm && alarm.instant <= Date.now() + lead; alarm = this.alarms[0]) {
      this.alarms.shift();
      this.lead = Math.max(this.lead, alarm.instant - Date.now());
      alarm.ring();
    }
    this.lead = lead;
    this.setAlarms(this.alarms);
  }

  stop(): void {
    this.setAlarms([]);
    this.beats.forEach(clearInterval);
  }

  private setAlarms(alarms: Alarm[]): void {
    this.alarms = alarms;
    clearTimeout(this.timeout);
    if (!alarms[0]) return;
    const wait = Math.min(Math.max(0, alarms[0].instant - this.now()), longestTimeout);
    this.timeout = setTimeout(() => this.advance(0), wait).unref();
  }
}
