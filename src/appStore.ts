import { createStore } from '@/createStore';
import { persistStore } from '@/store/persisted/persistStore';

export const store = createStore();

/** Settles when the saved preferences are in the store, or have been waited for long enough. */
export const persistor = persistStore(store);
