import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { FinalsGroupViewMediator } from '../FinalsGroupViewMediator';
import type { AreaBattleFinalsGroupView } from './AreaBattleFinalsGroupView';

export class AreaBattleFinalsGroupViewMediator extends FinalsGroupViewMediator<AreaBattleFinalsGroupView> {
  protected readonly service = this.getService(BattleService);
}
