import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** What blessings of merged servers are exchanged for. */
export class MergeSwopTemplate extends Template {
  id = 0;
  order = 0;
  count = 0;
  consumeItem: ConsumeItem[] = [];
  awards: AwardItem[] = [];

  /** The blessings in order. */
  static get MERGE_SWOP_ITEM_LIST(): number[] {
    return [
      ...new Set(GameConfig.getSheetList('mergeSwop', 'order').flatMap((one) => one.consumeItem.map(({ id }) => id))),
    ];
  }
}
