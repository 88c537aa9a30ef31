import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** What blessings of a new server are exchanged for. */
export class OpenSwopTemplate extends Template {
  id = 0;
  order = 0;
  count = 0;
  consumeItem: ConsumeItem[] = [];
  awards: AwardItem[] = [];
  buy = false;

  /** The blessings in order. */
  static get SWOP_ITEM_LIST(): number[] {
    return [
      ...new Set(GameConfig.getSheetList('openSwop', 'order').flatMap((one) => one.consumeItem.map(({ id }) => id))),
    ];
  }

  /** Those that can be bought, too. */
  static getTemplateList(): OpenSwopTemplate[] {
    return GameConfig.getSheetList('openSwop', 'order').filter((one) => one.buy);
  }
}
