import type { SheetName, Templates } from '@/conf/GameConfig';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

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

export interface Sheet<Row = any> {
  rows: Row[];
  refs: References<Row>;
  /** Columns by which a row is found. */
  keys: (keyof Row)[];
}

/**
 * One file of `world/sheets/`, named like the sheet: a table with one line an entry.
 *
 *     export default sheet<RowOf<'vipGift'>>([{ id: 1, needLevel: 2, awards: [{ id: 10100001, num: 50 }] }], { awards: 'item' });
 */
export const sheet = <Row extends object>(
  rows: Row[],
  refs: References<Row> = {},
  keys: (keyof Row)[] = ['id' as keyof Row],
): Sheet<Row> => ({ rows, refs, keys });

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
  for (const [name, { rows, refs, keys }] of sheets) {
    const seen = new Set<string>();
    for (const row of rows) {
      const own = keys.map((key) => row[key]).join('_');
      if (seen.has(own)) faults.push(`${name} ${own} is there twice`);
      seen.add(own);
      for (const [field, ref] of Object.entries(refs)) {
        const named = typeof ref === 'function' ? ref(row) : [[ref as string, row[field]] as const];
        for (const [target, value] of named) {
          const missing = idsIn(value).filter((id) => !ids.get(target)?.has(id));
          for (const id of missing) faults.push(`${name} ${own}: ${field} names ${target} ${id}, which isn't there`);
        }
      }
    }
  }
  return faults;
}
