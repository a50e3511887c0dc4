/*
 * Checks the release rules from the outside, by starting Node processes with chosen settings and
 * reading their exit status and error output. Most cases vary one complete set of release
 * settings. The check itself is also run on temporary folders that hold a single file, which
 * stands for a .env file or a native project. The last tests cover the text replacement of the
 * config plugins and the links that the phones claim.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test } from 'node:test';

import { change } from './native/change';

/**
 * The child processes run here, so relative paths such as metro.config.js start from the project's
 * root.
 */
const root = path.join(__dirname, '..');
const service = { EXPO_PUBLIC_DOMAIN: 'https://api.example.com' };
/**
 * The salts have exactly the lengths that the check asks for, 10 and 34 characters.
 */
const keys = {
  EXPO_PUBLIC_CODE_WORD_KEY: 'a pass phrase',
  EXPO_PUBLIC_CHAT_SALT: '0123456789',
  EXPO_PUBLIC_DEVICE_SALT: '0123456789012345678901234567890123',
};
const release = { NODE_ENV: 'production', ...service, ...keys };

/** Runs Node with no settings but the given ones. */
function runNode(settings: Record<string, string>, ...args: string[]) {
  // Settings from the developer's own shell would otherwise decide whether a case passes.
  const machine = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
  // The given settings come last, so a test can turn the .env files on again with EXPO_NO_DOTENV
  // set to 0.
  const env = { ...Object.fromEntries(machine), EXPO_NO_DOTENV: '1', ...settings } as NodeJS.ProcessEnv;
  return spawnSync(process.execPath, args, { cwd: root, env, encoding: 'utf8', timeout: 60_000 });
}

/**
 * A case with a complaint must fail with that text, and one without must end normally. Each faulty
 * case spoils a single setting, so the complaint can only be about that one.
 */
