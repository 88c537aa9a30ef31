import { notBuilt, Service } from '@/core/mvc';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { FightRecord } from '@/model/meta/fight/FightRecord';

/** The dragon tournament. */
export class DragonService extends Service {
  /** A stored fight of the finals, which are shown with their own title. */
  setReplayData(_record: FightRecord): void {
    notBuilt('DragonService.setReplayData');
  }

  checkActivityData(_activity: AreaActivity | null): void {
    notBuilt('DragonService.checkActivityData');
  }
}
