import { Flagable } from '@/model/meta/Flagable';
import type { Item } from '@/model/meta/item/Item';
import type { Warrior } from './Warrior';

/** A place on a warrior for one piece of gear. Its flags are red dots, which the item service keeps. */
export abstract class WarriorSlot extends Flagable {
  item: Item | null = null;

  constructor(readonly warrior: Warrior) {
    super();
  }

  /** Another player logs in. */
  override dropData(): void {
    this.item = null;
    this.flags = 0;
  }
}
