import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { dirname, relative } from 'node:path';
import type { Store } from '../game/Memory';

/** Speaks for the pictures, too: they go on without being kept. */
const FULL = 'the disk is full. Make room on it, and the game goes on saving by itself.';

/** Keeps the world in one file. A write that is cut short leaves the last whole one; `tell` hears once of what goes wrong. */
export function fileStore(file: string, tell: (line: string) => void): Store {
  let writing = Promise.resolve();
  let isTold = false;
  return {
    read: () => readFile(file, 'utf8').catch(unlessMissing),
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
    async setAside(why) {
      const aside = `${file}.${new Date().toISOString().replaceAll(':', '-')}`;
      const isThere = await rename(file, aside).then(() => true, unlessMissing);
      if (isThere) tell(`${why}\nThe old one was set aside: ${aside}`);
    },
  };
}

function unlessMissing(fault: NodeJS.ErrnoException): null {
  if (fault.code !== 'ENOENT') throw fault;
  return null;
}

async function replace(file: string, text: string) {
  await mkdir(dirname(file), { recursive: true });
  // Else a power cut could leave the new name with nothing in it.
  await writeFile(`${file}.new`, text, { flush: true });
  await rename(`${file}.new`, file);
}

/** Two worlds would overwrite each other's save: the second one gets a file of its own, "save.2.json" beside "save.json". */
export async function ownFile(file: string): Promise<string> {
  for (let n = 1; ; n++) {
    const own = n > 1 ? file.replace(/\.\w+$/, `.${n}$&`) : file;
    if (await claim(`${own}.lock`)) return own;
  }
}

/**
 * Holds a socket for as long as this process lives, however it ends. The id of a process would outlive it, and soon name
 * another one. Where no socket can be, nobody is kept from his save.
 */
async function claim(lock: string): Promise<boolean> {
  // Only a short path fits. On Windows it is a name that lies in no folder.
  const address = process.platform === 'win32' ? `\\\\.\\pipe\\${lock.replaceAll('\\', '/')}` : relative('', lock);
  await mkdir(dirname(lock), { recursive: true }).catch(() => {});
  if (await listens(address)) return true;
  if (await answers(address)) return false;
  // A killed process has left it behind.
  await rm(lock, { force: true }).catch(() => {});
  await listens(address);
  return true;
}

/** False when something is there already. */
const listens = (address: string) =>
  new Promise<boolean>((done) => {
    const server = createServer((socket) => socket.destroy()).unref();
    server.on('error', ({ code }: NodeJS.ErrnoException) => done(code !== 'EADDRINUSE'));
    server.listen(address, () => done(true));
    process.once('exit', () => server.close());
  });

const answers = (address: string) =>
  new Promise<boolean>((done) => {
    const socket = connect(address, () => {
      socket.destroy();
      done(true);
    }).on('error', () => done(false));
  });
