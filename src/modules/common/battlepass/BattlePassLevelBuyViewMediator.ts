import { GameData } from '@/model/meta/GameData';
import { BattlePassService } from '@/model/service/common/achieve/BattlePassService';
import { AbstractPopupMediator } from '@/view';
import type { BattlePassLevelBuyView } from './BattlePassLevelBuyView';

export class BattlePassLevelBuyViewMediator extends AbstractPopupMediator<BattlePassLevelBuyView> {
  override closeOtherPopup = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.buyBtn.on('click', this, () => this.getService(BattlePassService).buyLevel(view.currNum));
    GameData.battlePassData.onUpdate(this, () => view.setRange(GameData.battlePassData.levelsLeft));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('BATTLE_PASS_LEVEL_BUY_SUCC', () => this.closeHandler());
  }

  /** A purchase may have gone through unanswered: the pass below shows how it stands. */
  override onReconnected(): void {
    this.closeHandler();
  }
}
