// On phones a row is swiped; only a browser needs ways for the mouse and the keyboard.
import type { PointerAccess, RowControl } from './pointerAccessTypes';

export const usePointerAccess = (_row: RowControl): PointerAccess => ({});

export const isKeyFocused = (): boolean => false;
