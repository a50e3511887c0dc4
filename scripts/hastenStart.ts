import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { decode, encode } from '@jridgewell/sourcemap-codec';

const SCRIPT_FOLDER = '_expo/static/js/web';
const START_SCRIPT = /<script src="([^"]+)" defer><\/script>/g;

// To fetch and compile them sooner would delay the page's first picture. A hidden page has no frames. After one that was
// lost on the way, only a new start runs them all in their order.
const loadAfterPaint = (scripts: string[]) => `<script>
      {
        const onerror = () => setTimeout(() => location.reload(), 2000);
        const load = () => {
          for (const src of ${JSON.stringify(scripts)})
            document.body.append(Object.assign(document.createElement('script'), { src, async: false, onerror }));
        };
        document.hidden ? load() : requestAnimationFrame(() => setTimeout(load));
      }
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

/**
 * Moves the libraries out of a script into one of their own, each with its source map, and gives the names of both.
 * Chromium compiles the two side by side. A build without source maps is left as it is.
 */
function takeLibrariesOut(folder: string, name: string): string[] {
  const file = path.join(folder, name);
  if (!existsSync(`${file}.map`)) return [name];
  const map = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
  const mappings = decode(map.mappings);

  const libraries = {
    // The digest stays at the end, by which a server knows that the file may be kept for good.
    name: `libraries-${name}`,
    code: [] as string[],
    mappings: [] as typeof mappings,
  };
  const own: typeof libraries = { name, code: [], mappings: [] };
  let part = own;
  for (const [index, line] of readFileSync(file, 'utf8').split('\n').entries()) {
    const places = mappings[index] ?? [];
    if (line.startsWith('__d(')) {
      const source = places.find((place) => place.length > 1)?.[1];
      // The bundler's maps leave out what came to it already minified.
      part = source === undefined || map.sources[source].includes('/node_modules/') ? libraries : own;
    } else if (line.startsWith('__r(')) part = own;
    part.code.push(line);
    part.mappings.push(places);
  }
  const parts = [libraries, own].filter(({ code }) => code.length > 0);
  for (const { name, code, mappings } of parts) {
    writeFileSync(path.join(folder, name), code.join('\n'));
    writeFileSync(path.join(folder, `${name}.map`), JSON.stringify({ ...map, mappings: encode(mappings) }));
  }
  return parts.map(({ name }) => name);
}

/** Has the page fetch its scripts right after its first paint, and compile them side by side. */
export function hastenStart(dist: string): void {
  const folder = path.join(dist, SCRIPT_FOLDER);
  edit(path.join(dist, 'index.html'), (page) => {
    const scripts = Array.from(page.matchAll(START_SCRIPT), ([, address]) => path.basename(address!))
      .flatMap((name) => takeLibrariesOut(folder, name))
      .map((name) => `/${SCRIPT_FOLDER}/${name}`);
    return page.replace(START_SCRIPT, '').replace('</body>', `${loadAfterPaint(scripts)}</body>`);
  });
  for (const name of readdirSync(folder)) {
    if (name.endsWith('.js')) edit(path.join(folder, name), (code) => COMPILE_HINT + code);
    if (name.endsWith('.map')) edit(path.join(folder, name), withLineAbove);
  }
}
