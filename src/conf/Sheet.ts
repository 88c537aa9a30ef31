import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { reportFault } from '@/engine';
import { Template } from './Template';

export type Key = number | string;

type Row = Record<string, any>;
type MakeGoods = (goods: { id: number; num: number }) => unknown;

/** Sheets don't change while the game runs. Wherever the game is made or tested, trying to is an error. */
const GUARDED = !!import.meta.env?.DEV;

/** One table of the configuration: finds its records by their key columns and hands them out as templates. */
export class Sheet<T extends object> {
  name = '';
  /** Make the goods that a record names; set by `GameConfig`, so that sheets can be declared without it. */
  static makeCost: MakeGoods = (goods) => goods;
  static makeAward: MakeGoods = (goods) => goods;

  /** Brings the sheets that come after the start, at once, for whoever reads the one with this name. Null: all are here. */
  static bring: ((name: string) => void) | null = null;

  private rows: readonly Row[] | null = null;
  /** Made when they are first asked for. */
  private templates: (T | undefined)[] = [];
  /** Key → position of the row, or the same by the next key. */
  private positions = new Map<Key, any>();
  /** Column → its values → positions of the rows that have them. */
  private readonly groups = new Map<string, Map<Key, number[]>>();
  private readonly orders = new Map<string, readonly T[]>();
  private delegate = Template.fieldReplaceDelegate;

  constructor(
    private readonly kind: () => new () => T,
    private readonly keys: readonly string[],
  ) {}

  load(rows: readonly Row[] | null): void {
    this.rows = rows;
    this.forget();
    this.positions = new Map();
    if (GUARDED) rows?.forEach(freeze);
    const last = this.keys.at(-1)!;
    rows?.forEach((row, i) => {
      let level = this.positions;
      for (const key of this.keys) if (key !== last) level = childOf(level, numeric(row[key]));
      level.set(numeric(row[last]), i);
    });
  }

  find(...keys: Key[]): T | null {
    this.prepare();
    let position: any = this.positions;
    for (const key of keys) position = position?.get(numeric(key));
    if (position !== undefined) return this.template(position);
    if (!this.rows) this.reportMissing();
    return null;
  }

  /** All templates in the order of the sheet. */
  all(): T[] {
    this.prepare();
    if (!this.rows) this.reportMissing();
    return (this.rows ?? []).map((_, i) => this.template(i));
  }

  /** All templates in ascending order of a column. */
  sorted(column: string): readonly T[] {
    this.prepare();
    let order = this.orders.get(column);
    if (!order) {
      order = this.all().sort((a: Row, b: Row) => compare(a[column], b[column]));
      this.orders.set(column, order);
    }
    return order;
  }

  /** The templates whose column has the value, in the order of the sheet; only these are made. */
  group(column: string, value: Key): T[] {
    this.prepare();
    let groups = this.groups.get(column);
    if (!groups) {
      groups = this.groupBy(column);
      this.groups.set(column, groups);
    }
    return (groups.get(numeric(value)) ?? []).map((position) => this.template(position));
  }

  /** The plain records by their id, or by the first key where they have none. */
  map(): Record<Key, Row> {
    const map: Record<Key, Row> = {};
    this.prepare();
    for (const row of this.rows ?? []) map[row.id ?? row[this.keys[0]]] = row;
    return map;
  }

  private forget(): void {
    this.templates = [];
    this.groups.clear();
    this.orders.clear();
  }

  private groupBy(column: string): Map<Key, number[]> {
    const groups = new Map<Key, number[]>();
    const blank: Row = new (this.kind())();
    this.rows?.forEach((row, i) => {
      const value = numeric(row[column] ?? blank[column]);
      const group = groups.get(value);
      if (group) group.push(i);
      else groups.set(value, [i]);
    });
    return groups;
  }

  /** Templates made before the texts' fixer was set are made anew. */
  private prepare(): void {
    if (!this.rows) Sheet.bring?.(this.name);
    if (this.delegate === Template.fieldReplaceDelegate) return;
    this.delegate = Template.fieldReplaceDelegate;
    this.forget();
  }

  private template(position: number): T {
    return (this.templates[position] ??= this.make(this.rows![position]));
  }

  private make(row: Row): T {
    const template: Row = new (this.kind())();
    for (const column in row) {
      if (column === '__proto__') continue;
      const blank = template[column];
      const value = readColumn(row[column], blank === COST || blank === COSTS ? Sheet.makeCost : Sheet.makeAward);
      template[column] = Array.isArray(blank) ? listOf(value) : value;
    }
    for (const column in template) if (template[column] === COST) template[column] = null;
    if (GUARDED) freeze(template);
    return template as T;
  }

  private reportMissing(): void {
    reportFault(`no sheet "${this.name}"`, 'configuration');
  }
}

function childOf(level: Map<Key, any>, key: Key): Map<Key, any> {
  const child = level.get(key) ?? new Map();
  level.set(key, child);
  return child;
}

/** Ids that come from an object's keys are texts, while those of the sheets are numbers. */
function numeric(key: Key): Key {
  return typeof key === 'string' && /^-?\d+$/.test(key) ? Number(key) : key;
}

const compare = (a: any, b: any) => (a < b ? -1 : a > b ? 1 : 0);

function readColumn(value: any, makeGoods: MakeGoods): any {
  if (typeof value === 'string') return Template.fieldReplaceDelegate?.(value) ?? value;
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((one) => readColumn(one, makeGoods));
  const isGoods = 'id' in value && 'num' in value && Object.keys(value).length === 2;
  return isGoods ? makeGoods(value) : value;
}

/** Where there can be several, a record may have a single one, or nothing. */
function listOf(value: any): any[] {
  if (Array.isArray(value)) return value;
  return value ? [value] : [];
}

function freeze(value: any): void {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  Object.freeze(value);
  for (const key in value) freeze(value[key]);
}

/** What a new template has in the columns of what the player pays. Its row, if it names nothing there, leaves null and an empty list. */
const COST = Object.freeze({});
const COSTS = Object.freeze([]);

/** Declares a column with what the player pays: `price = cost()`. All other goods in a sheet are what he receives. */
export const cost = () => COST as ConsumeItem | null;
/** As `cost`, where there can be several. */
export const costs = () => COSTS as unknown as ConsumeItem[];

type Column<T> = keyof T & string;

/** Finds one record of a sheet; null when there is none. */
export interface Getter<T extends object, K extends Key[]> {
  (...keys: K): T | null;
  sheet: Sheet<T>;
}

/**
 * Declares a sheet by the class of its records and their key columns, "id" when none are named.
 *
 * A class stands beside its sheet's line in `<area>/<area>.ts`, from where others import it as a type only. One with statics has a
 * file of its own there, since it is imported as a value and then must not depend on which file loads first.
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
