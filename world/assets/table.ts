import { skins } from '../../src/component/layout/skins';
import { type Atlas, atlas } from '../art/atlas';
import type { Drawing } from '../art/draw';
import { skin } from '../art/skin';

/** A picture, a file of data, or bytes as they are. */
export type Asset = (Drawing & { scale?: number }) | { json: unknown } | { data: Buffer };

/** Each `*` of a pattern stands for letters inside one folder, and is handed to the drawing function. */
type Entry<T> = [pattern: string, draw: (...parts: string[]) => T | null];

/** Single files. The first pattern that fits and gives something wins. */
const files: Entry<Asset>[] = [['ui/kit/*.png', skin]];

/** Many pictures in one: addresses without their ending, which is .json for the list and .png for the image. */
const atlases: Entry<Atlas>[] = [['ui/kit', () => atlas('ui/kit', all(Object.keys(skins), skin), { scale: 2 })]];

function all(names: string[], draw: (name: string) => Drawing | null): Record<string, Drawing> {
  return Object.fromEntries(
    names.flatMap((name) => [[`${name}.png`, draw(name)] as const]).filter(([, d]) => d),
  ) as any;
}

const matcher = (pattern: string) => new RegExp(`^${pattern.replace(/[.+]/g, '\\$&').replace(/\*/g, '([^/]+?)')}$`);
const prepare = <T>(entries: Entry<T>[]) => entries.map(([pattern, draw]) => ({ matches: matcher(pattern), draw }));
const readyFiles = prepare(files);
const readyAtlases = prepare(atlases);

function first<T>(entries: ReturnType<typeof prepare<T>>, address: string): T | null {
  for (const { matches, draw } of entries) {
    const found = matches.exec(address);
    const asset = found && draw(...found.slice(1));
    if (asset) return asset;
  }
  return null;
}

/** The last atlas: its list and its image are asked for one after the other. */
let last: { path: string; atlas: Atlas | null } = { path: '', atlas: null };

/** What an address shows, or null when nothing is drawn for it yet. */
export function find(address: string): Asset | null {
  const file = first(readyFiles, address);
  if (file) return file;
  const [, path, page = '0', ending] = /^(.+?)(?:\.(\d+))?\.(json|png)$/.exec(address) ?? [];
  if (!path) return null;
  if (last.path !== path) last = { path, atlas: first(readyAtlases, path) };
  if (!last.atlas) return null;
  return ending === 'json' ? { json: last.atlas.file } : (last.atlas.images[Number(page)] ?? null);
}
