import { GameData } from '@/model/meta/GameData';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { AreaBattleScoreAwardView } from './AreaBattleScoreAwardView';

export class AreaBattleScoreAwardViewMediator extends TournamentPopupMediator<AreaBattleScoreAwardView> {
  protected readonly service = this.getService(BattleService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('RECEIVE_AWARD', null, (id: number) => this.service.receivePreAward(id));
    this.view.setData(GameData.battleData);
  }
}
