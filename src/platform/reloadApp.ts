import { reloadAppAsync } from 'expo';

/** Starts the application anew, as if it had been closed and opened. */
export const reloadApp = (): void => void reloadAppAsync();
