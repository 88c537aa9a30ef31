import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a day's damage to one of the bosses brings. */
export class SharpPlusBossAwardTemplate extends Template {
  id = 0;
  boss = 0;
  hurt = 0;
  /** The number of the tier, from 1. */
  power = 0;
  awards: AwardItem[] = [];

  static getTier(boss: number, power: number): SharpPlusBossAwardTemplate | null {
    return GameConfig.getGroup('sharpPlusBossAward', 'boss', boss).find((tier) => tier.power === power) ?? null;
  }

  getNextTemplate(): SharpPlusBossAwardTemplate | null {
    return SharpPlusBossAwardTemplate.getTier(this.boss, this.power + 1);
  }
}
