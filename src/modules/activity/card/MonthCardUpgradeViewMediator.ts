/*
 * Gives the popup the player's month card and sends the upgrade to the card service once the cost
 * is checked. It closes on the notification of success, or after a reconnection that finds another
 * level than at the start.
 */
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Card } from '@/model/meta/shop/Card';
import { CardService } from '@/model/service/common/shop/CardService';
import { AbstractPopupMediator } from '@/view';
import type { MonthCardUpgradeView } from './MonthCardUpgradeView';

export class MonthCardUpgradeViewMediator extends AbstractPopupMediator<MonthCardUpgradeView> {
  override closeOtherPopup = false;
  override hideWhenShowFight = true;

  /**
   * The level the popup opened with, which onReconnected compares with the present one.
   */
  private level = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.upgradeBtn.on('click', this, this.upgrade);
    view.setData(GameData.cardData.cardMap[Card.MONTH]);
    // Must come after setData: until then view.card is the blank card that the view made for
    // itself.
    this.level = view.card.level;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CARD_UPGRADE_CLOSE_VIEW', () => this.removeMediator(this));
  }

  /** The upgrade went through, and its answer was lost: another tap would pay for a level that doesn't show. */
  override onReconnected(): void {
    if (this.view.card.level !== this.level) this.removeMediator(this);
  }

  private upgrade(): void {
    const { card } = this.view;
    const cost = GameConfig.getMonthCardTemplate(card.level)?.item;
    // Without a running card, without an upgrade item for this level, or with too few of that
    // item, nothing is sent.
    if (!card.isActivate() || !cost || !GameUtil.checkItem(cost.id, cost.num, true, true)) return;
    this.getService(CardService).upgradeMonthCard();
  }
}
