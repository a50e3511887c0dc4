// The bundler moves whatever two lazy chunks share into one file, and has the page load that at the start, which never
// runs any of it. Here the page only gets to know the file; `src/platform/sharedCode.web.ts` fetches it when it is due.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SHARED_SCRIPT = /<script src="([^"]*\/__common-\w+\.js)" defer><\/script>/;

/** A module's line ends in its id and the ids of what it imports: a list, or a record where some come by `import()`. */
const MODULE_END = /\},(\d+),(\[[\w,]*\]|\{(?:"\d+":\w+,)*"paths":\{[^{}]*\}\})\);$/gm;

const modulesOf = (file: string) => {
  const code = readFileSync(file, 'utf8');
  const modules = Array.from(code.matchAll(MODULE_END), ([, id, imports]) => ({
    id: Number(id),
    imports: Object.values<unknown>(JSON.parse(imports!)),
  }));
  if (modules.length !== (code.match(/^__d\(/gm) ?? []).length) throw new Error(`Can't read the modules of ${file}`);
  return modules;
};

export function deferSharedCode(dist: string): void {
  const pageFile = path.join(dist, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const [tag, address] = SHARED_SCRIPT.exec(page) ?? [];
  if (!tag || !address) return;

  const sharedIds = new Set<unknown>(modulesOf(path.join(dist, address)).map(({ id }) => id));
  const folder = path.join(dist, path.dirname(address));
  const standsAlone = (name: string) =>
    !modulesOf(path.join(folder, name)).some(({ imports }) => imports.some((id) => sharedIds.has(id)));
  const independent = readdirSync(folder).filter(
    (name) => name.endsWith('.js') && !page.includes(name) && standsAlone(name),
  );

  const note = `<script id="shared-code" type="application/json">${JSON.stringify({ address, independent })}</script>`;
  writeFileSync(pageFile, page.replace(tag, note));
}
