import { Facade } from '@/core/mvc';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

/** Sends the role to somebody or something in the scenes. */
export const walkTo = (pointId: number) => Facade.getService(QuestsPathService).goTo('npc', pointId);
