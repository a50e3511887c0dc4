// Builds the browser's application into dist/, unless sources and settings are those of the last build. With `--quick`, as
// the browser tests ask for it after a change, it leaves in what nobody uses of the libraries, compresses nothing and makes
// no source maps: that takes a quarter of the time.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

import { loadProjectEnv } from '@expo/env';

import { writeChartPage } from './chartPage';
import { deferSharedCode } from './deferSharedCode';
import { hastenStart } from './hastenStart';
import { keepMaps } from './keepMaps';
import { requireReleaseSettings } from './release';
import { runExpo } from './runExpo';

const root = path.join(__dirname, '..');

// A build that names no service, here or in a `.env` file, is served by the sandbox.
loadProjectEnv(root, { mode: 'production', silent: true });
if (!process.env.EXPO_PUBLIC_DOMAIN) process.env.EXPO_PUBLIC_SANDBOX ??= '1';
requireReleaseSettings();

const dist = path.join(root, 'dist');
// Beside it, since all of `dist/` is published and this lists the machine's settings.
const built = path.join(root, '.expo/built');
const sources = [
  'src',
  'assets',
  'public',
  'scripts/build.ts',
  'scripts/chartPage.js',
  'scripts/deferSharedCode.ts',
  'scripts/hastenStart.ts',
  'scripts/keepMaps.ts',
  'scripts/runExpo.ts',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const isQuick = process.argv.includes('--quick');

/** The folder and all that lies in it; folders count too, since they change when a file is removed. */
const below = (folder: string): string[] => [
  folder,
  ...(statSync(folder).isDirectory()
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => path.join(folder, name))
    : []),
];

/** What tells one build from another. */
const noteOf = (kind: 'full' | 'quick'): string => {
  const files = sources.flatMap((name) => below(path.join(root, name)));
  return JSON.stringify({ kind, changedAt: Math.max(...files.map((file) => statSync(file).mtimeMs)), settings });
};

const compress = async (file: string): Promise<void> => {
  const content = readFileSync(file);
  writeFileSync(`${file}.br`, await promisify(brotliCompress)(content));
  writeFileSync(`${file}.gz`, await promisify(gzip)(content));
};

const build = async (): Promise<void> => {
  console.log('Building the application. The first time this takes a minute or two.');
  rmSync(built, { force: true });
  // The bundler would write this source itself, and so after the others have been looked at.
  writeChartPage();
  // What is changed from here on may not be in the build.
  const note = noteOf(isQuick ? 'quick' : 'full');
  runExpo(['export', '--platform', 'web', ...(isQuick ? [] : ['--source-maps'])], { shakesTree: !isQuick });
  deferSharedCode(dist);
  hastenStart(dist);
  keepMaps(path.join(dist, '_expo/static/js/web'), path.join(root, '.expo/maps'));
  const compressible = isQuick ? [] : below(dist).filter((file) => /\.(html|js|json|svg|ttf|wasm)$/.test(file));
  await Promise.all(compressible.map(compress));
  mkdirSync(path.dirname(built), { recursive: true });
  writeFileSync(built, note);
};

const lastBuild = existsSync(path.join(dist, 'index.html')) && existsSync(built) && readFileSync(built, 'utf8');
// A full build serves the tests as well.
const isCurrent = lastBuild === noteOf('full') || (isQuick && lastBuild === noteOf('quick'));
if (!isCurrent) void build();
