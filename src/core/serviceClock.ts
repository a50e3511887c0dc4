let lead = 0;

/** The service's clock, by which its dates are meant. The device's may have been set to anything. */
export const serviceClock = {
  now: (): number => Date.now() + lead,

  /** The instant at which the device's clock shows what the service's shows at `instant`: countdowns go by the device's. */
  onDevice: (instant: number): number => instant - lead,

  /**
   * `date` is the header of an answer that has just come to a request of the instant `sentAt`. It names a whole second in
   * between, perhaps long ago if the device slept. What agrees with that stays, so that no countdown jumps.
   */
  hear: (date: string, sentAt: number): void => {
    const second = Date.parse(date);
    const [least, most] = [second - Date.now(), second + 1000 - sentAt];
    if (lead < least || lead > most) lead = least;
  },
};
