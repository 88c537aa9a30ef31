/// <reference types="vite/types/importMeta.d.ts" />
import type { SheetName } from '@/conf/GameConfig';
import { baseName, importFolder } from '../game/folder';
import type { Found, Key, Sheet } from '../game/sheet';

const files: Record<string, { default: Sheet }> = import.meta.env
  ? import.meta.glob('../features/*/sheets/*.ts', { eager: true })
  : await importFolder(new URL('../features/', import.meta.url).href, /\/sheets\/.*\.ts$/);

/** Every sheet by its name. A large one may lie in several files: `item.ts`, `item.fish.ts`. */
export const sheets = new Map<string, Sheet>();

const fileName = (path: string) => path.replace(/^.*\//, '');
const parts = Object.entries(files).sort(([a], [b]) => (fileName(a) < fileName(b) ? -1 : 1));

for (const [path, { default: part }] of parts) {
  const name = baseName(path).replace(/\..*/, '');
  const whole = sheets.get(name);
  const rows = [...(whole?.rows ?? []), ...part.rows];
  sheets.set(name, { rows, refs: { ...whole?.refs, ...part.refs }, keys: part.keys });
}

const index = new Map<string, Map<string, any>>();

for (const [name, { rows, keys }] of sheets) {
  index.set(name, new Map(rows.map((row) => [keys.map((key) => row[key]).join('_'), row])));
}

/** The row of a sheet, by its key or keys. */
export function row<S extends SheetName>(sheet: S, ...keys: Key[]): Found<S> | undefined;
export function row<Row>(sheet: string, ...keys: Key[]): Row | undefined;
export function row(sheet: string, ...keys: Key[]) {
  return index.get(sheet)?.get(keys.join('_'));
}

/** A row that has to be there. */
export function needRow<S extends SheetName>(sheet: S, ...keys: Key[]): Found<S>;
export function needRow<Row>(sheet: string, ...keys: Key[]): Row;
export function needRow(sheet: string, ...keys: Key[]) {
  const found = row(sheet, ...keys);
  if (!found) throw new Error(`sheet ${sheet} has no ${keys.join('_')}`);
  return found;
}

/** All rows of a sheet, in the order of its file. */
export function rowsOf<S extends SheetName>(sheet: S): readonly Found<S>[];
export function rowsOf<Row>(sheet: string): readonly Row[];
export function rowsOf(sheet: string) {
  return sheets.get(sheet)?.rows ?? [];
}

/** The one file that the client loads: sheet name → list of records. */
export const sheetsAsJson = () =>
  JSON.stringify(Object.fromEntries([...sheets].map(([name, { rows }]) => [name, rows])));
