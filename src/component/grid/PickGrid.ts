import { Dispatcher } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { CellGrid, type GridOptions } from './CellGrid';
import type { GridPlace } from './GridCell';

type Key = number | string;

export interface PickEntry<Thing = Item> extends GridPlace {
  /** Tells it from the others, also after a refill: an item's id, or an award's index. */
  key: Key;
  item: Thing;
}

export interface PickOptions<Thing> extends GridOptions {
  /** Only one is picked, and it stays so until another is. */
  single?: boolean;
  /** There is room below each cell for its entry's `note`. */
  notes?: boolean;
  /** Runs when the player wants to tick an entry. It calls `pick` at once, after a question, or never. */
  ask?: (entry: PickEntry<Thing>, pick: () => void) => void;
}

/**
 * Things among which the player picks. His ticks raise "SELECT_ITEM" with the entry and its state. "PICK_CHANGE" follows
 * every change of what is picked, also those of `pickAll` and of a refill: sums and buttons listen to that.
 */
export class PickGrid<Thing = Item> extends CellGrid<PickEntry<Thing>> {
  private entries = new Map<Key, PickEntry<Thing>>();
  /** In the order of picking. */
  private chosen = new Map<Key, PickEntry<Thing>>();

  constructor(private readonly options: PickOptions<Thing> = {}) {
    super(options, { notes: !!options.notes, tooltips: true });
  }

  /** In the order of picking. */
  get picked(): PickEntry<Thing>[] {
    return [...this.chosen.values()];
  }

  get pickedItems(): Thing[] {
    return this.picked.map(({ item }) => item);
  }

  /** Of a grid that is all that tells what is picked: nothing that a filter hides. */
  get pickedInSight(): Thing | null {
    return this.picked.find((entry) => this.list.array.some(({ key }) => key === entry.key))?.item ?? null;
  }

  /**
   * What has gone or is barred now is no longer picked. `shows` only hides entries, as a filter does: those stay picked.
   * `anew`: from the top, with the wave.
   */
  setData(entries: readonly PickEntry<Thing>[], anew = false, shows?: (entry: PickEntry<Thing>) => boolean): void {
    this.entries = new Map(entries.map((entry) => [entry.key, entry]));
    this.fill(shows ? entries.filter(shows) : [...entries], anew);
    this.pick([...this.chosen.keys()]);
  }

  /** Just these are picked, without a question. */
  pick(keys: readonly Key[]): void {
    const before = this.chosen;
    const open = keys.flatMap((key) => this.entries.get(key) ?? []).filter(({ barred }) => !barred);
    this.chosen = new Map((this.options.single ? open.slice(-1) : open).map((entry) => [entry.key, entry]));
    this.markAll();
    const isSame = before.size === this.chosen.size && [...before.keys()].every((key) => this.chosen.has(key));
    if (!isSame) Dispatcher.dispatch(this, 'PICK_CHANGE');
  }

  /** Picks all in the grid that pass the test, or lets them go, without a question: for the boxes of whole qualities. */
  pickAll(test: (entry: PickEntry<Thing>) => boolean = () => true, on = true): void {
    const meant = new Set(this.pickable(test).map(({ key }) => key));
    const keys = [...this.chosen.keys()];
    this.pick(on ? [...keys, ...meant] : keys.filter((key) => !meant.has(key)));
  }

  /** Whether such a box is ticked: there are some, and all of them are picked. */
  areAllPicked(test: (entry: PickEntry<Thing>) => boolean = () => true): boolean {
    const meant = this.pickable(test);
    return meant.length > 0 && meant.every((entry) => this.isPicked(entry));
  }

  protected isPicked({ key }: PickEntry<Thing>): boolean {
    return this.chosen.has(key);
  }

  protected onTap(entry: PickEntry<Thing>): void {
    const { single, ask } = this.options;
    if (entry.barred) return;
    if (this.isPicked(entry)) {
      if (!single) this.tick(entry.key, false);
    } else if (ask) ask(entry, () => this.tick(entry.key, true));
    else this.tick(entry.key, true);
  }

  private pickable(test: (entry: PickEntry<Thing>) => boolean): PickEntry<Thing>[] {
    return this.list.array.filter((entry) => !entry.barred && test(entry));
  }

  /** After a question the entry may have gone, and the grid too. */
  private tick(key: Key, on: boolean): void {
    const entry = this.entries.get(key);
    if (this.destroyed || !entry || entry.barred || this.isPicked(entry) === on) return;
    const others = [...this.chosen.keys()].filter((other) => other !== key);
    this.pick(on ? [...others, key] : others);
    Dispatcher.dispatch(this, 'SELECT_ITEM', entry, on);
  }
}
