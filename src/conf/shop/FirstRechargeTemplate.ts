import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What the first payments bring, by tier and day. */
export class FirstRechargeTemplate extends Template {
  id = 0;
  type = 0;
  /** What must have been paid in all for the tier, NT$; 0: anything. */
  money = 0;
  day = 0;
  awards: AwardItem[] = [];

  /** The tiers in the order of display. */
  static getAllTypes(): number[] {
    return [...new Set(GameConfig.getSheetList('firstRecharge', 'id').map((one) => one.type))];
  }

  static getFirstAwardByType(type: number): AwardItem | null {
    return GameConfig.getGroup('firstRecharge', 'type', type)[0]?.awards[0] ?? null;
  }
}
