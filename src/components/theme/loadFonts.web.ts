import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

// Our faces have no Chinese, and carry their weight only in their names: left alone, a browser draws all of it thin.
const boldChinese = ['PingFangTC-Semibold', 'Microsoft JhengHei Bold', 'Noto Sans CJK TC Bold']
  .map((name) => `local('${name}')`)
  .join();

function rulesOf(face: string, file: number) {
  const own = `@font-face { font-family: '${face}'; src: url('${Asset.fromModule(file).uri}'); font-display: swap; }`;
  if (!/Bold|Black/.test(face)) return own;
  return `${own} @font-face { font-family: '${face}'; src: ${boldChinese}; unicode-range: U+3000-9FFF, U+FF00-FFEF; }`;
}

/** Settles at once: the browser fetches a face when a text first needs it, and shows the system's font until then. */
export function loadFonts(): Promise<void> {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries(fontFiles)
    .map(([face, file]) => rulesOf(face, file))
    .join('\n');
  document.head.append(sheet);
  return Promise.resolve();
}
