import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** One level of a pool: what a draw costs and may bring. */
export class WarriorLotteryInfoTemplate extends Template {
  id = 0;
  /** The pool. */
  type = 0;
  level = 1;
  /** The level begins with so many draws in the pool. */
  openLimit = 0;
  /** After so many draws without one, the next is a good one. */
  ensure = 0;
  consume = cost();
  commonAwards: AwardItem[] = [];
  /** The forms that stand before the pool. */
  showForms: number[] = [];
  /** The forms that can be wished for. */
  advancedIds: number[] = [];
  limit = false;
  /** Awards of the limited pool, by the server's day. */
  awardIds: { openDay: number; ids: number[] }[] = [];

  static getLimitInfoTemplate(): WarriorLotteryInfoTemplate | null {
    return GameConfig.getSheetList('warriorLotteryInfo', 'id').find((one) => one.limit) ?? null;
  }

  static getLimitAdvancedWarriorIds(): number[] {
    return WarriorLotteryInfoTemplate.getLimitInfoTemplate()?.advancedIds ?? [];
  }

  getCommonPoolAwards(): AwardItem[] {
    return this.commonAwards;
  }

  /** What the meet pool lets the player wish for. Forms of the limited pool are there only for who has fully awakened them. */
  getAdvancedWarriorIdsByMeetLimit(needsFullAwaken: boolean, limitIds: readonly number[] = []): number[] {
    return needsFullAwaken ? limitIds.filter((id) => !this.advancedIds.includes(id)) : [...this.advancedIds];
  }

  getLimitLotteryAwardTemplateIds(openDay: number): number[] {
    return this.awardIds.findLast((one) => one.openDay <= openDay)?.ids ?? [];
  }
}
