/*
 * Takes a draw from the tap to the closing of its award window. onDraw asks the service, a
 * RECHARGE_LOTTERY_DRAW notice brings the result, the view spins to it, and OPEN_BOX_END leads to
 * onDrawEnd. `draw` is set from the notice until the window closes, and together with the ring's
 * `move` and the data's `locked` it keeps a second draw from starting.
 */
import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import type { RingDraw } from '@/model/service/activity/draw/RingService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { HornService } from '@/model/service/common/social/HornService';
import { SDKManager } from '@/platform/SDKManager';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { RechargeLotteryView } from './RechargeLotteryView';
import { serviceOf } from './ringOf';

/** Drives a ring whose draws come with payments. */
export class RechargeLotteryViewMediator extends ActivityScreenMediator<RechargeLotteryView> {
  override readonly isFullPopup: boolean = true;
  override hideRes = true;
  /** The draw that shows. */
  private draw: RingDraw | null = null;

  protected override get activity() {
    return GameData.activityData.getActivity(this.view.kind.activityId);
  }

  private get service() {
    return serviceOf(this.view.kind);
  }

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.setLotteryData(this.service.data);
    view.drawBtn.on('click', this, this.onDraw);
    view.rechargeBtn.on('click', this, this.openRecharge);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.kind.rule));
    view.on('OPEN_BOX_END', this, this.onDrawEnd);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RECHARGE_LOTTERY_DRAW', this.showDraw);
  }

  /** The ring has come anew with the player's data, and the service has shown what a draw had brought. */
  override onReconnected(): void {
    // With no draw held, an OPEN_BOX_END that still comes from the old spin is ignored.
    this.draw = null;
    this.service.data.locked = false;
    this.view.setLotteryData(this.service.data);
  }

  override onRemove(): void {
    // The lock sits on the service's data, not on this screen. Left on, it would make onDraw
    // refuse every tap on that data.
    this.service.data.locked = false;
    this.service.leaveDraw();
    super.onRemove();
  }

  private onDraw(): void {
    const { service, view } = this;
    if (this.draw || view.move || service.data.locked) return;
    if (service.data.lotteryCount > 0) service.lottery();
    else this.openRecharge();
  }

  private openRecharge(): void {
    this.getService(PaymentService).openRecharge();
  }

  private showDraw({ data: { ring, draw } }: Notice<'RECHARGE_LOTTERY_DRAW'>): void {
    // The notice names its ring, and a draw from another one must not spin this wheel.
    if (ring !== this.view.kind) return;
    this.service.takeDraw();
    this.draw = draw;
    this.view.setOpenResult(draw.index);
  }

  private onDrawEnd(): void {
    const { draw, view } = this;
    if (!draw) return;
    // Both values are read now, while the board still shows this draw; the callback below runs
    // later. The view has already marked the prize, so isGrandGone counts it.
    const hornId = view.prizeAt(draw.index)?.hornId ?? 0;
    const isOver = view.isGrandGone();
    // Set before the draw is settled and the window opens, so that an update arriving meanwhile
    // leaves the finished board in place.
    this.service.data.locked = isOver;
    this.service.settleDraw();
    AwardResultView.alert({ awardList: AwardItem.generate(draw.resultAwards) }, () => {
      // Comes before the check for removal, so a grand prize is announced even if the screen has
      // closed under the window.
      if (hornId) this.announce(hornId, draw);
      if (this.removed) return;
      this.draw = null;
      if (isOver) view.reset();
    });
  }

  /**
   * Names only the first of the awards, so the list must not be empty.
   */
  private announce(hornId: number, { resultAwards: [{ id, num }] }: RingDraw): void {
    const text = TextUtil.getItemShowText(Item.createBy(id, num));
    // The name is the player's own text, and is escaped so that it cannot act as markup in the
    // announcement.
    this.getService(HornService).announce(hornId, TextUtil.escape(GameData.profile.name), text);
  }
}
