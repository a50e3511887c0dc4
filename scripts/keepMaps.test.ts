import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test } from 'node:test';

import { transformSync } from 'esbuild';

import { hastenStart } from './hastenStart';
import { keepMaps } from './keepMaps';

const symbolicate = require.resolve('metro-symbolicate');

test('a place in a published script leads to its source, whose map is not published', () => {
  const dist = mkdtempSync(path.join(tmpdir(), 'maps-'));
  const scripts = path.join(dist, '_expo/static/js/web');
  const maps = path.join(dist, 'maps');
  mkdirSync(scripts, { recursive: true });
  writeFileSync(path.join(dist, 'index.html'), '<body></body>');
  const { code, map } = transformSync('\n\nfail();', { sourcefile: 'a.ts', sourcemap: 'external' });
  writeFileSync(path.join(scripts, 'a.js'), `${code}//# sourceMappingURL=a.js.map`);
  writeFileSync(path.join(scripts, 'a.js.map'), map);

  hastenStart(dist);
  keepMaps(scripts, maps);

  assert.deepEqual(readdirSync(scripts), ['a.js']);
  const published = readFileSync(path.join(scripts, 'a.js'), 'utf8');
  assert.doesNotMatch(published, /a\.js\.map/);
  const line = published.split('\n').findIndex((text) => text.startsWith('fail')) + 1;
  const place = execFileSync(process.execPath, [symbolicate, path.join(maps, 'a.js.map'), `${line}`, '1']);
  assert.match(place.toString(), /^a\.ts:3:/);
  rmSync(dist, { recursive: true });
});
