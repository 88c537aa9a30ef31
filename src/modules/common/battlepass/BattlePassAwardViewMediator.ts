import { GameData } from '@/model/meta/GameData';
import { BattlePassService } from '@/model/service/common/achieve/BattlePassService';
import { AbstractPopupMediator } from '@/view';
import { BattlePassBuyHighCmd } from '../commands';
import type { BattlePassAwardView } from './BattlePassAwardView';

export class BattlePassAwardViewMediator extends AbstractPopupMediator<BattlePassAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_RECEIVE', this, (level: number) => this.getService(BattlePassService).receiveLevelAward(level));
    view.buyHighBtn.on('click', this, () => BattlePassBuyHighCmd.start());
    GameData.battlePassData.onUpdate(this, this.draw);
    this.draw();
  }

  override onReconnected(): void {
    this.draw();
  }

  private draw(): void {
    this.view.setData(GameData.battlePassData);
  }
}
