import type { ServerResponse } from 'node:http';
import { svg } from '../art/draw';
import type { Asset } from '../art/pictures';
import { unknown } from '../art/unknown';
import type { File } from '../http/files';
import { type Encoding, encodingOf, PNG, pictureType, type Taste } from './encodings';
import { find } from './find';
import { PictureStore } from './pictureStore';
import { Raster } from './raster';
import { publicFile, RasterFonts } from './rasterFonts';

const store = new PictureStore();
store.sweep().catch((error) => console.warn('Old pictures could not be removed', error));
const fonts = new RasterFonts(store.folder);
const raster = new Raster(fonts);

/** Addresses that were asked for and have no drawing. */
const missed = new Set<string>();

let shrinking: Promise<unknown> = Promise.resolve();

/** Waits until all pictures that were asked for so far are as small as they get. */
export const whenShrunk = () => shrinking;

/** Folders and names of letters, digits and a few signs: nothing that leaves the asset base. */
const safePath = /^(?:[\p{L}\p{N}_@-][\p{L}\p{N}_@.+-]*\/)*[\p{L}\p{N}_@-][\p{L}\p{N}_@.+-]*\.\w+$/u;

const types: Record<string, string> = {
  json: 'application/json',
  txt: 'text/plain; charset=utf-8',
  mp3: 'audio/mpeg',
  woff2: 'font/woff2',
};

/**
 * Any picture, atlas, figure or sound that the client asks for, drawn when it is first asked for and kept on disk.
 * Gives null for addresses that can't be one.
 */
export async function handle(path: string, taste: Taste = 'exact'): Promise<(File & { body: Buffer }) | null> {
  const address = path.replace(/^\/+/, '');
  if (address.length > 200 || !safePath.test(address)) return null;
  const fileOf = (body: Buffer) => ({ type: types[address.split('.').pop()!] ?? pictureType(body), body });
  try {
    return fileOf(await render(make(address), encodingOf(address, taste)));
  } catch (error) {
    // Its letters found no room anywhere. The world's save tells of a full disk, and the client asks again later.
    if ((error as NodeJS.ErrnoException).code === 'ENOSPC') throw error;
    console.error(`The picture ${address} could not be drawn`, error);
    missed.add(address);
    // The next try may succeed.
    return { ...fileOf(await render(unknown(address), PNG)), lasts: false };
  }
}

/** Each test file asks for the same pictures again, and finding one on disk means composing its drawing first. */
const served = new Map<string, ReturnType<typeof handle>>();

/** What lies in the folder that `npm run assets` writes. */
let published: Promise<Set<string>> | undefined;

/** What is wrong with addresses that were asked for. `npm start` would hide it, since here everything is drawn. */
async function faults(): Promise<Record<string, string>> {
  const [{ readLayouts }, { entryFor, listAssets }] = await Promise.all([
    import('../../tools/layouts'),
    import('./list'),
  ]);
  published ??= readLayouts().then((layouts) => new Set(listAssets(JSON.stringify(layouts))));
  const list = await published;
  const lacking = [...served.keys()].filter((address) => !entryFor(list, address));
  return Object.fromEntries([
    ...lacking.map((address) => [address, 'npm run assets leaves out']),
    ...[...missed].map((address) => [address, 'the world has no drawing for']),
  ]);
}
/** Answers a page of the tests and tools, which can also ask what was wrong with its addresses. */
export async function serveToTests(path: string, response: ServerResponse): Promise<void> {
  if (path === '/faults.json') return void response.end(JSON.stringify(await faults()));
  const address = decodeURIComponent(path).replace(/^\//, '');
  if (!served.has(address)) served.set(address, handle(address));
  const asset = await served.get(address);
  if (asset) response.writeHead(200, { 'content-type': asset.type }).end(asset.body);
  else response.writeHead(404).end();
}

function make(address: string): Asset {
  const shipped = address.startsWith('font/') && publicFile(address);
  if (shipped) return { data: shipped };
  try {
    const asset = find(address);
    if (asset) return asset;
    if (!missed.has(address)) console.warn(`No drawing for ${address}`);
  } catch (error) {
    if (!missed.has(address)) console.error(`The drawing of ${address} failed`, error);
  }
  missed.add(address);
  return address.endsWith('.json') ? { json: { images: [], frames: {} } } : unknown(address);
}

async function render(asset: Asset, encoding: Encoding): Promise<Buffer> {
  if ('json' in asset) return Buffer.from(JSON.stringify(asset.json));
  if ('data' in asset) return asset.data;
  if ('recipe' in asset) return store.get(asset.recipe, () => asset.make());
  const drawing = svg(asset, asset.scale);
  const source = drawing.includes('<text') ? drawing + fonts.digest : drawing;
  const keyOf = (kind: Encoding) => (kind === PNG ? source : source + JSON.stringify(kind));
  const draw = (kind: Encoding) => store.get(keyOf(kind), () => raster.draw(drawing, kind));
  const { thorough } = encoding;
  if (!thorough) return draw(encoding);

  // Who asks first doesn't wait for the smallest file. That is made afterwards, one picture at a time, for all who follow.
  const smallest = await store.find(keyOf(thorough));
  if (smallest) return smallest;
  const quick = await draw(encoding);
  shrinking = shrinking.then(() => draw(thorough)).catch((error) => console.warn('A picture stays large', error));
  return quick;
}
