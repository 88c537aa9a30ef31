/*
 * Gives the privilege card page the player's card and sends both of its buttons to the same
 * purchase. The page follows the card and redraws itself; a notification of success adds the
 * effect.
 */
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Card } from '@/model/meta/shop/Card';
import { CardService } from '@/model/service/common/shop/CardService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { PrivilegeCardView } from './PrivilegeCardView';

const RULE = 3701;

export class PrivilegeCardViewMediator extends AbstractPopupMediator<PrivilegeCardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.activeBtn.on('click', this, this.buy);
    view.continueBtn.on('click', this, this.buy);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    // Draws the page at once, and again when this card changes.
    view.setData(GameData.cardData.cardMap[Card.PRIVILEGE]);
    this.endReminder('LOCAL_PRIVILEGE_CARD_DAY_TIP', () => this.getService(CardService).checkPrivilegeCardTip());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CARD_ACTIVE_SUCC_VIEW', () => this.view.cardShow.celebrate('active_succ'));
  }

  /**
   * Unlike the month card, a running card isn't turned away: buying it again is how it is renewed.
   */
  private buy(): void {
    this.getService(PaymentService).recharge(this.view.card.getShopItemTemplate());
  }
}
