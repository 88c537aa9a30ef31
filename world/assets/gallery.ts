import { type Atlas, atlasOf } from '../art/atlas';
import { effectClip } from '../art/clip';
import type { Addresses, Asset, Names, Pictures } from '../art/pictures';
import type { Claim } from '../game/claims';
import { mentioned } from './mentioned';

const escaped = (text: string) => text.replace(/[.+]/g, '\\$&');
const matcher = (pattern: string) =>
  new RegExp(`^${escaped(pattern).replace(/\*+/g, (stars) => (stars.length > 1 ? '(.+?)' : '([^/]+?)'))}$`);

/** Every way to fill the stars of an address. */
export function fill(address: string, [first, ...others]: readonly Names[]): string[] {
  if (!first) return [address];
  const names = typeof first === 'function' ? first() : first;
  return names.flatMap((name) => fill(address.replace('*', `${name}`), others));
}

const lettersIn = (pattern: string) => pattern.replaceAll('*', '').length;

/** More letters of its own, then fewer stars. The alphabet settles the rest, so that the order of files never does. */
const byExactness = (a: string, b: string) => lettersIn(b) - lettersIn(a) || a.length - b.length || (a < b ? -1 : 1);

/** Finds the most exact entry that fits an address and gives something. */
function finder<T>(tables: (Addresses<T> | undefined)[]): (address: string) => T | null {
  const entries = tables
    .flatMap((table = {}) => Object.entries(table))
    .sort(([a], [b]) => byExactness(a, b))
    .map(([pattern, draw]) => ({ matches: matcher(pattern), draw }));
  return (address) => {
    for (const { matches, draw } of entries) {
      const found = matches.exec(address);
      const asset = found && draw(...found.slice(1));
      if (asset) return asset;
    }
    return null;
  };
}

const atlasesOf = ({ atlases, effects = {} }: Pictures): Addresses<Atlas> => ({
  ...atlases,
  ...Object.fromEntries(
    Object.entries(effects).map(([key, effect]) => [`effect/${key}`, () => effectClip(key, effect)]),
  ),
});

/** The pictures of several files, joined. */
export function gallery(byFile: Record<string, Pictures>) {
  const all = Object.values(byFile);
  const findFile = finder<Asset>(all.map(({ files }) => files));

  function folderAtlas(path: string): Atlas | null {
    const names = new Set([...mentioned(path), ...all.flatMap(({ atlasParts }) => atlasParts?.[path]?.() ?? [])]);
    const draw = (name: string) => {
      const asset = findFile(`${path}/${name.replace('@2x', '')}.png`);
      return asset && 'body' in asset ? asset : null;
    };
    const first = all.flatMap(({ atlasFirst }) => atlasFirst?.[path]?.() ?? []);
    const atlas = atlasOf(path, [...names], draw, first.length ? first : undefined);
    return atlas.images.length ? atlas : null;
  }

  const claims = Object.entries(byFile).flatMap(([file, own]) => {
    const tables = { address: { ...own.files, ...atlasesOf(own) }, word: own.words, thing: own.things };
    return Object.entries(tables).flatMap(([kind, table = {}]) =>
      Object.keys(table).map((key): Claim => [`${kind} ${key}`, file]),
    );
  });

  /** Addresses of all that the drawings have by name. An atlas comes by its list. */
  const drawn = () =>
    all.flatMap((own) => [
      ...Object.keys(own.atlasParts ?? {}).map((folder) => `${folder}.json`),
      ...Object.entries({ ...own.files, ...atlasesOf(own) }).flatMap(([address, { names = [] }]) => {
        const isKnown = address.split('*').length - 1 === names.length;
        return isKnown ? fill(/\.\w+$/.test(address) ? address : `${address}.json`, names) : [];
      }),
    ]);

  const folders: Addresses<Atlas> = {
    'ui/**': (folder) => folderAtlas(`ui/${folder}`),
    'feature/icon': () => folderAtlas('feature/icon'),
  };
  return { findFile, findAtlas: finder([folders, ...all.map(atlasesOf)]), claims, drawn };
}
