import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { Store } from '../game/Memory';

/** Speaks for the pictures, too: they go on without being kept. */
const FULL = 'the disk is full. Make room on it, and the game goes on saving by itself.';

/** Keeps the world in one file. A write that is cut short leaves the last whole one; `tell` hears once of what goes wrong. */
export function fileStore(file: string, tell: (line: string) => void): Store {
  let writing = Promise.resolve();
  let isTold = false;
  return {
    read: () => readFile(file, 'utf8').catch(() => null),
    write(text) {
      writing = writing
        .then(() => replace(file, text))
        .then(
          () => {
            isTold = false;
          },
          (fault) => {
            const why = fault.code === 'ENOSPC' ? FULL : fault.message;
            if (!isTold) tell(`The world can't be saved: ${why}`);
            isTold = true;
          },
        );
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

/** Two worlds would overwrite each other's save: the second one gets a file of its own, "save.2.json" beside "save.json". */
export function ownFile(file: string): string {
  for (let n = 1; ; n++) {
    const own = n > 1 ? file.replace(/\.\w+$/, `.${n}$&`) : file;
    if (claim(`${own}.lock`)) return own;
  }
}

function claim(lock: string): boolean {
  if (isAlive(Number(readNow(lock)))) return false;
  try {
    mkdirSync(dirname(lock), { recursive: true });
    writeFileSync(lock, String(process.pid));
    process.once('exit', () => rmSync(lock, { force: true }));
  } catch {
    // On a full disk nothing can be saved, which the store tells.
  }
  return true;
}

function readNow(file: string): string | null {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return null;
  }
}

function isAlive(pid: number): boolean {
  if (!pid) return false;
  try {
    return process.kill(pid, 0);
  } catch (fault) {
    return (fault as NodeJS.ErrnoException).code === 'EPERM';
  }
}
