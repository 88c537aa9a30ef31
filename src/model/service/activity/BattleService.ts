import { notBuilt, Service } from '@/core/mvc';
import type { FightRecord } from '@/model/meta/fight/FightRecord';

/** The area tournament. */
export class BattleService extends Service {
  checkBattleTipNum(): void {
    notBuilt('BattleService.checkBattleTipNum');
  }

  /** A stored fight of the finals, which are shown with their own title. */
  setReplayData(_record: FightRecord): void {
    notBuilt('BattleService.setReplayData');
  }
}
