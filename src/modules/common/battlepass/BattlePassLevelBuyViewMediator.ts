import { AbstractPopupMediator } from '@/view';
import type { BattlePassLevelBuyView } from './BattlePassLevelBuyView';

export class BattlePassLevelBuyViewMediator extends AbstractPopupMediator<BattlePassLevelBuyView> {
  override closeOtherPopup = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(this, (count) => view.pass.buyLevels(count), view.pass.notices.levelsBought);
  }

  override listNotify(): void {
    super.listNotify();
    const { over } = this.view.pass.notices;
    if (over) this.onNotify(over, () => this.closeHandler());
  }

  /** A purchase may have gone through unanswered: the pass below shows how it stands. */
  override onReconnected(): void {
    this.closeHandler();
  }
}
