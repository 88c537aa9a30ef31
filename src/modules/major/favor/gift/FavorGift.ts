import type { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';

/** A kind of gift in the bag, and how many of it the player has picked. */
export class FavorGift extends Updater {
  num = 0;

  constructor(readonly item: Item) {
    super();
  }

  /** What one of them is worth. */
  getFavorNum(): number {
    return this.item.getTemplate().resNum;
  }
}
