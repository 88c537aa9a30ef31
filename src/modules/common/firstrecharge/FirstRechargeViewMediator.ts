/*
 * Runs the first recharge window: it claims awards, leads to payment and keeps the window out of
 * sight while recommended payments are open. The popup flag is set on register and given back in
 * onRemove, and so is the hold on the story if the command carries a context. Two things decide
 * visibility, the last call of setVisible and the recommend flag, and checkVisible joins them.
 */
import type { ButtonTabData } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { holdStory } from '@/model/service/common/quests/stage';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { AbstractPopupMediator, GameApp } from '@/view';
import { type FirstRechargeCmd, RecommendCmd, VipCmd } from '../commands';
import type { FirstRechargeView } from './FirstRechargeView';

export class FirstRechargeViewMediator extends AbstractPopupMediator<FirstRechargeView, FirstRechargeCmd> {
  /** It waits unseen while the player pays, and has the award ready when he is back. */
  override closeWhenPopup = false;
  override hideWhenShowVip = true;

  private isHidden = false;
  /**
   * Does nothing until a hold is taken, so onRemove can call it in either case.
   */
  private goOn = () => {};

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);
    view.on('TAB_SELECTED', null, ({ data }: ButtonTabData<number>) => view.select(data));
    view.receiveBtn.on('click', this, this.onReceive);
    // When it has opened by itself, the bubble stays to show where it is found again.
    if (this.command.context) this.goOn = holdStory('firstRecharge');
    else GameData.featureData.getFeature(FeatureId.FIRST_RECHARGE).clearBubble();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIRST_RECHARGE_VISIBLE', this.checkVisible);
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FIRST_RECHARGE);
    super.onRemove();
    this.goOn();
  }

  override setVisible(visible: boolean): void {
    // Kept, so that the wish still counts when the recommend flag changes later.
    this.isHidden = !visible;
    this.checkVisible();
  }

  private checkVisible(): void {
    // Calls super, since its own setVisible would lead back here without end.
    super.setVisible(!this.isHidden && !GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_RECOMMEND));
    GameApp.getInstance().checkCoverLayer();
  }

  private onReceive(): void {
    // With nothing due, the view leaves the button enabled only for an unpaid tier. The tap then
    // leads to the recommended payments if there are any, and to VipCmd otherwise.
    const due = this.view.steps.find((step) => step.available);
    if (due) this.getService(GiftService).receiveFirstRecharge(due.templateId);
    else if (GameData.recommendData.hasRecommend()) RecommendCmd.start();
    else VipCmd.start();
  }
}
