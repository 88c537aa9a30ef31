import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { Store } from '../game/Memory';

/** Keeps the world in one file. A write that is cut short leaves the last whole one. */
export function fileStore(file: string): Store {
  let writing = Promise.resolve();
  return {
    read: () => readFile(file, 'utf8').catch(() => null),
    write(text) {
      writing = writing.catch(() => {}).then(() => replace(file, text));
      return writing;
    },
    setAside: () => rename(file, `${file}.unreadable`),
  };
}

async function replace(file: string, text: string) {
  await mkdir(dirname(file), { recursive: true });
  await writeFile(`${file}.new`, text);
  await rename(`${file}.new`, file);
}
