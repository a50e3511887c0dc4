import { createContext } from 'react';

/** The id of the window that a component is drawn in; undefined on a screen. */
export const ParentWindowContext = createContext<number | undefined>(undefined);
