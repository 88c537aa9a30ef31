/*
 * Finds the next award that damage to a theme's enemy has yet to reach.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What damage to a theme's enemy brings. */
export class WarriorUpBossAwardTemplate extends Template {
  id = 0;
  type = 0;
  hurt = 0;
  awards: AwardItem[] = [];

  static getNextAwardTemplate(type: number, hurt: number): WarriorUpBossAwardTemplate | null {
    // Strictly greater: with rows at 100 and 200, a hurt of 100 yields 200, and 200 yields null.
    // Relies on rows ascending by hurt.
    return GameConfig.getGroup('warriorUpBossAward', 'type', type).find((one) => one.hurt > hurt) ?? null;
  }
}
