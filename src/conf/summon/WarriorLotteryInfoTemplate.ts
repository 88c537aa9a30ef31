import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** What a draw costs and may bring. */
export class WarriorLotteryInfoTemplate extends Template {
  id = 0;
  type = 0;
  consume: ConsumeItem | null = null;
  limit = false;
  /** Awards of the limited pool, by the server's day. */
  awardIds: { openDay: number; ids: number[] }[] = [];

  static getLimitInfoTemplate(): WarriorLotteryInfoTemplate | null {
    return GameConfig.getSheetList('warriorLotteryInfo', 'id').find((one) => one.limit) ?? null;
  }

  getLimitLotteryAwardTemplateIds(openDay: number): number[] {
    return this.awardIds.findLast((one) => one.openDay <= openDay)?.ids ?? [];
  }
}
