export const SHAKE_OFFSETS = [14, -14, 9, -9, 4, 0];
export const SHAKE_STEP_MS = 60;
