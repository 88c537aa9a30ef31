/** Saved values by the name of their area. */
export type States = Record<string, any>;

export interface Saved {
  version: number;
  /** The world's time when it was saved. */
  time?: number;
  /** Who played then, by his key in `roles`. */
  online?: string[];
  /** What all players share: clans, ranks, mails of the server. */
  shared: States;
  /** By account and server. */
  roles: Record<string, States>;
}

/** Where the world keeps what has to outlast it. */
export interface Store {
  /** Null when there is none yet. */
  read(): Promise<string | null>;
  write(text: string): Promise<void>;
  /** Puts the save out of the way, so that nothing is lost, and tells the operator why. */
  setAside(why: string): Promise<void>;
}

/**
 * Brings an older save to the newest shape. New fields need nothing here: they come from their area's beginning.
 * Only a field that changed its meaning needs a function at the end of this list.
 */
const upgrades: ((saved: Saved) => void)[] = [
  // The first goods came with the bag, and nobody noted which: what a role holds, and its money, count as given.
  ({ roles }) => {
    for (const role of Object.values(roles).filter(({ bag }) => bag)) {
      const held = Object.values<{ templateId: number }>(role.bag.items).map(({ templateId }) => templateId);
      const goods = Object.fromEntries([10100001, 10100011, ...held].map((id) => [id, Number.MAX_SAFE_INTEGER]));
      role.given = { goods, once: ['vipExperience', 'wornGear', 'wornStones', 'wornSouls'] };
    }
  },
];

/** Areas that already have every field. */
const complete = new WeakSet<object>();

/**
 * Everything that lasts. It changes in steps, and a step that fails leaves nothing changed: when a step first opens an area,
 * what each object in it holds is noted, and each gets that back when the step fails. They stay the same objects, since
 * timers know them.
 */
export class Memory {
  saved: Saved = { version: upgrades.length, shared: {}, roles: {} };

  /** What all players share as long as the server runs. */
  readonly passing: States = {};

  /** What the step under way has opened, and what that held. */
  private step: { opened: Map<States, Set<string>>; notes: Note[] } | null = null;

  constructor(
    private readonly store?: Store,
    private readonly steps = upgrades,
  ) {}

  async load() {
    try {
      const text = (await this.store?.read()) ?? null;
      if (text === null) return;
      const saved = JSON.parse(text) as Saved;
      if (!saved.roles || !saved.shared || !(saved.version <= this.steps.length)) throw new Error('of another world');
      for (const upgrade of this.steps.slice(saved.version)) upgrade(saved);
      this.saved = { ...saved, version: this.steps.length };
    } catch (fault) {
      await this.store!.setAside(`The saved world can't be read, and a new one begins: ${fault}`);
    }
  }

  write(): Promise<void> {
    return this.store?.write(JSON.stringify(this.saved)) ?? Promise.resolve();
  }

  open<T extends object>(states: States, name: string, begin: () => T): T {
    let state = Object.hasOwn(states, name) ? states[name] : undefined;
    if (this.step) this.note(states, name, state);
    if (state && complete.has(state)) return state;
    // What begins with a constant has its own.
    state = { ...copyOf(begin()), ...state };
    complete.add(state);
    states[name] = state;
    return state;
  }

  beginStep() {
    this.step = { opened: new Map(), notes: [] };
  }

  /** True when the step opened anything, so that there may be something to save. */
  endStep(): boolean {
    const touched = this.step!.opened.size > 0;
    this.step = null;
    return touched;
  }

  undoStep() {
    // The last first: what two areas share may have changed before the second was opened.
    this.step!.notes.reverse().forEach(putBack);
    this.step = null;
  }

  private note(states: States, name: string, state?: object) {
    const { opened, notes } = this.step!;
    const names = opened.get(states) ?? new Set();
    if (!names.size) notes.push(noteOf(states));
    if (state && !names.has(name)) noteAll(state, notes);
    opened.set(states, names.add(name));
  }
}

/** What an object or a list held. */
interface Note {
  object: any;
  keys: string[];
  values: unknown[];
}

const noteOf = (object: object): Note => ({ object, keys: Object.keys(object), values: Object.values(object) });

function noteAll(object: object, notes: Note[]) {
  const note = noteOf(object);
  notes.push(note);
  for (const value of note.values) if (typeof value === 'object' && value) noteAll(value, notes);
}

function putBack({ object, keys, values }: Note) {
  if (Array.isArray(object)) object.length = keys.length;
  // Fields come back in their old order. Where none has come or gone, none is deleted: that would slow the object down for good.
  if (Object.keys(object).join() !== keys.join()) for (const key of Object.keys(object)) delete object[key];
  keys.forEach((key, i) => {
    if (object[key] !== values[i]) object[key] = values[i];
  });
}

function copyArea<T>(state: T): T {
  const copy = copyOf(state);
  // Else what it began with would come back with it.
  if (copy && complete.has(state as object)) complete.add(copy);
  return copy;
}

export const copyAreas = (states: States): States =>
  Object.fromEntries(Object.entries(states).map(([name, state]) => [name, copyArea(state)]));

/** What is saved is plain, and a step copies thousands of things: that takes a fraction of `structuredClone`'s time. */
export function copyOf<T>(value: T): T {
  if (typeof value !== 'object' || !value) return value;
  if (Array.isArray(value)) return value.map(copyOf) as T;
  const [from, copy] = [value as Record<string, unknown>, {} as Record<string, unknown>];
  for (const key of Object.keys(from)) copy[key] = copyOf(from[key]);
  return copy as T;
}
