// Plain script, since the bundler's configuration reads it.
const REQUIRED = [
  'EXPO_PUBLIC_DOMAIN',
  'EXPO_PUBLIC_CODE_WORD_KEY',
  'EXPO_PUBLIC_CHAT_SALT',
  'EXPO_PUBLIC_DEVICE_SALT',
];

/** A production build that is not asked to be the sandbox's is a release, and stops without its service and keys. */
exports.requireReleaseSettings = () => {
  if (process.env.EXPO_PUBLIC_SANDBOX === '1') return;
  const missing = REQUIRED.filter((name) => !process.env[name]?.trim());
  if (missing.length)
    throw new Error(`A release needs ${missing.join(', ')}. To build for the sandbox, set EXPO_PUBLIC_SANDBOX=1.`);
};
