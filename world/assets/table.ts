import { skins } from '@/component/layout/skins';
import { type Atlas, atlas } from '../art/atlas';
import { backdrop, loginPicture } from '../art/backdrop';
import type { Drawing } from '../art/draw';
import { item } from '../art/item';
import { numberArt } from '../art/lettering';
import { named, thingIn } from '../art/named';
import { skin } from '../art/skin';
import { row } from '../sheets';

/** A picture, a file of data, or bytes as they are. */
export type Asset = (Drawing & { scale?: number }) | { json: unknown } | { data: Buffer };

/** Each `*` of a pattern stands for letters inside one folder, `**` for whole folders. Both are handed to the function. */
type Entry<T> = [pattern: string, draw: (...parts: string[]) => T | null];

/** Single files. The first pattern that fits and gives something wins. */
const files: Entry<Asset>[] = [
  ['unversion/default.jpg', () => loginPicture()],
  ['ui/kit/*.png', skin],
  ['ui/number/*.png', numberArt],
  ['ui/item/small_item_*.png', (id) => itemIcon(id, 36)],
  ['ui/item/middle_item_*.png', (id) => itemIcon(id, 60)],
  ['ui/item/*.png', (id) => itemIcon(id, 96)],
  ['ui/**/*.png', (_, name) => named(name)],
  ['ui/**/*.jpg', (_, name) => backdrop(name, thingIn(name))],
];

/** Many pictures in one: addresses without their ending, which is .json for the list and .png for the image. */
const atlases: Entry<Atlas>[] = [['ui/kit', () => atlas('ui/kit', all(Object.keys(skins), skin), { scale: 2 })]];

const itemIcon = (id: string, size: number) => {
  const { name = '', icon = '' } = row('item', Number(id)) ?? {};
  return item(id, name, icon, size);
};

function all(names: string[], draw: (name: string) => Drawing | null): Record<string, Drawing> {
  const frames = names.flatMap((name) => {
    const drawing = draw(name);
    return drawing ? [[`${name}.png`, drawing]] : [];
  });
  return Object.fromEntries(frames);
}

const matcher = (pattern: string) =>
  new RegExp(
    `^${pattern.replace(/[.+]/g, '\\$&').replace(/\*+/g, (stars) => (stars.length > 1 ? '(.+?)' : '([^/]+?)'))}$`,
  );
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
  const [, path, page = '0', ending] = /^(.+?)(?:\.(\d+))?\.(json|png)$/.exec(address) ?? [];
  if (path && last.path !== path) last = { path, atlas: first(readyAtlases, path) };
  if (path && last.atlas) {
    return ending === 'json' ? { json: last.atlas.file } : (last.atlas.images[Number(page)] ?? null);
  }
  return first(readyFiles, address);
}
