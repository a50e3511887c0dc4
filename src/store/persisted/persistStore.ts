import { deviceStorage } from '@/core/deviceStorage';
import { otherTabs } from '@/platform/otherTabs';

import type { AppStore } from '../types';
import { persistedActionTypes as types } from './persistedActionTypes';
import { initialPersistedState, type PersistedState } from './persistedState';

const KEY = 'root';
const DAMAGED_KEY = 'root.damaged';
const PATIENCE_MS = 2000;

const fields = Object.keys(initialPersistedState) as (keyof PersistedState)[];

const pick = (record: object, names: string[]): Partial<PersistedState> =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.includes(name)));

const kindOf = (value: unknown): string => Object.prototype.toString.call(value);

/** The fields of a saved record that have the right type, or null when the text is no record. */
function parse(text: string) {
  try {
    const record = JSON.parse(text);
    if (typeof record !== 'object' || Array.isArray(record)) return null;
    return pick(
      record,
      fields.filter((field) => kindOf(record[field]) === kindOf(initialPersistedState[field])),
    );
  } catch {
    return null;
  }
}

async function readSaved() {
  const text = await deviceStorage.readItem(KEY);
  if (!text) return {};
  const saved = parse(text);
  if (!saved) await deviceStorage.setItem(DAMAGED_KEY, text);
  return saved ?? {};
}

/**
 * Restores the `persisted` slice and saves it after each change. The promise says that the application may start:
 * it never rejects, and waits two seconds at most.
 */
export function persistStore(store: AppStore): Promise<void> {
  const changedFields = new Set<string>();
  let current = store.getState().persisted;
  /** What the device holds as far as is known here. Nothing is written over it before it has been read. */
  let stored: PersistedState | undefined;
  let queue = Promise.resolve();

  async function restore() {
    const saved = await readSaved();
    stored = { ...initialPersistedState, ...saved };
    // A record that comes late must not undo what the user has chosen meanwhile.
    store.dispatch({ type: types.RESTORE, saved: { ...saved, ...pick(current, [...changedFields]) } });
  }

  async function synchronize() {
    if (!stored) await restore();
    const changes = pick(
      current,
      fields.filter((field) => current[field] !== stored?.[field]),
    );
    if (Object.keys(changes).length === 0) return;
    // Another tab may have stored its own changes since.
    await otherTabs.inTurn('preferences', async () => {
      const record = { ...initialPersistedState, ...(await readSaved()), ...changes };
      await deviceStorage.setItem(KEY, JSON.stringify(record));
    });
    stored = { ...initialPersistedState, ...stored, ...changes };
  }

  // One at a time, so that writes keep their order. What the storage refuses is tried again at the next change.
  const enqueue = () => (queue = queue.then(synchronize).catch(() => console.warn('Preferences could not be stored.')));

  store.subscribe(() => {
    const next = store.getState().persisted;
    if (next === current) return;
    for (const field of fields) if (next[field] !== current[field]) changedFields.add(field);
    current = next;
    void enqueue();
  });

  return new Promise((resolve) => {
    const timer = setTimeout(resolve, PATIENCE_MS);
    void enqueue().then(() => {
      clearTimeout(timer);
      resolve();
    });
  });
}
