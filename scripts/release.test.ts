import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { test } from 'node:test';

const service = { EXPO_PUBLIC_DOMAIN: 'https://api.example.com' };
const keys = { EXPO_PUBLIC_CODE_WORD_KEY: 'a', EXPO_PUBLIC_CHAT_SALT: 'b', EXPO_PUBLIC_DEVICE_SALT: 'c' };

/** Runs Node with no settings but the given ones. */
function runNode(settings: Record<string, string>, ...args: string[]) {
  const machine = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
  const env = { ...Object.fromEntries(machine), EXPO_NO_DOTENV: '1', ...settings } as NodeJS.ProcessEnv;
  return spawnSync(process.execPath, args, { cwd: path.join(__dirname, '..'), env, encoding: 'utf8', timeout: 60_000 });
}

function assertLacks({ status, stderr }: ReturnType<typeof runNode>, names: string[]) {
  assert.deepEqual(/A release needs (\w[\w, ]*)\./.exec(stderr)?.[1]?.split(', ') ?? [], names);
  assert.equal(status, names.length ? 1 : 0, stderr);
}

const bundles: [name: string, settings: Record<string, string>, lacking: string[]][] = [
  ['without settings', {}, Object.keys({ ...service, ...keys })],
  ['with an empty key', { ...service, ...keys, EXPO_PUBLIC_CHAT_SALT: '' }, ['EXPO_PUBLIC_CHAT_SALT']],
  ['with all settings', { ...service, ...keys }, []],
  ['for the sandbox', { EXPO_PUBLIC_SANDBOX: '1' }, []],
  ['for development', { NODE_ENV: 'development' }, []],
];

for (const [name, settings, lacking] of bundles)
  test(`the bundler ${lacking.length ? 'stops' : 'starts'} ${name}`, () =>
    assertLacks(runNode({ NODE_ENV: 'production', ...settings }, 'metro.config.js'), lacking));

test("the browser's build is a release as soon as it names a service", () =>
  assertLacks(runNode(service, '--import', 'tsx', 'scripts/build.ts'), Object.keys(keys)));

test("the phones claim the links of the web site and of the service's own host", () => {
  const settings = { ...service, EXPO_PUBLIC_WEB_SITE: 'https://example.com/en/' };
  const { stdout } = runNode(settings, '-p', "JSON.stringify(require('expo/config').getConfig('.').exp)");
  const { ios, android } = JSON.parse(stdout);
  assert.deepEqual(ios.associatedDomains, ['applinks:example.com', 'applinks:api.example.com']);
  const claimed = android.intentFilters.flatMap(({ data }: { data: object[] }) =>
    data.map((link) => Object.values(link).join(' ')),
  );
  for (const link of ['https example.com /en/order/', 'https api.example.com /offer'])
    assert.ok(claimed.includes(link), link);
});
