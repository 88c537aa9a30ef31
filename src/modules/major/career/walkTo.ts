import { Facade } from '@/core/mvc';
import { QuestsService } from '@/model/service/common/quests/QuestsService';

/** Sends the role to somebody or something in the scenes. All screens over the scene close, so that the walk is seen. */
export function walkTo(pointId: number): void {
  const quests = Facade.getService(QuestsService);
  if (quests.startPath('npc', pointId)) quests.showWalk('npc');
}
