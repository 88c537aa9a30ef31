import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { addresses, buildAddress, isAtlasFolder } from '@/conf/addresses';
import type { MapFile } from '@/conf/MapFile';
import type { AtlasFile } from '@/engine';
import { sheetFiles } from '../sheets';
import { handle } from '.';
import { find, findAtlas } from './find';

/** As many as the drawing can use. */
const AT_ONCE = 6;

const folderOf = (address: string) => address.slice(0, address.lastIndexOf('/'));

/** What comes with a file that names others: the images of an atlas, and the ground of a map. */
function followers(address: string, file: Partial<AtlasFile & MapFile>): string[] {
  const images = [...(file.images ?? []), ...(file.later ?? []).map(({ image }) => image)];
  const cells = Array.from({ length: file.cells ?? 0 }, (_, i) =>
    buildAddress(addresses.getMapCellUrl, [folderOf(address).replace('map/', ''), i, file.cells!]),
  );
  return [...images.map((image) => `${folderOf(address)}/${image}`), ...cells];
}

/** Some drawings know only the names that there are. */
function isDrawn(address: string): boolean {
  try {
    return !!find(address);
  } catch {
    return false;
  }
}

/** A part of a screen that comes with the atlas of its folder needs no file of its own. */
function isInAtlas(address: string): boolean {
  const folder = folderOf(address);
  const name = address.slice(folder.length + 1);
  return isAtlasFolder(folder) && !name.endsWith('.json') && !!findAtlas(folder)?.file.frames[name];
}

/**
 * Writes files below an asset base as a plain server gives them out. Addresses without a drawing are left out. Fails when a
 * picture could not be drawn.
 */
export async function writeAssets(
  base: string,
  list: string[],
  told: (done: number) => void = () => {},
): Promise<void> {
  const waiting = [...list];
  let done = 0;
  const write = async (address: string): Promise<void> => {
    const file = isDrawn(address) && !isInAtlas(address) && (await handle(address, 'ending'));
    if (!file) return;
    // What came in its place bears only its name.
    if (file.lasts === false) throw new Error(`${address} could not be drawn, so the folder is not whole`);
    const path = join(base, address);
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, file.body);
    if (address.endsWith('.json'))
      for (const next of followers(address, JSON.parse(String(file.body)))) await write(next);
  };
  const work = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      await write(address);
      told(++done);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
}

export async function writeSheets(folder: string): Promise<void> {
  await mkdir(folder, { recursive: true });
  for (const [name, text] of Object.entries(sheetFiles)) await writeFile(join(folder, name), text());
}
