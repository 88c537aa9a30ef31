import { ActivityId } from '@/conf/activity/ActivityId';
import type { MakeGift } from '@/model/meta/circle/MakeGift';
import { MakeGiftSlot } from '@/model/meta/circle/MakeGiftSlot';
import { GameData } from '@/model/meta/GameData';
import { CircleMakeGiftService } from '@/model/service/activity/circle/CircleMakeGiftService';
import { openPopup } from '@/view';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { CircleMakeGiftBuyView } from './CircleMakeGiftBuyView';
import { CircleMakeGiftBuyViewMediator } from './CircleMakeGiftBuyViewMediator';
import { CircleMakeGiftInfoView } from './CircleMakeGiftInfoView';
import { CircleMakeGiftInfoViewMediator } from './CircleMakeGiftInfoViewMediator';
import type { CircleMakeGiftView } from './CircleMakeGiftView';

const SEEN = 'LOCAL_CIRCLE_MAKE_GIFT_TIP';

export class CircleMakeGiftViewMediator extends ActivityScreenMediator<CircleMakeGiftView> {
  protected override readonly activityId = ActivityId.CIRCLE_MAKE_GIFT;
  /** Since the page was opened. An empty answer isn't asked for again. */
  private hasAsked = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_MAKE', this, this.onMakeGift);
    view.on('MAKE_AWARD', this, this.onMakeGiftAward);
    view.on('E_BUY', this, this.onBuyGift);
    this.endReminder(SEEN, () => this.getService(CircleMakeGiftService).checkTip());
    this.getGiftTemplate();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CIRCLE_MAKE_GIFT_GET_DATA', this.getGiftTemplate);
  }

  /** Another tap on the tab: the packs may have got lost on their way. */
  override onStartAgain(): void {
    this.hasAsked = false;
    this.getGiftTemplate();
  }

  private getGiftTemplate(): void {
    const { circleActivityData: data } = GameData;
    if (!this.activity?.isRunning()) return;
    if (data.makeGiftList.length && data.makeGiftOtherAwardList.length) this.view.setData(data);
    else if (!this.hasAsked) {
      this.hasAsked = true;
      this.getService(CircleMakeGiftService).getMakeGiftTemplate();
    }
  }

  private onMakeGift(gift: MakeGift): void {
    const empty = gift.selectAwardList.find(({ otherAwardId }) => !otherAwardId);
    this.openChoice(gift, empty);
  }

  private onMakeGiftAward(slot: MakeGiftSlot): void {
    const gift = GameData.circleActivityData.getMakeGiftByGroup(slot.giftGroup);
    if (gift) this.openChoice(gift, slot);
  }

  private openChoice(gift: MakeGift, slot?: MakeGiftSlot): void {
    slot?.addFlag(MakeGiftSlot.FLAG_SELECTED);
    openPopup(CircleMakeGiftInfoViewMediator, CircleMakeGiftInfoView, gift);
  }

  private onBuyGift(gift: MakeGift): void {
    openPopup(CircleMakeGiftBuyViewMediator, CircleMakeGiftBuyView, gift);
  }
}
