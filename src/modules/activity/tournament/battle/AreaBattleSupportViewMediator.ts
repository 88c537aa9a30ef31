import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { SupportViewMediator } from '../SupportViewMediator';
import type { AreaBattleSupportView } from './AreaBattleSupportView';

export class AreaBattleSupportViewMediator extends SupportViewMediator<AreaBattleSupportView> {
  protected readonly service = this.getService(BattleService);
}
