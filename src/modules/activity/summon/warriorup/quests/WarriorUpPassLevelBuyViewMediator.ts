import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpPassLevelBuyView } from './WarriorUpPassLevelBuyView';

export class WarriorUpPassLevelBuyViewMediator extends WarriorUpPopupMediator<WarriorUpPassLevelBuyView> {
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(this, (count) => this.event.buyLevel(view.upType.templateId, count), 'WARRIOR_UP_PASS_LEVEL_BUY_SUCC');
  }

  /** A purchase may have gone through unanswered: the pass below shows how it stands. */
  override onReconnected(): void {
    this.closeHandler();
  }
}
