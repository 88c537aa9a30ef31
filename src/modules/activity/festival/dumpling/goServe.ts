import { Facade } from '@/core/mvc';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';

const MARKET = 1004;

/** To the market where the guests wait. */
export const goServe = () => Facade.getService(QuestsPathService).goTo('pveScene', MARKET);
