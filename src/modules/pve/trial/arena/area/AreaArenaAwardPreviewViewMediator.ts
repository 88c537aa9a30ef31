import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { ArenaService } from '@/model/service/pve/trial/ArenaService';
import { ArenaAwardPreviewViewMediator } from '../ArenaAwardPreviewViewMediator';

export class AreaArenaAwardPreviewViewMediator extends ArenaAwardPreviewViewMediator {
  protected override get data(): Updater {
    return GameData.areaArenaData;
  }

  protected override onReceive(templateId: number): void {
    const isReached = GameConfig.getArenaRankTargetTemplate(templateId)?.isReachedBy(
      GameData.areaArenaData.areaBestRank,
    );
    if (isReached) this.getService(ArenaService).receiveArenaRankAward(templateId);
  }
}
