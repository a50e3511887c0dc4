import { loadAsync } from 'expo-font';

import { fontFiles } from './fontFiles';

/**
 * Settles when the faces can be drawn. A phone does not redraw texts for a face that comes later, so the first screen
 * waits for it. It never fails: a face that does not load leaves its texts in the system's font.
 */
export async function loadFonts(): Promise<void> {
  await Promise.allSettled(Object.entries(fontFiles).map(([face, file]) => loadAsync(face, file)));
}
