/// <reference types="vite/types/importMeta.d.ts" />
import type { SheetName } from '@/conf/GameConfig';
import { startSheets } from '@/conf/startSheets';
import { byPath, importFolder } from '../game/folder';
import { type Found, joinSheets, type Key, type SheetFile } from '../game/sheet';

const files = byPath<SheetFile>(
  import.meta.env
    ? import.meta.glob(['../features/**/sheets/*.ts', '!**/*.test.ts'], { eager: true })
    : await importFolder(new URL('../features/', import.meta.url).href, /\/sheets\/[^/]*(?<!\.test)\.ts$/),
);

/** Every sheet by its name, with the rows of all files that bear it. */
export const sheets = joinSheets(files);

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

/** All rows of a sheet, in the order of its files. */
export function rowsOf<S extends SheetName>(sheet: S): readonly Found<S>[];
export function rowsOf<Row>(sheet: string): readonly Row[];
export function rowsOf(sheet: string) {
  return sheets.get(sheet)?.rows ?? [];
}

/** For a test that makes something up. What it gives back takes the rows away again. */
export function addRows<Row extends { id: number }>(sheet: string, rows: Row[]): () => void {
  const whole = sheets.get(sheet)!;
  const before = whole.rows;
  whole.rows = [...before, ...rows];
  for (const added of rows) index.get(sheet)!.set(String(added.id), added);
  return () => {
    whole.rows = before;
    for (const { id } of rows) index.get(sheet)!.delete(String(id));
  };
}

const asJson = (isMeant: (name: string) => boolean, more = {}) =>
  JSON.stringify({
    ...Object.fromEntries([...sheets].filter(([name]) => isMeant(name)).map(([name, { rows }]) => [name, rows])),
    ...more,
  });

/** All that the client knows of sheets, in one file: sheet name → list of records. */
export const sheetsAsJson = () => asJson(() => true);

const LATER = 'config.later.json';
const isEarly = (name: string) => startSheets.includes(name as SheetName);

/** The same in two files, by their names: what the start reads, and what comes after it. */
export const sheetFiles: Record<string, () => string> = {
  'config.json': () => asJson(isEarly, { later: [{ file: LATER }] }),
  [LATER]: () => asJson((name) => !isEarly(name)),
};
