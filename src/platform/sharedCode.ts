/** A phone has all code in one bundle. */
export const fetchSharedCodeOnDemand = (): void => undefined;
