// The development server with the sandbox beside it. Both start again by themselves, and end together.
// The arguments are Expo's: `start`, or `run:android` and `run:ios`, which first build the native application.
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';

// `--variant release`, `--configuration Release` and `--no-dev` make a release, unless the environment says otherwise.
const isProduction = process.argv.slice(2).some((word) => /release$|^--no-dev$/i.test(word));
if (!isProduction) process.env.EXPO_PUBLIC_SANDBOX ??= '1';
process.env.EXPO_PUBLIC_SANDBOX_PORT = process.env.PORT ?? '8080';

// A native project holds the settings that it was made with. Expo makes one where there is none.
const [, platform] = /^run:(android|ios)$/.exec(process.argv[2] ?? '') ?? [];
if (platform) rmSync(platform, { recursive: true, force: true });

const run = (input: 'inherit' | 'ignore', ...args: string[]) =>
  spawn(process.execPath, args, { stdio: [input, 'inherit', 'inherit'] });

const parts = [
  run('ignore', '--watch', '--watch-preserve-output', '--import', 'tsx', 'sandbox/main.ts', '--beside-expo'),
  run('inherit', require.resolve('expo/bin/cli'), ...process.argv.slice(2)),
];

// Ctrl-C reaches the parts from the terminal; here it only must not end this process before them.
process.on('SIGINT', () => undefined);
const endAll = () => parts.forEach((part) => part.kill());
process.on('SIGTERM', endAll);
for (const part of parts) part.on('exit', endAll);
