import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Runs a bundling command of Expo's, offline. Without tree shaking it is quicker, and what it makes larger. */
export const runExpo = (words: string[], { shakesTree = true } = {}): void => {
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...words], {
    cwd: path.join(__dirname, '..'),
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...(shakesTree && { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' }),
      // Else every import is read through a getter, which only modules that import one another need.
      EXPO_UNSTABLE_LIVE_BINDINGS: '0',
    },
  });
};
