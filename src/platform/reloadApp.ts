import { reloadAppAsync } from 'expo';

import { reloadMark } from './reloadMark';

/** Starts the application anew, as if it had been closed and opened. */
export const reloadApp = (): void => void reloadMark.set().then(() => reloadAppAsync());
