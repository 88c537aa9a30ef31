import type { Ctor } from '@/core/mvc';
import { clock, EventNode, type Fn } from '@/engine';

const UPDATE = 'UPDATE';

interface Hold {
  due: boolean;
  end: Fn;
}

/** Announcements that are held back. Few objects ever hold one, so this lies beside them. */
const holds = new WeakMap<Updater, Map<string, Hold>>();

/** Base of the game's data: announces its changes to whoever shows it. */
export class Updater extends EventNode {
  onUpdate(caller: any, fn: Fn): void {
    this.on(UPDATE, caller, fn);
  }

  offUpdate(caller: any, fn: Fn): void {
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

  /** Copies a record of the server. Only fields that the object has are taken over. */
  setData(record: any, ..._more: any[]): void {
    if (!record) return;
    for (const key of dataFields(this)) {
      if (!Object.hasOwn(record, key)) continue;
      const field = (this as any)[key];
      if (field instanceof Updater) field.setData(record[key]);
      else (this as any)[key] = record[key];
    }
  }

  /** Forgets the player's data. The object stays with its listeners and the objects it holds, since screens keep them. */
  dropData(): void {
    const empty = new (this.constructor as Ctor<any>)();
    for (const key of dataFields(this)) {
      const field = (this as any)[key];
      if (field instanceof Updater && empty[key] instanceof Updater) field.dropData();
      else (this as any)[key] = empty[key];
    }
  }

  protected announce(event: string): void {
    const hold = holds.get(this)?.get(event);
    if (hold) hold.due = true;
    else this.event(event);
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

const ownFields = new Set(Object.keys(new Updater()));

function dataFields(object: Updater): string[] {
  return Object.keys(object).filter((key) => !ownFields.has(key) && typeof (object as any)[key] !== 'function');
}
