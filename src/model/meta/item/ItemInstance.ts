import { Updater } from '@/model/meta/Updater';
import type { Item } from './Item';

/** Values under the keys that `PropertyConstants` names. */
export type Attributes = Record<string, number>;

/** What only items of one kind have. `itemInstances` tells which kind has which. */
export abstract class ItemInstance extends Updater {
  /** Kept apart from the fields, which records of the server fill. */
  #item: Item;

  constructor(item: Item) {
    super();
    this.#item = item;
  }

  get item(): Item {
    return this.#item;
  }

  /** An item that changes its bag becomes a new object, while screens go on watching this one. */
  moveTo(item: Item): void {
    this.#item = item;
  }

  /** What the item adds to the warrior who wears it. */
  abstract getAttributes(): Attributes;
}

/** The sum of several sets of attributes. */
export function addUp(sets: readonly Attributes[]): Attributes {
  const sum: Attributes = {};
  for (const set of sets) for (const key in set) sum[key] = (sum[key] ?? 0) + set[key];
  return sum;
}
