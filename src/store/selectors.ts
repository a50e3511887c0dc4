import type { RootState } from './types';

export const selectIsDarkMode = (state: RootState) => state.persisted.isDarkMode;
/** Of the account that signed in last on this device; empty before the first sign-in. */
export const selectEmail = (state: RootState) => state.persisted.email;
