import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Moves the source maps out of what is published: they hold all sources, and lead a crash report to its line. */
export function keepMaps(scripts: string, maps: string): void {
  rmSync(maps, { recursive: true, force: true });
  mkdirSync(maps, { recursive: true });
  for (const name of readdirSync(scripts)) {
    const file = path.join(scripts, name);
    if (name.endsWith('.map')) renameSync(file, path.join(maps, name));
    else writeFileSync(file, readFileSync(file, 'utf8').replace(/\n\/\/# sourceMappingURL=.*/, ''));
  }
}
