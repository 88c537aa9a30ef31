import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { AreaBattleScoreRankView } from './AreaBattleScoreRankView';

export class AreaBattleScoreRankViewMediator extends TournamentPopupMediator<AreaBattleScoreRankView> {
  protected readonly service = this.getService(BattleService);
}
