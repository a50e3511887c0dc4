// Runs the tests of the sandbox and of the scripts, at any depth. Neither Node 20 nor Windows' shell finds them by a pattern.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';

const tests = ['sandbox', 'scripts'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => path.join(folder, name)),
);

const { status } = spawnSync(process.execPath, ['--import', 'tsx', '--test', '--test-reporter', 'spec', ...tests], {
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
