export const COMING_MS = 260;
export const GOING_MS = 180;

/** The edge of the screen that a sheet or a notice slides in from. */
export type Edge = 'top' | 'bottom';
