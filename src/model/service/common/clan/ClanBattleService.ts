import { notBuilt, Service } from '@/core/mvc';

/** The battle between two clans. */
export class ClanBattleService extends Service {
  /** Asks how the battle stands for a clan that the player has just come into. */
  getTipInfo(): void {
    notBuilt('ClanBattleService.getTipInfo');
  }

  checkBattleRed(): void {
    notBuilt('ClanBattleService.checkBattleRed');
  }
}