const builds: [name: string, settings: Record<string, string>, complaint?: RegExp][] = [
  ['with all settings', release],
  ['for the sandbox', { NODE_ENV: 'production', EXPO_PUBLIC_SANDBOX: '1' }],
  ['for development', { NODE_ENV: 'development' }],
  ['without a key', { ...release, EXPO_PUBLIC_CODE_WORD_KEY: ' ' }, /needs EXPO_PUBLIC_CODE_WORD_KEY \(/],
  ['with a salt that ends in a blank', { ...release, EXPO_PUBLIC_CHAT_SALT: '0123456789 ' }, /CHAT_SALT \(10 char/],
  ['with a cut salt', { ...release, EXPO_PUBLIC_DEVICE_SALT: 'Sandbox-salt:7fQ2!xLm9' }, /DEVICE_SALT \(34 char/],
  ['with plain http', { ...release, EXPO_PUBLIC_DOMAIN: 'http://api.example.com' }, /DOMAIN \(https:/],
  ['with a plain feed', { ...release, EXPO_PUBLIC_WS_DOMAIN: 'ws://example.com' }, /unlike EXPO_PUBLIC_WS_DOMAIN/],
];

for (const [name, settings, complaint] of builds)
  test(`the bundler ${complaint ? 'stops' : 'starts'} ${name}`, () => {
    const { status, stderr } = runNode(settings, 'metro.config.js');
    // The error output is the assertion's message, so a failed case shows what the bundler said.
    assert.equal(status, complaint ? 1 : 0, stderr);
    if (complaint) assert.match(stderr, complaint);
  });

test("the browser's build is a release as soon as it names a service", () =>
  assert.match(
    runNode(service, '--import', 'tsx', 'scripts/build.ts').stderr,
    /A release needs EXPO_PUBLIC_CODE_WORD_KEY/,
  ));

/** What the check says of a folder with the one file. */
function complaintAbout(file: string, content: string, settings: Record<string, string>, ...words: string[]) {
  // A fresh folder for each call keeps one case's file from being read by the next.
  const folder = mkdtempSync(path.join(tmpdir(), 'release-'));
  mkdirSync(path.join(folder, path.dirname(file)), { recursive: true });
  writeFileSync(path.join(folder, file), content);
  // With -e there is no script path among the arguments, so the folder is at index 1. The words
  // after it stay in process.argv, where the check looks for export:embed and the platform.
  const check = "require('./scripts/release').requireReleaseSettings(process.argv[1])";
  const { stderr } = runNode({ ...release, ...settings }, '-e', check, folder, ...words);
  rmSync(folder, { recursive: true });
  // Takes the first line of the thrown error, or an empty string when the check let the settings
  // pass.
  return /^Error: (.*)$/m.exec(stderr)?.[1] ?? '';
}

test('a setting that a .env file would cut is refused, and one that it leaves whole is not', () => {
  // Returns the values that were refused, in their given order, so that one comparison shows both
  // what is refused and what is not.
  const refusedOf = (name: string, values: string[]) =>
    values.filter((value) =>
      complaintAbout('.env.local', `EXPO_PUBLIC_${name}=${value}`, { EXPO_NO_DOTENV: '0' }).includes('would be cut'),
    );
  // A bare # cuts with or without a blank before it, a $ without a backslash counts even inside
  // quotes, and in the last value the quote already ends after "it".
  const cutKeys = ['ab#cd', 'ab #cd', "'ab$cd'", "'it's#1'"];
  const cutPage = 'https://example.com/#/help';
  assert.deepEqual(refusedOf('CODE_WORD_KEY', [...cutKeys, "'ab#c\\$d e'", '"a\'b" # ours']), cutKeys);
  assert.deepEqual(refusedOf('HELP_CODE_WORD', [cutPage, `'${cutPage}'`, 'https://example.com # ours']), [cutPage]);
});

test('Gradle and Xcode build no release in a project that was made with other settings', () => {
  // The least that the check reads of each project: the file that holds the host, with HOST to be
  // filled in.
  const projects = {
    android: ['android/app/src/main/AndroidManifest.xml', '<data android:scheme="https" android:host="HOST"/>'],
    ios: ['ios/AnyName/AnyName.entitlements', '<string>applinks:HOST</string>'],
  } as const;
  const isRefused = (platform: keyof typeof projects, host: string, pushes: string) => {
    const [file, content] = projects[platform];
    const settings = { GOOGLE_SERVICES_JSON: pushes };
    const complaint = complaintAbout(file, content.replace('HOST', host), settings, 'export:embed', platform);
    // Any other complaint fails here, so a refusal for a wrong reason is not taken for the
    // expected one.
    assert.match(complaint, /^$|made with other settings/);
    return complaint !== '';
  };
  const [own, other] = ['api.example.com', 'api.example.org'];
  // Only Android looks for the Firebase file, so iOS passes although a file is named and the
  // folder has none.
  assert.deepEqual([isRefused('android', own, 'none'), isRefused('ios', own, 'a file')], [false, false]);
  assert.deepEqual([isRefused('android', other, 'none'), isRefused('ios', other, 'none')], [true, true]);
  // The host is right, but pushes are wanted and the folder has no google-services.json.
  assert.equal(isRefused('android', own, 'google-services.json'), true);
});

test('a config plugin stops when the generated file lacks the lines that it changes', () => {
  const file = { path: 'MainApplication.kt', contents: 'one two' };
  change(file, 'two', 'three');
  // A second run over a file that is already changed must leave it as it is.
  change(file, 'two', 'three');
  assert.equal(file.contents, 'one three');
  assert.throws(() => change(file, 'two', 'four'), /MainApplication.kt no longer has/);
});

test("the phones claim the links of the web site and of the service's own host", () => {
  const settings = { ...service, EXPO_PUBLIC_WEB_SITE: 'https://example.com/en/' };
  const { stdout } = runNode(settings, '-p', "JSON.stringify(require('expo/config').getConfig('.').exp)");
  const { ios, android } = JSON.parse(stdout);
  assert.deepEqual(ios.associatedDomains, ['applinks:example.com', 'applinks:api.example.com']);
  // Joins each link's values in the order of their keys, which gives texts such as "https
  // example.com /en/order/".
  const claimed = android.intentFilters.flatMap(({ data }: { data: object[] }) =>
    data.map((link) => Object.values(link).join(' ')),
  );
  for (const link of ['https example.com /en/order/', 'https api.example.com /offer'])
    assert.ok(claimed.includes(link), link);
});
