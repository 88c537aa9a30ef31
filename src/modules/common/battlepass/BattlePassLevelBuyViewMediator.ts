import { AbstractPopupMediator } from '@/view';
import type { BattlePassLevelBuyView } from './BattlePassLevelBuyView';

export class BattlePassLevelBuyViewMediator extends AbstractPopupMediator<BattlePassLevelBuyView> {
  override closeOtherPopup = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.buyBtn.on('click', this, () => view.pass.buyLevels(view.currNum));
  }

  override listNotify(): void {
    super.listNotify();
    const { levelsBought, over } = this.view.pass.notices;
    this.onNotify(levelsBought, () => this.closeHandler());
    if (over) this.onNotify(over, () => this.closeHandler());
  }

  /** A purchase may have gone through unanswered: the pass below shows how it stands. */
  override onReconnected(): void {
    this.closeHandler();
  }
}
