import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Brings the build up to date, so that no test runs against yesterday's application. `npm test` has made a full one. */
export default (): void => {
  const kind = process.env.CI ? [] : ['--quick'];
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/build.ts', ...kind], {
    cwd: path.join(__dirname, '..'),
    stdio: 'inherit',
  });
};
