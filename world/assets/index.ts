import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { svg } from '../art/draw';
import { unknown } from '../art/unknown';
import { find } from './find';
import { mentions } from './mentioned';
import { Raster } from './raster';
import type { Asset } from './table';

const root = fileURLToPath(new URL('../..', import.meta.url));

/** A change of the drawing code, or of the names that it draws from, starts a new folder: everything is drawn anew. */
function digest(): string {
  const hash = createHash('sha1');
  const sources = [
    'world/art',
    'world/assets',
    'world/features',
    'src/component/layout/skins.ts',
    'public/font/title.txt',
  ];
  const add = (path: string) => {
    if (/\.\w+$/.test(path)) hash.update(readFileSync(path));
    else for (const name of readdirSync(path).sort()) add(join(path, name));
  };
  for (const source of sources) add(join(root, source));
  for (const [place, names] of mentions()) hash.update(`${place}: ${[...names].sort()}`);
  return hash.digest('hex').slice(0, 12);
}

const DAY = 86_400_000;
const base = join(root, '.cache/assets');
const folder = join(base, digest());

/** Drops what earlier drawing code made, but not while a server that still runs it may need it. */
async function clearOld() {
  for (const name of await readdir(base).catch(() => [])) {
    const path = join(base, name);
    if (path !== folder && (await stat(path)).mtimeMs < Date.now() - DAY)
      await rm(path, { recursive: true, force: true });
  }
}
clearOld().catch((error) => console.warn('Old pictures could not be removed', error));

const raster = new Raster(join(folder, 'title.otf'));
const drawing = new Map<string, Promise<Buffer>>();
const missed = new Set<string>();

/** Folders and names of letters, digits and a few signs: nothing that leaves the asset base. */
const safePath = /^(?:[\p{L}\p{N}_@-][\p{L}\p{N}_@.+-]*\/)*[\p{L}\p{N}_@-][\p{L}\p{N}_@.+-]*\.\w+$/u;

const types: Record<string, string> = {
  json: 'application/json',
  txt: 'text/plain; charset=utf-8',
  mp3: 'audio/wav',
  wav: 'audio/wav',
};

/**
 * Any picture, atlas, figure or sound that the client asks for, drawn when it is first asked for and kept on disk.
 * Gives null for addresses that can't be one.
 */
export async function handle(path: string): Promise<{ type: string; body: Buffer } | null> {
  const address = path.replace(/^\/+/, '');
  if (address.length > 200 || !safePath.test(address)) return null;
  const type = types[address.split('.').pop()!] ?? 'image/png';
  const file = join(folder, address);
  let body = drawing.get(address);
  if (!body) {
    body = readFile(file).catch(() => draw(address, file));
    drawing.set(address, body);
    const forget = () => drawing.delete(address);
    body.then(forget, forget);
  }
  return { type, body: await body };
}

async function draw(address: string, file: string): Promise<Buffer> {
  let body: Buffer;
  try {
    body = await render(make(address));
  } catch (error) {
    console.error(`The picture ${address} could not be drawn`, error);
    return render(unknown(address));
  }
  await mkdir(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, body);
  await rename(draft, file);
  return body;
}

function make(address: string): Asset {
  try {
    const asset = find(address);
    if (asset) return asset;
    // A folder whose pictures are named at run time has an empty atlas, and they are asked for singly.
    if (!missed.has(address) && !/^ui\/.+\.json$/.test(address)) console.warn(`No drawing for ${address}`);
  } catch (error) {
    if (!missed.has(address)) console.error(`The drawing of ${address} failed`, error);
  }
  missed.add(address);
  return address.endsWith('.json') ? { json: { images: [], frames: {} } } : unknown(address);
}

async function render(asset: Asset): Promise<Buffer> {
  if ('body' in asset) return raster.png(svg(asset, asset.scale));
  if ('json' in asset) return Buffer.from(JSON.stringify(asset.json));
  return asset.data;
}
