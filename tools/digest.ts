import { createHash } from 'node:crypto';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { root } from './setup.mjs';

/** All files of a folder, always in the same order. */
export function* files(folder: string): Generator<string> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1))) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* files(path);
    else yield path;
  }
}

/** The way from a folder to a file, with the same strokes on every system. */
export const pathFrom = (folder: string, file: string) => relative(folder, file).replaceAll(sep, '/');

/** What the build depends on, as one short text: the same sources give the same. */
export function sourceDigest(folders = ['src', 'unversion', 'tools', 'public']): string {
  const hash = createHash('sha1');
  for (const folder of folders) {
    for (const path of files(join(root, folder))) {
      const { mtimeMs, size } = statSync(path);
      hash.update(`${pathFrom(root, path)} ${mtimeMs} ${size}\n`);
    }
  }
  return hash.digest('hex').slice(0, 12);
}
