import type { Atlas } from '../art/atlas';
import { type Asset, atlases, type Entry, files } from './table';

const escaped = (text: string) => text.replace(/[.+]/g, '\\$&');
const matcher = (pattern: string) =>
  new RegExp(`^${escaped(pattern).replace(/\*+/g, (stars) => (stars.length > 1 ? '(.+?)' : '([^/]+?)'))}$`);

/** Finds the first entry that fits an address and gives something. */
function prepare<T>(entries: Entry<T>[]): (address: string) => T | null {
  const ready = entries.map(([pattern, draw]) => ({ matches: matcher(pattern), draw }));
  return (address) => {
    for (const { matches, draw } of ready) {
      const found = matches.exec(address);
      const asset = found && draw(...found.slice(1));
      if (asset) return asset;
    }
    return null;
  };
}
const findFile = prepare(files);
const findAtlas = prepare(atlases);

/** The last atlas: its list and its image are asked for one after the other. */
let last: { path: string; atlas: Atlas | null } = { path: '', atlas: null };

/** What an address shows, or null when nothing is drawn for it. "@2x" asks for the same, twice as fine. */
export function find(address: string): Asset | null {
  const [, path, fineness, ending] = /^(.+)@(\d)x(\.\w+)$/.exec(address) ?? [];
  if (!fineness) return findPlain(address);
  const asset = findPlain(path + ending);
  return asset && 'body' in asset ? { ...asset, scale: Number(fineness) } : asset;
}

function findPlain(address: string): Asset | null {
  const [, path, page = '0', ending] = /^(.+?)(?:\.(\d+))?\.(json|png)$/.exec(address) ?? [];
  if (path && last.path !== path) last = { path, atlas: findAtlas(path) };
  if (path && last.atlas) {
    return ending === 'json' ? { json: last.atlas.file } : (last.atlas.images[Number(page)] ?? null);
  }
  return findFile(address);
}
