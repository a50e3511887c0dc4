import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Brings the build up to date, so that no test runs against yesterday's application. */
export default (): void => {
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/build.ts'], {
    cwd: path.join(__dirname, '..'),
    stdio: 'inherit',
  });
};
