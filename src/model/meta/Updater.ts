import type { Ctor } from '@/core/mvc';
import { clock, EventNode, type Fn, type Sprite } from '@/engine';

const UPDATE = 'UPDATE';

interface Hold {
  due: boolean;
  end: Fn;
}

/** Announcements that are held back. Few objects ever hold one, so this lies beside them. */
const holds = new WeakMap<Updater, Map<string, Hold>>();

/** The record that fills a `T`: any of its fields. One that holds data of its own takes a record again. */
export type Fields<T> = {
  [Key in keyof T as T[Key] extends Function ? never : Key]?: T[Key] extends { dropData(): void }
    ? RecordOf<T[Key]>
    : T[Key];
};

/** What the `setData` of a `T` takes: the record that its override declares, or else its fields. */
export type RecordOf<T> = T extends { setData(record: infer Own): void }
  ? undefined extends Own
    ? Fields<T>
    : Own
  : never;

/** Base of the game's data: announces its changes to whoever shows it. */
export class Updater extends EventNode {
  onUpdate(caller: unknown, fn: Fn): void {
    this.on(UPDATE, caller, fn);
  }

  offUpdate(caller: unknown, fn: Fn): void {
    this.off(UPDATE, caller, fn);
  }

  /** To be called after changing fields. */
  update(): void {
    this.announce(UPDATE);
  }

  /** Holds the updates, so that a number changes when its animation has arrived. Without a time, until unlocked. */
  lockUpdate(ms?: number): void {
    this.holdEvent(UPDATE, ms);
  }

  unlockUpdate(): void {
    this.releaseEvent(UPDATE);
  }

  /** For `super.setData`: a class whose record is more than its fields declares that in its override, and hands on the rest. */
  setData(this: never, rest: object | null): void;
  /** Copies a record of the server. Only fields that the object has are taken over. Nobody hears of it: see `change`. */
  setData<T>(this: T, record: NoInfer<Fields<T>> | null | undefined): void;
  setData(this: Updater, record: object | null | undefined): void {
    if (record) this.copyFields(record);
  }

  /** Takes a record as `setData` does, and tells whoever shows the object. */
  change<T>(this: T, record: RecordOf<T> | null | undefined): void {
    const own = this as { setData(record: unknown): void; update(): void };
    own.setData(record);
    own.update();
  }

  protected copyFields(record: object): void {
    const [own, given] = [byName(this), byName(record)];
    for (const key of dataFields(this)) {
      if (!Object.hasOwn(given, key)) continue;
      const field = own[key];
      if (field instanceof Updater) field.setData(given[key] as object);
      else own[key] = given[key] ?? emptied(field);
    }
  }

  /**
   * Forgets the player's data. The object stays with its listeners and the objects it holds, since screens keep them. What it was
   * made with lies in a `#field`, out of reach, or it would become that of an object made with nothing.
   */
  dropData(): void {
    const [own, empty] = [this, new (this.constructor as Ctor<Updater>)()].map(byName);
    for (const key of dataFields(this)) {
      const field = own[key];
      if (field instanceof Updater && empty[key] instanceof Updater) field.dropData();
      else own[key] = empty[key];
    }
  }

  /** As `dropData`, but only for numbers, flags, texts, and lists of them. What holds objects, other messages have filled. */
  dropValues(): void {
    const [own, empty] = [this, new (this.constructor as Ctor<Updater>)()].map(byName);
    for (const key of dataFields(this)) if (isValue(own[key])) own[key] = empty[key];
  }

  protected announce(event: string): void {
    if (!this.postpones(event)) this.event(event);
  }

  protected override postpones(event: string): boolean {
    const hold = holds.get(this)?.get(event);
    if (hold) hold.due = true;
    return !!hold;
  }

  /** Many announcements become one, which comes after the given time. */
  protected holdEvent(event: string, ms?: number): void {
    const own = holds.get(this) ?? new Map<string, Hold>();
    const hold = own.get(event) ?? { due: false, end: () => this.releaseEvent(event) };
    holds.set(this, own.set(event, hold));
    clock.clear(null, hold, hold.end);
    if (ms !== undefined) clock.once(null, ms, hold, hold.end);
  }

  protected releaseEvent(event: string): void {
    const hold = holds.get(this)?.get(event);
    if (!hold) return;
    clock.clear(null, hold, hold.end);
    holds.get(this)!.delete(event);
    if (hold.due) this.event(event);
  }
}

const byName = (object: object) => object as Record<string, unknown>;

/** What a field holds when the server has nothing for it: it may leave out a zero, an empty list or a map of ids. */
function emptied(field: unknown): unknown {
  if (typeof field === 'number') return 0;
  if (typeof field === 'boolean') return false;
  if (typeof field === 'string') return '';
  if (Array.isArray(field)) return [];
  if (!field || typeof field !== 'object') return null;
  const keys = Object.keys(field);
  if (!keys.length) return field;
  return keys.every((key) => /^\d+$/.test(key)) ? {} : null;
}

/** No object, or a list or table of such. */
const isValue = (field: unknown) =>
  typeof field !== 'object' ||
  (!(field instanceof Updater) && Object.values(field ?? {}).every((one) => typeof one !== 'object'));

/** What each view shows, by the method that draws it. */
const shown = new WeakMap<object, Map<Fn, Updater[]>>();

type Shown = Updater | null | undefined;

/**
 * Calls the view's `draw` with each update of this record, or of any of these, and no longer with those of what it drew
 * before.
 */
export function follow(view: object, shows: Shown | readonly Shown[], draw: Fn): void {
  const own = shown.get(view) ?? new Map<Fn, Updater[]>();
  const records = [shows].flat().filter((record) => record instanceof Updater);
  for (const record of own.get(draw) ?? []) if (!records.includes(record)) record.offUpdate(view, draw);
  shown.set(view, own.set(draw, records));
  for (const record of records) record.onUpdate(view, draw);
}

/** Draws anew what the view and its parts show of any record: it may have changed without an announcement. */
export function drawFollowed(view: Sprite): void {
  EventNode.eventFor(view, UPDATE);
  for (const part of [...view.children]) drawFollowed(part);
}

const ownFields = new Set(Object.keys(new Updater()));

function dataFields(object: Updater): string[] {
  return Object.keys(object).filter((key) => !ownFields.has(key) && typeof byName(object)[key] !== 'function');
}
