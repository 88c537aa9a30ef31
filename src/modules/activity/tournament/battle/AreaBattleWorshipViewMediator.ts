import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { WorshipViewMediator } from '../WorshipViewMediator';
import type { AreaBattleWorshipView } from './AreaBattleWorshipView';

export class AreaBattleWorshipViewMediator extends WorshipViewMediator<AreaBattleWorshipView> {
  protected readonly service = this.getService(BattleService);
}
