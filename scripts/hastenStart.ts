import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPT_FOLDER = '_expo/static/js/web';
const START_SCRIPT = /<script src="([^"]+)" defer><\/script>/g;

// A deferred script that arrives quickly runs before the page's first picture is painted. One that is added in a frame
// runs after it. A hidden page has no frames.
const RUN_AFTER_PAINT = `<script>
      (document.hidden ? setTimeout : requestAnimationFrame)(() => {
        for (const { href } of document.querySelectorAll('link[as=script]'))
          document.body.append(Object.assign(document.createElement('script'), { src: href, async: false }));
      });
    </script>`;

/** Chromium compiles such a file on another thread while it arrives, not each function at its first call. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';

/** The source map of a script that has got one more line at its head. Each line ends in a semicolon there. */
const withLineAbove = (map: string) => {
  const { mappings, ...others } = JSON.parse(map);
  return JSON.stringify({ ...others, mappings: `;${mappings}` });
};

const edit = (file: string, change: (text: string) => string) =>
  writeFileSync(file, change(readFileSync(file, 'utf8')));

/** Has the page fetch its scripts at once and run them after its first paint, compiled. */
export function hastenStart(dist: string): void {
  edit(path.join(dist, 'index.html'), (page) =>
    page
      .replace(START_SCRIPT, '<link rel="preload" as="script" href="$1">')
      .replace('</body>', `${RUN_AFTER_PAINT}</body>`),
  );
  const folder = path.join(dist, SCRIPT_FOLDER);
  for (const name of readdirSync(folder)) {
    if (name.endsWith('.js')) edit(path.join(folder, name), (code) => COMPILE_HINT + code);
    if (name.endsWith('.map')) edit(path.join(folder, name), withLineAbove);
  }
}
