import type { Callback } from '@/engine';
import type { Item } from '@/model/meta/item/Item';

/** What has been pulled out of the water. */
export interface FishCatch {
  item: Item;
  /** The water's photo didn't have it yet. */
  isNew: boolean;
  /** Runs when the news of it has gone. */
  handler: Callback;
}
