import { createContext } from 'react';

/** True inside a frame that makes room for the keyboard as a whole. */
export const AboveKeyboardContext = createContext(false);
