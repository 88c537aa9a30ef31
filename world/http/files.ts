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
  const file = resolve(folder, `./${path}`);
  if (path.includes('\0') || !file.startsWith(folder + sep)) return null;
  try {
    // A link inside may point anywhere.
    const [root, real] = await Promise.all([realpath(folder), realpath(file)]);
    if (!real.startsWith(root + sep)) return null;
    return { type: types[extname(file)] ?? 'application/octet-stream', body: await readFile(real) };
  } catch {
    return null;
  }
}
