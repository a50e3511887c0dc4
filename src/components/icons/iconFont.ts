import { useSyncExternalStore } from 'react';

import fontFile from '@/assets/fonts/vorda-mobile.ttf';

import { loadIconFont } from './loadIconFont';

export const ICON_FONT = 'vorda-mobile';

const listeners = new Set<() => void>();
let state: 'absent' | 'loading' | 'loaded' = 'absent';

async function load() {
  state = 'loading';
  try {
    await loadIconFont(ICON_FONT, fontFile);
    state = 'loaded';
    listeners.forEach((listener) => listener());
  } catch {
    // The next glyph that is drawn asks again.
    state = 'absent';
  }
}

function subscribe(listener: () => void) {
  if (state === 'absent') void load();
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const isLoaded = () => state === 'loaded';

export const useIsIconFontLoaded = () => useSyncExternalStore(subscribe, isLoaded);

void load();
