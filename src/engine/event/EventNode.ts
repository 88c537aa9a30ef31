import { reportFault } from './fault';
import type { Fn } from './Handler';

interface Listener {
  caller: any;
  fn: Fn;
  args: any[] | undefined;
  once: boolean;
  /** A listener that was taken off while its event is delivered must not run any more. */
  off: boolean;
}

/** Whatever has listeners. */
interface Source {
  offAllCaller(caller: object): void;
}

/** What each caller that can be destroyed listens to, besides itself. */
const followed = new WeakMap<object, Set<Source>>();

/** Keeps in mind that the caller listens there. False: it was destroyed, and must not. */
export function startFollowing(caller: any, source: Source): boolean {
  if (caller === source || typeof caller?.destroyed !== 'boolean') return true;
  if (!caller.destroyed) followed.set(caller, (followed.get(caller) ?? new Set<Source>()).add(source));
  return !caller.destroyed;
}

/**
 * Takes all listeners of the caller off, wherever they hang, but for those at sources that last. Sprites and mediators end this
 * way by themselves, and services with the player's data.
 */
export function stopFollowing(caller: object, lasts = (_source: Source) => false): void {
  const sources = [...(followed.get(caller) ?? [])];
  followed.delete(caller);
  for (const source of sources) {
    if (lasts(source)) startFollowing(caller, source);
    else source.offAllCaller(caller);
  }
}

function deliver({ caller, fn, args }: Listener, type: string, values: any[]): void {
  try {
    fn.apply(caller, args ? args.concat(values) : values);
  } catch (fault) {
    reportFault(fault, `event ${type}`);
  }
}

/** Base of everything that raises events: display objects and the records of the game. */
export class EventNode {
  private listeners: Map<string, Listener[]> | null = null;

  /** The same caller and function count once. A caller that is destroyed takes its listeners with it. */
  on(type: string, caller: any, fn: Fn, args?: any[]): this {
    return this.listen(type, caller, fn, args, false);
  }

  once(type: string, caller: any, fn: Fn, args?: any[]): this {
    return this.listen(type, caller, fn, args, true);
  }

  /** Without a function, all of the caller's listeners of the type go. */
  off(type: string, caller: any, fn?: Fn): this {
    this.drop(type, (l) => l.caller === caller && (!fn || l.fn === fn));
    return this;
  }

  offAll(type?: string): this {
    for (const name of type ? [type] : [...(this.listeners?.keys() ?? [])]) this.drop(name, () => true);
    return this;
  }

  offAllCaller(caller: any): this {
    for (const name of [...(this.listeners?.keys() ?? [])]) this.drop(name, (l) => l.caller === caller);
    return this;
  }

  /** Calls this object's own listeners. A list of data is spread over the listener's arguments. */
  event(type: string, data?: any): boolean {
    const list = this.listeners?.get(type);
    if (!list?.length) return false;
    const values = Array.isArray(data) ? data : data === undefined ? [] : [data];
    // Lists are replaced on every change, so the one at hand stays as it was when the event was raised.
    for (const l of list) {
      if (l.off || (l.caller !== this && l.caller?.destroyed)) continue;
      if (l.once) this.drop(type, (other) => other === l);
      deliver(l, type, values);
    }
    return true;
  }

  /** Calls each function with which the caller listens to this event of others: once, though several may raise it. */
  static eventFor(caller: object, type: string, ...values: unknown[]): void {
    const heard = new Map<Fn, Listener>();
    for (const source of followed.get(caller) ?? []) {
      if (!(source instanceof EventNode) || source.postpones(type)) continue;
      for (const l of source.listeners?.get(type) ?? []) if (l.caller === caller) heard.set(l.fn, l);
    }
    for (const l of heard.values()) if (!l.off) deliver(l, type, values);
  }

  /** It holds this event back, and raises it later. */
  protected postpones(_type: string): boolean {
    return false;
  }

  hasListener(type: string): boolean {
    return !!this.listeners?.get(type)?.length;
  }

  private listen(type: string, caller: any, fn: Fn, args: any[] | undefined, once: boolean): this {
    if (!startFollowing(caller, this)) return this;
    this.listeners ??= new Map();
    const list = this.listeners.get(type) ?? [];
    if (!list.some((l) => l.caller === caller && l.fn === fn)) {
      this.listeners.set(type, [...list, { caller, fn, args, once, off: false }]);
    }
    return this;
  }

  private drop(type: string, matches: (l: Listener) => boolean): void {
    const list = this.listeners?.get(type);
    if (!list?.some(matches)) return;
    const kept: Listener[] = [];
    for (const l of list) {
      if (matches(l)) l.off = true;
      else kept.push(l);
    }
    if (kept.length) this.listeners!.set(type, kept);
    else this.listeners!.delete(type);
    // A caller that lives long must not keep all that it has ever listened to.
    for (const { off, caller } of list) {
      const sources = off && followed.get(caller);
      if (sources && !this.isHeardBy(caller)) sources.delete(this);
    }
  }

  private isHeardBy(caller: object): boolean {
    for (const list of this.listeners!.values()) if (list.some((l) => l.caller === caller)) return true;
    return false;
  }
}
