import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

const MARKET = 1004;

/** To the market where the guests wait. The way there has to be seen, so all screens over the scene close. */
export function goServe(): void {
  if (GameData.pveData.currScene?.templateId === MARKET) {
    Facade.getService(FeatureService).openFeature(FeatureId.SCENE);
    return;
  }
  const quests = Facade.getService(QuestsPathService);
  quests.showWalk('pveScene');
  quests.startPath('pveScene', MARKET);
}
