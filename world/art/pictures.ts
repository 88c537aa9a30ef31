import type { Atlas } from './atlas';
import type { Drawing } from './draw';
import type { Effect } from './effect';

/** A picture, a file of data, or bytes as they are. */
export type Asset =
  | (Drawing & { scale?: number })
  | { json: unknown }
  | { data: Buffer }
  /** A file that takes long to make. It is kept on disk under its `recipe`, which is all that it depends on. */
  | { recipe: string; make(): Promise<Buffer> };

/** A function where sheets have to be read. */
export type Names = readonly (string | number)[] | (() => readonly (string | number)[]);

/** `names`: what takes the place of each star, where the drawing has just these. */
type Draw<T> = ((...parts: string[]) => T | null | undefined) & { names?: readonly Names[] };

/**
 * Drawings by their addresses. Each `*` stands for letters inside one folder, `**` for whole folders; the function gets
 * them in order. Of the addresses that fit, the one with the most letters of its own is asked first, and null passes the
 * question on.
 */
export type Addresses<T> = Record<string, Draw<T>>;

/** Tells what there is of a drawing with stars in its address, so that `npm run assets` writes all of them. */
export const each = <T>(draw: Draw<T>, ...names: readonly Names[]): Draw<T> =>
  Object.assign((...parts: string[]) => draw(...parts), { names });

export const upTo = (last: number, first = 1): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** What a feature adds to the world's pictures, from its `art/pictures.ts` or `art/pictures.<topic>.ts`. */
export interface Pictures {
  /** Single files. Those of a folder below `ui/` that the client names go into that folder's atlas by themselves. */
  files?: Addresses<Asset>;
  /** Many pictures in one: addresses without their ending, which is .json for the list and .png for the image. */
  atlases?: Addresses<Atlas>;
  /** Further pictures of a folder's atlas, whose names the client puts together or reads from sheets. Without ".png". */
  atlasParts?: Record<string, () => string[]>;
  /** Those of them whose images come at once. All others lie in images that come when they are needed. */
  atlasFirst?: Record<string, () => string[]>;
  /** Clips by their keys. Their rows of the sheet "effect" come from `effectSheet`. */
  effects?: Record<string, Effect>;
  /** What pictures say, by a word of their names or by a whole name. */
  words?: Record<string, string>;
  /** Things as those of `object.ts`, for the column `icon` of items. */
  things?: Record<string, string>;
}

export const pictures = (parts: Pictures): Pictures => parts;
