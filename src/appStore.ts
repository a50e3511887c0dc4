import { isSandboxBuild } from '@/core/config';
import { createStore } from '@/createStore';
import { persistStore } from '@/store/persisted/persistStore';

export const store = createStore();

// For the browser tests, which search the state for secrets.
if (isSandboxBuild) Object.assign(globalThis, { store });

/** Settles when the saved preferences are in the store, or have been waited for long enough. */
export const persistor = persistStore(store);
