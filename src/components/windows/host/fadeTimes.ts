export const FADE_IN_MS = 220;
export const FADE_OUT_MS = 150;

/** How far a window's body rises while it fades in. */
export const RISE = 24;
