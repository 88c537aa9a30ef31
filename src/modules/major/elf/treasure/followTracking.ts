import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { WAY, whenFree } from '@/model/service/common/quests/stage';

/** Sends the player along his tracking quest. The screens that hide the scene close. */
export function followTracking(): void {
  const tracking = GameData.questsElfTreasureData.questsElfTreasure;
  const quests = tracking.getQuests();
  if (!quests || quests.isFinished()) return;
  Facade.notify('QUESTS_PATH_UPDATE_LAST_QUEST', tracking);
  Facade.notify('NAVIGATE_CLICK', FeatureId.SCENE);
  Facade.getService(QuestsPathService).pathQuests(quests.templateId);
}

/** The next quest begins by itself, once the player has closed whatever he has opened meanwhile. */
export const goOnTracking = () => whenFree(WAY, followTracking);
