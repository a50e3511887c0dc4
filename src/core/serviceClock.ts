let lead = 0;

/** The service's clock, by which its dates are meant. The device's may have been set to anything. */
export const serviceClock = {
  now: (): number => Date.now() + lead,

  /** The instant at which the device's clock shows what the service's shows at `instant`: countdowns go by the device's. */
  onDevice: (instant: number): number => instant - lead,

  /** `date` is the header of an answer that has just come. */
  set: (date: string): void => {
    lead = Date.parse(date) - Date.now() || 0;
  },
};
