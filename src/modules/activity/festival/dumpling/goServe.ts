import { Facade } from '@/core/mvc';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

const MARKET = 1004;

/** To the market where the guests wait. The way there has to be seen, so all screens over the scene close. */
export function goServe(): void {
  const quests = Facade.getService(QuestsPathService);
  quests.showWalk('pveScene');
  quests.startPath('pveScene', MARKET);
}
