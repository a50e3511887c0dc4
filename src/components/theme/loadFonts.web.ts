import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

/** Settles at once: the browser fetches a face when a text first needs it, and shows the system's font until then. */
export function loadFonts(): Promise<void> {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries(fontFiles)
    .map(
      ([face, file]) =>
        `@font-face { font-family: '${face}'; src: url('${Asset.fromModule(file).uri}'); font-display: swap; }`,
    )
    .join('\n');
  document.head.append(sheet);
  return Promise.resolve();
}
