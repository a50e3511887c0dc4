import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const folder = path.join(__dirname, '../node_modules/.cache/chromium');

/** The packaged Chromium runs on Linux for x64 only; elsewhere the tests take the installed Chrome. */
export const carriesBrowser = process.platform === 'linux' && process.arch === 'x64';

const unpack = (): void => {
  const part = `${folder}.part`;
  rmSync(part, { recursive: true, force: true });
  mkdirSync(part, { recursive: true });
  // The package unpacks into the folder for temporary files, and adds the libraries that a bare
  // machine lacks only where it believes to run in that cloud.
  execFileSync(process.execPath, ['-e', 'import("@sparticuz/chromium").then((it) => it.default.executablePath())'], {
    cwd: __dirname,
    env: { ...process.env, TMPDIR: part, AWS_EXECUTION_ENV: 'AWS_Lambda_nodejs20.x' },
  });
  // Where no font is installed, all text has no size, and tests take it for hidden.
  writeFileSync(
    path.join(part, 'fonts.conf'),
    `<fontconfig><include ignore_missing="yes">/etc/fonts/fonts.conf</include><dir>${folder}/fonts</dir></fontconfig>`,
  );
  renameSync(part, folder);
};

/** Gives the tests their browser in CHROMIUM, unless that names one already. */
export default (): void => {
  if (process.env.CHROMIUM || !carriesBrowser) return;
  if (!existsSync(folder)) unpack();
  Object.assign(process.env, {
    CHROMIUM: path.join(folder, 'chromium'),
    LD_LIBRARY_PATH: path.join(folder, 'al2023/lib'),
    FONTCONFIG_FILE: path.join(folder, 'fonts.conf'),
  });
};
