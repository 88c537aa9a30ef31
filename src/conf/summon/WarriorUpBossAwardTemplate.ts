import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** What damage to a theme's enemy brings. */
export class WarriorUpBossAwardTemplate extends Template {
  id = 0;
  type = 0;
  hurt = 0;
  awards: AwardItem[] = [];

  static getNextAwardTemplate(type: number, hurt: number): WarriorUpBossAwardTemplate | null {
    return GameConfig.getGroup('warriorUpBossAward', 'type', type).find((one) => one.hurt > hurt) ?? null;
  }
}
