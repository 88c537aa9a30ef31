import type { AwardItem } from '@/model/meta/AwardItem';
import type { ConsumeItem } from '@/model/meta/ConsumeItem';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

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
