/*
 * Sends a tiny build through `hastenStart` and then `keepMaps`, and asks metro-symbolicate where
 * lines of the resulting scripts come from. The order counts, since `hastenStart` splits a script
 * by the map beside it, which `keepMaps` then takes away.
 */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test } from 'node:test';

import { encode } from '@jridgewell/sourcemap-codec';

import { hastenStart } from './hastenStart';
import { keepMaps } from './keepMaps';

const symbolicate = require.resolve('metro-symbolicate');

test('a place in a published script leads to its source, whose map is not published', () => {
  const dist = mkdtempSync(path.join(tmpdir(), 'maps-'));
  const scripts = path.join(dist, '_expo/static/js/web');
  const maps = path.join(dist, 'maps');
  mkdirSync(scripts, { recursive: true });
  const page = path.join(dist, 'index.html');
  writeFileSync(page, '<body><script src="/_expo/static/js/web/a.js" defer></script></body>');
  const lines = ['__d(app);', '__d(list);', '__d(button);', '__r(0);', '//# sourceMappingURL=a.js.map'];
  writeFileSync(path.join(scripts, 'a.js'), lines.join('\n'));
  const sources = ['/src/app.ts', '/node_modules/lists/list.js', '/src/button.ts'];
  const mappings = encode([[[0, 0, 2, 0]], [[0, 1, 4, 0]], [[0, 2, 6, 0]]]);
  writeFileSync(path.join(scripts, 'a.js.map'), JSON.stringify({ version: 3, sources, names: [], mappings }));

  hastenStart(dist);
  keepMaps(scripts, maps);

  assert.deepEqual(readdirSync(scripts).sort(), ['a.js', 'libraries-a.js']);
  // The libraries come first, because `__r(0)` at the end of `a.js` starts the application and
  // needs them defined.
  assert.match(readFileSync(page, 'utf8'), /"[^"]+\/libraries-a\.js","[^"]+\/a\.js"/);
  for (const [name, text, source] of [
    ['a.js', '__d(app)', '/src/app.ts:3:'],
    ['libraries-a.js', '__d(list)', '/node_modules/lists/list.js:5:'],
    ['a.js', '__d(button)', '/src/button.ts:7:'],
  ] as const) {
    const published = readFileSync(path.join(scripts, name), 'utf8');
    assert.doesNotMatch(published, /a\.js\.map/);
    const line = published.split('\n').findIndex((start) => start.startsWith(text)) + 1;
    const place = execFileSync(process.execPath, [symbolicate, path.join(maps, `${name}.map`), `${line}`, '1']);
    assert.ok(place.toString().startsWith(source), place.toString());
  }
  rmSync(dist, { recursive: true });
});
