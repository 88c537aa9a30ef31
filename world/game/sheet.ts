import type { SheetName, Templates } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { claimedTwice } from './claims';
import { subjectOf } from './folder';

export type Key = number | string;

/** Goods as sheets and messages carry them. */
export interface Goods {
  id: number;
  num: number;
}

type Cell<T> = T extends AwardItem | ConsumeItem ? Goods : T extends (infer One)[] ? Cell<One>[] : T;

/** A row of a sheet as the client reads it. Columns that say nothing are left out. */
export type RowOf<S extends SheetName> = {
  [Column in keyof Templates[S] as Templates[S][Column] extends (...args: any[]) => any ? never : Column]?: Cell<
    Templates[S][Column]
  >;
};

/** A row that was found in its sheet: where the sheet has ids, it has one. */
export type Found<S extends SheetName> = RowOf<S> & Pick<Templates[S], 'id' & keyof Templates[S]>;

/**
 * What a row names in other sheets: a field with one id, a list of ids, or goods, each pointing at a sheet's rows.
 * 0 and null name nothing. A function serves where the target depends on the row.
 */
export type References<Row> = {
  [Field in keyof Row]?: string | ((row: Row) => [sheet: string, ids: unknown][]);
};

/** The rows that one file has of a sheet. One file says `refs` and `keys` for all. */
export interface SheetPart<Row = any> {
  rows: Row[];
  /** What the lists of other files' rows go on with, by their ids. */
  more?: Row[];
  refs: References<Row>;
  /** Columns by which a row is found, where that is not `id`. */
  keys?: (keyof Row)[];
}

/** Rows that follow from those of all other files are given by a function. */
export type SheetFile = SheetPart | ((rowsOf: <S extends SheetName>(sheet: S) => RowOf<S>[]) => SheetPart);

export interface Sheet extends Required<Omit<SheetPart, 'more'>> {
  /** Where each row comes from. */
  files: string[];
}

/**
 * One file of a feature's `sheets/`, named like the sheet (`vipGift.ts`, `item.fish.ts`): a table with one line an entry.
 *
 *     export default sheet<RowOf<'vipGift'>>([{ id: 1, needLevel: 2, awards: [{ id: 10100001, num: 50 }] }], { awards: 'item' });
 */
export const sheet = <Row extends object>(
  rows: Row[],
  refs: References<Row> = {},
  keys?: (keyof Row)[],
): SheetPart<Row> => ({ rows, refs, keys });

/** Joins the files of each sheet in the order of their names, wherever they lie. */
export function joinSheets(files: Record<string, SheetFile>): Map<string, Sheet> {
  const sheets = new Map<string, Sheet>();
  const add = (file: string, { rows, refs, keys }: SheetPart) => {
    const whole = sheets.get(subjectOf(file)) ?? { rows: [], files: [], refs: {}, keys: ['id'] };
    sheets.set(subjectOf(file), {
      rows: [...whole.rows, ...rows],
      files: [...whole.files, ...rows.map(() => file)],
      refs: { ...whole.refs, ...refs },
      keys: keys ?? whole.keys,
    });
  };
  const nameOf = (file: string) => `${file.replace(/^.*\/|\.ts$/g, '')} ${file}`;
  const sorted = Object.entries(files).sort(([a], [b]) => (nameOf(a) < nameOf(b) ? -1 : 1));
  for (const [file, part] of sorted) if (typeof part !== 'function') add(file, part);
  const rowsOf = (name: string) => sheets.get(name)?.rows ?? [];
  const following = sorted.flatMap(([file, part]) =>
    typeof part === 'function' ? [[file, part(rowsOf)] as const] : [],
  );
  for (const [file, part] of following) add(file, part);
  for (const [file, { more = [] }] of following) lengthen(sheets.get(subjectOf(file))!.rows, more);
  return sheets;
}

/** Nothing stands in a list twice. */
function lengthen(rows: any[], more: any[]) {
  const places = new Map(rows.map(({ id }, i) => [id, i]));
  for (const { id, ...lists } of more) {
    const place = places.get(id)!;
    for (const [column, list] of Object.entries<Key[]>(lists)) {
      const whole = new Set([...(rows[place][column] ?? []), ...list]);
      rows[place] = { ...rows[place], [column]: [...whole] };
    }
  }
}

function idsIn(value: unknown): Key[] {
  if (value === null || value === undefined || value === 0 || value === '') return [];
  if (Array.isArray(value)) return value.flatMap(idsIn);
  if (typeof value === 'object') return idsIn((value as Goods).id);
  return [value as Key];
}

/** Every row that names something which doesn't exist, and every row that is there twice. */
export function findFaults(sheets: Map<string, Sheet>): string[] {
  const ids = new Map<string, Set<Key>>();
  for (const [name, { rows, keys }] of sheets) ids.set(name, new Set(rows.map((row) => row.id ?? row[keys[0]])));
  const faults: string[] = [];
  for (const [name, { rows, files, refs, keys }] of sheets) {
    const names = rows.map((row) => `${name} ${keys.map((key) => row[key]).join('_')}`);
    faults.push(...claimedTwice(names.map((own, i) => [own, files[i]])));
    for (const [i, row] of rows.entries()) {
      for (const [field, ref] of Object.entries(refs)) {
        const named = typeof ref === 'function' ? ref(row) : [[ref as string, row[field]] as const];
        for (const [target, value] of named) {
          const missing = idsIn(value).filter((id) => !ids.get(target)?.has(id));
          for (const id of missing)
            faults.push(`${files[i]}: ${field} of ${names[i]} names ${target} ${id}, which isn't there`);
        }
      }
    }
  }
  return faults;
}
