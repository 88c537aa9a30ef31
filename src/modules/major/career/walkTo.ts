import { Facade } from '@/core/mvc';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

/** Sends the role to somebody or something in the scenes. All screens over the scene close, so that the walk is seen. */
export function walkTo(pointId: number): void {
  const quests = Facade.getService(QuestsPathService);
  if (quests.startPath('npc', pointId)) quests.showWalk('npc');
}
