/** Besides them there is 21, of which only its `status_name` is known. */
export const offerStatuses = { CANCELED: 0, ACTIVE: 1, STOPPED: 2, STOPPED_BY_SERVICE: 3, EXECUTED: 4 } as const;
