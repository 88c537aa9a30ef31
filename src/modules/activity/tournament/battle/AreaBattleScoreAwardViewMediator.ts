import { GameData } from '@/model/meta/GameData';
import { BattleService } from '@/model/service/activity/BattleService';
import { AbstractPopupMediator } from '@/view';
import type { AreaBattleScoreAwardView } from './AreaBattleScoreAwardView';

export class AreaBattleScoreAwardViewMediator extends AbstractPopupMediator<AreaBattleScoreAwardView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const battle = this.getService(BattleService);
    this.view.layout();
    this.view.on('RECEIVE_AWARD', null, (id: number) => battle.receivePreAward(id));
    this.view.setData(GameData.battleData);
  }
}
