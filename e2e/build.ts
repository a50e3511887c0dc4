import { execFileSync } from 'node:child_process';
import path from 'node:path';

/**
 * Brings the build up to date, so that no test runs against yesterday's application. `npm test` and `npm run e2e` have made
 * a full one before.
 */
export default (): void => {
  const kind = process.env.CI ? [] : ['--quick'];
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/build.ts', ...kind], {
    cwd: path.join(__dirname, '..'),
    stdio: 'inherit',
  });
};
