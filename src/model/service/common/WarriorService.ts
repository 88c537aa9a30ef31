/*
 * Declares calls around heroes' stars, level upgrades and cards; each passes its own name to
 * notBuilt and returns nothing.
 */
import { notBuilt, Service } from '@/core/mvc';

/** The heroes: level, stars, cultivation, recruiting. */
export class WarriorService extends Service {
  checkWarriorStar(): void {
    notBuilt('WarriorService.checkWarriorStar');
  }

  checkShowLevelUpgrade(): void {
    notBuilt('WarriorService.checkShowLevelUpgrade');
  }

  useWarriorCard(_itemId: number, ..._more: any[]): void {
    notBuilt('WarriorService.useWarriorCard');
  }
}
