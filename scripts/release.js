// Plain script, since the bundler's configuration and a config plugin read it.
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { getEnvFiles } = require('@expo/env');

/** What a release can't do without, and how each looks. */
const REQUIRED = {
  EXPO_PUBLIC_DOMAIN: [/^https:\/\/[^/\s]\S*$/, 'https://…'],
  EXPO_PUBLIC_CODE_WORD_KEY: [/\S/, 'a pass phrase'],
  EXPO_PUBLIC_CHAT_SALT: [/^.{10}$/, '10 characters'],
  EXPO_PUBLIC_DEVICE_SALT: [/^.{34}$/, '34 characters'],
};

/**
 * In a `.env` file, "#" begins a comment and "$" a variable, unless "\" is before it; a quoted value ends at its next quote.
 * Only in a key can a blank with "#" be meant otherwise.
 */
const isCut = (name, line) => {
  const value = /_(KEY|SALT)$/.test(name) ? line : line.replace(/\s+#.*/, '');
  return /(^|[^\\])\$/.test(value) || !/^((['"`])((?!\2).)*\2(\s*#.*)?|[^'"`#][^#]*)?$/.test(value);
};

const readCutSettings = (root) =>
  getEnvFiles({ mode: 'production' })
    .map((name) => path.join(root, name))
    .filter(existsSync)
    .flatMap((file) => readFileSync(file, 'utf8').split('\n'))
    .map((line) => /^\s*(?:export\s+)?(\w+)\s*=\s*(.*?)\s*$/.exec(line) ?? [])
    .filter(([, name, value]) => name?.startsWith('EXPO_PUBLIC_') && isCut(name, value))
    .map(([, name]) => name);

/** The only entitlements of an iOS project. Their folder is named after the application. */
const entitlementsOf = (root) => require('expo/config-plugins').IOSConfig.Paths.getAllEntitlementsPaths(root)[0];

/** Where a native project holds the host of the service that it was made for. */
const hostIn = {
  android: (root, host) => [path.join(root, 'android/app/src/main/AndroidManifest.xml'), `android:host="${host}"`],
  ios: (root, host) => [entitlementsOf(root), `>applinks:${host}<`],
};

/** Gradle and Xcode bundle for whatever project stands there: it may be another service's, or one without pushes. */
const isOutdated = (platform, root, { EXPO_PUBLIC_DOMAIN, GOOGLE_SERVICES_JSON }) => {
  const [file, mark] = hostIn[platform](root, new URL(EXPO_PUBLIC_DOMAIN).host);
  const isForHost = file && readFileSync(file, 'utf8').includes(mark);
  const needsFirebase = platform === 'android' && GOOGLE_SERVICES_JSON !== 'none';
  return !isForHost || (needsFirebase && !existsSync(path.join(root, 'android/app/google-services.json')));
};

const stop = (sentence) => {
  throw new Error(sentence);
};

/** A production build that is not asked to be the sandbox's is a release, and stops without its service and keys. */
exports.requireReleaseSettings = (root = path.join(__dirname, '..')) => {
  const { env } = process;
  if (env.EXPO_PUBLIC_SANDBOX === '1') return;

  const cut = readCutSettings(root);
  if (cut.length)
    stop(
      `${cut.join(', ')} would be cut: put it between ' and write \\$ for $, since # begins a comment in a .env file.`,
    );

  const lacking = Object.entries(REQUIRED).filter(([name, [form]]) => !form.test(env[name] ?? ''));
  if (lacking.length)
    stop(
      `A release needs ${lacking.map(([name, [, form]]) => `${name} (${form})`).join(', ')}. ` +
        'To build for the sandbox, set EXPO_PUBLIC_SANDBOX=1.',
    );

  const plain = Object.keys(env).filter((name) => name.startsWith('EXPO_PUBLIC_') && /^(http|ws):/i.test(env[name]));
  if (plain.length) stop(`A release speaks only https and wss, unlike ${plain.join(', ')}.`);

  const platform =
    process.argv.includes('export:embed') && ['android', 'ios'].find((name) => process.argv.includes(name));
  if (platform && isOutdated(platform, root, env))
    stop(`${platform}/ was made with other settings. Make it anew: npx expo prebuild --platform ${platform} --clean`);
};

/** Android gets no pushes without the file of a Firebase project, and a release lacks it only on purpose. */
exports.requirePushes = () => {
  if (process.env.EXPO_PUBLIC_SANDBOX !== '1' && !process.env.GOOGLE_SERVICES_JSON)
    stop('Android needs GOOGLE_SERVICES_JSON for its pushes. For a release without them, set it to "none".');
};
