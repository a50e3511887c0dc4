/*
 * Builds the empty application once, keeps it in a cache, and copies it into the folder of the
 * real one for the length of a measurement. The caller gets its address and must call `remove`
 * when done.
 */
import { createHash } from 'node:crypto';
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { brotliCompressSync } from 'node:zlib';

import { runExpo } from '../runExpo';

const root = path.join(__dirname, '../..');
const entry = 'scripts/bench/EmptyApp.jsx';
const sources = [entry, 'scripts/runExpo.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json'];

function buildInto(folder: string) {
  const script = path.join(folder, 'index.js');
  mkdirSync(folder, { recursive: true });
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true', '--entry-file', entry];
  // Sets a default only: a value that is already in the environment stays.
  process.env.EXPO_PUBLIC_SANDBOX ??= '1';
  runExpo(['export:embed', ...options, '--bundle-output', script]);
  writeFileSync(`${script}.br`, brotliCompressSync(readFileSync(script)));
  // Written last, because its presence is what marks a cached build as complete. A build that
  // broke off earlier is made again.
  writeFileSync(
    path.join(folder, 'index.html'),
    '<!doctype html><meta charset="utf-8"><div id="root"></div><script src="index.js" defer></script>',
  );
}

/** Puts the empty application beside the real one, so that the same server serves both. */
export function offerEmptyApp() {
  // The folder is named after the contents of all the sources, so a change in any of them leads to
  // a new build.
  const digest = sources.reduce((hash, name) => hash.update(readFileSync(path.join(root, name))), createHash('sha256'));
  const cached = path.join(root, 'node_modules/.cache/empty-app', digest.digest('hex'));
  if (!existsSync(path.join(cached, 'index.html'))) buildInto(cached);

  const served = path.join(root, 'dist/empty');
  // A copy, so that removing it leaves the cache in place.
  cpSync(cached, served, { recursive: true });
  return { url: '/empty/index.html', remove: () => rmSync(served, { recursive: true }) };
}
