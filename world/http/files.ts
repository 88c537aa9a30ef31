import { readFile, realpath } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.map': 'application/json',
};

export interface File {
  type: string;
  body: Buffer | string;
  /** Its address will never name anything else, so that it may be kept for good. */
  lasts?: boolean;
}

/** Reads a file of a folder; null when there is none, and for any path that leads out of the folder. */
export async function readWithin(folder: string, path: string): Promise<File | null> {
  try {
    // A link inside may point anywhere, and one folder can be written in many ways.
    const [root, file] = await Promise.all([realpath(folder), realpath(resolve(folder, `./${path}`))]);
    if (!file.startsWith(root + sep)) return null;
    return { type: types[extname(path)] ?? 'application/octet-stream', body: await readFile(file) };
  } catch {
    return null;
  }
}
