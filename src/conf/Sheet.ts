import { reportFault } from '@/engine';
import { Template } from './Template';

export type Key = number | string;

type Row = Record<string, any>;
type Index<T> = Record<Key, T>;

/** Sheets don't change while the game runs. Wherever the game is made or tested, trying to is an error. */
const GUARDED = !!(import.meta as { env?: { DEV?: boolean } }).env?.DEV;

/** One table of the configuration: finds its records by their key columns and hands them out as templates. */
export class Sheet<T extends object> {
  name = '';
  /** Makes the goods that a record names; set by `GameConfig`, so that sheets can be declared without it. */
  static readGoods: (column: string, goods: { id: number; num: number }) => unknown = (_, goods) => goods;

  private rows: readonly Row[] | null = null;
  private templates: (T | undefined)[] = [];
  private positions: Index<any> = {};
  private indexes: Record<string, Index<T[]>> = {};
  private orders: Record<string, readonly T[]> = {};
  private delegate = Template.fieldReplaceDelegate;

  constructor(
    private readonly kind: () => new () => T,
    private readonly keys: readonly string[],
  ) {}

  load(rows: readonly Row[] | null): void {
    this.rows = rows;
    this.forget();
    this.positions = Object.create(null);
    if (GUARDED) rows?.forEach(freeze);
    rows?.forEach((row, i) => {
      let level = this.positions;
      for (const key of this.keys.slice(0, -1)) level = level[row[key]] ??= Object.create(null);
      level[row[this.keys.at(-1)!]] = i;
    });
  }

  find(...keys: Key[]): T | null {
    this.checkTexts();
    let position: any = this.positions;
    for (const key of keys) position = position?.[key];
    if (typeof position === 'number') return this.template(position);
    if (!this.rows) this.reportMissing();
    return null;
  }

  /** All templates in the order of the sheet. */
  all(): T[] {
    this.checkTexts();
    if (!this.rows) this.reportMissing();
    return (this.rows ?? []).map((_, i) => this.template(i));
  }

  /** All templates in ascending order of a column. */
  sorted(column: string): readonly T[] {
    this.checkTexts();
    return (this.orders[column] ??= this.all().sort((a: Row, b: Row) => compare(a[column], b[column])));
  }

  /** The templates whose column has the value, in the order of the sheet. */
  group(column: string, value: Key): readonly T[] {
    this.checkTexts();
    const index = (this.indexes[column] ??= this.indexBy(column));
    return index[value] ?? [];
  }

  /** The plain records by their id, or by the first key where they have none. */
  map(): Index<Row> {
    const map: Index<Row> = {};
    for (const row of this.rows ?? []) map[row.id ?? row[this.keys[0]]] = row;
    return map;
  }

  private forget(): void {
    this.templates = [];
    this.indexes = {};
    this.orders = {};
  }

  private indexBy(column: string): Index<T[]> {
    const index: Index<T[]> = Object.create(null);
    for (const template of this.all()) (index[(template as Row)[column]] ??= []).push(template);
    return index;
  }

  /** Templates made before the texts' fixer was set are made anew. */
  private checkTexts(): void {
    if (this.delegate === Template.fieldReplaceDelegate) return;
    this.delegate = Template.fieldReplaceDelegate;
    this.forget();
  }

  private template(position: number): T {
    return (this.templates[position] ??= this.make(this.rows![position]));
  }

  private make(row: Row): T {
    const template: Row = new (this.kind())();
    for (const column in row) if (column !== '__proto__') template[column] = readColumn(column, row[column]);
    if (GUARDED) freeze(template);
    return template as T;
  }

  private reportMissing(): void {
    reportFault(`no sheet "${this.name}"`, 'configuration');
  }
}

const compare = (a: any, b: any) => (a < b ? -1 : a > b ? 1 : 0);

function readColumn(column: string, value: any): any {
  if (typeof value === 'string') return Template.fieldReplaceDelegate?.(value) ?? value;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((one) => readColumn(column, one));
  const isGoods = 'id' in value && 'num' in value && Object.keys(value).length === 2;
  return isGoods ? Sheet.readGoods(column, value) : value;
}

function freeze(value: any): void {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  Object.freeze(value);
  for (const key in value) freeze(value[key]);
}

type Column<T> = keyof T & string;

/** Finds one record of a sheet; null when there is none. */
export interface Getter<T extends object, K extends Key[]> {
  (...keys: K): T | null;
  sheet: Sheet<T>;
}

/**
 * Declares a sheet by the class of its records and their key columns, "id" when none are named.
 *
 * A class stands beside its sheet's line in `sheets/`, from where others import it as a type only. One with statics has a
 * file of its own in `template/`, since it is imported as a value and then must not depend on which file loads first.
 */
export function sheet<T extends object>(kind: () => new () => T, id?: Column<T>): Getter<T, [id: Key]>;
export function sheet<T extends object>(
  kind: () => new () => T,
  first: Column<T>,
  second: Column<T>,
): Getter<T, [first: Key, second: Key]>;
export function sheet<T extends object>(
  kind: () => new () => T,
  first: Column<T>,
  second: Column<T>,
  third: Column<T>,
): Getter<T, [first: Key, second: Key, third: Key]>;
export function sheet<T extends object>(kind: () => new () => T, ...keys: any[]): Getter<T, any[]> {
  const table = new Sheet(kind, keys.length ? keys : ['id']);
  return Object.assign((...values: Key[]) => table.find(...values), { sheet: table });
}
