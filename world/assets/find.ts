/// <reference types="vite/types/importMeta.d.ts" />
import type { Atlas } from '../art/atlas';
import type { Drawing } from '../art/draw';
import { objects } from '../art/object';
import type { Asset, Pictures } from '../art/pictures';
import { learnWords, phrases, words } from '../art/words';
import { byPath, importFolder } from '../game/folder';
import { row } from '../sheets';
import { gallery } from './gallery';
import { foreshown, onLacquer } from './names';
import table from './table';

const features = byPath<Pictures>(
  import.meta.env
    ? import.meta.glob(['../features/**/art/pictures*.ts', '!**/*.test.ts'], { eager: true })
    : await importFolder(new URL('../features/', import.meta.url).href, /\/art\/pictures[^/]*(?<!\.test)\.ts$/),
);

/** A feature has one picture. What its area has drawn for its entry also shows where it opens, calls or is recommended. */
const entry = (id: string) =>
  findFile(`feature/icon/${row<{ icon?: string }>('feature', Number(id))?.icon || id}.png`) as Drawing;
const elsewhere: Pictures = {
  files: {
    'feature/open/*.png': entry,
    'feature/stronger/*.png': (id) => onLacquer(entry(id), 80),
    'feature/prompt/*.png': (id) => onLacquer(entry(id), 64),
    'feature/foreshow/icon/*.png': (name) => entry(foreshown(name)),
  },
};

export const { findFile, findAtlas, claims, drawn } = gallery({
  '../assets/table.ts': table,
  '../assets/find.ts': elsewhere,
  '../art/words.ts': { words: { ...words, ...phrases } },
  '../art/object.ts': { things: objects },
  ...features,
});

for (const own of Object.values(features)) {
  learnWords(own.words);
  Object.assign(objects, own.things);
}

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
