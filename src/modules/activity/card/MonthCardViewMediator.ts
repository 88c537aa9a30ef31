/*
 * Connects the month card page with payment, collecting, the rules and the upgrade popup. Taps are
 * checked against the card and passed to a service; the page changes when the card itself does.
 * Success comes back as notifications, which play an effect on the card.
 */
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Card } from '@/model/meta/shop/Card';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { CardService } from '@/model/service/common/shop/CardService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import { MonthCardUpgradeCmd } from '../commands';
import type { MonthCardView } from './MonthCardView';

const RULE = 3601;
/** What the operator counts. */
const CLICK_PAGE = 11;
const CLICK_DETAILS = 12;

export class MonthCardViewMediator extends AbstractPopupMediator<MonthCardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.activateBtn.on('click', this, this.activate);
    view.awardBtn.on('click', this, this.collect);
    view.finalReceiveBtn.on('click', this, this.collect);
    view.upgradeBtn.on('click', null, () => MonthCardUpgradeCmd.start());
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    // Hands over the player's own card in place of the blank one the view starts with.
    view.setData(GameData.cardData.cardMap[Card.MONTH]);
    this.endReminder('LOCAL_MONTH_CARD_DAY_TIP', () => this.getService(CardService).checkMonthCardTip());
    this.getService(ProfileService).logProfileClick(CLICK_PAGE);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CARD_ACTIVE_SUCC_VIEW', () => this.view.cardShow.celebrate('active_succ'));
    // The same notification closes the upgrade popup, so the effect plays on the page that lay
    // beneath it.
    this.onNotify('CARD_UPGRADE_CLOSE_VIEW', () => this.view.cardShow.celebrate('upgrade_succ'));
    // MonthCardTip raises this whenever it is displayed.
    this.onNotify('MONTH_CARD_INFO_TIP_SHOW', () => this.getService(ProfileService).logProfileClick(CLICK_DETAILS));
  }

  /**
   * A running month card can't be bought again from here; it has to end first.
   */
  private activate(): void {
    const { card } = this.view;
    if (!card.isActivate()) this.getService(PaymentService).recharge(card.getShopItemTemplate());
  }

  /**
   * Serves awardBtn and finalReceiveBtn. The check repeats what the view shows by disabling them,
   * so a second tap on the same day sends nothing after the receive time has been updated.
   */
  private collect(): void {
    const { card } = this.view;
    if (card.isActivate() && !DateUtil.isToday(card.receiveTime)) this.getService(CardService).monthCardReceive();
  }
}
