import type { ButtonTabData } from '@/component';
import type { MergeGiftTemplate } from '@/conf/activity/activity';
import { GameData } from '@/model/meta/GameData';
import { MERGE_GIFTS_SEEN, MergeGiftService } from '@/model/service/activity/merge/MergeGiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { MergeGiftView } from './MergeGiftView';

export class MergeGiftViewMediator extends AbstractPopupMediator<MergeGiftView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<MergeGiftTemplate>) => view.setGift(tab.data));
    view.setData(GameData.profile.activityData.mergeGifts);
    view.buyBtn.on('click', this, this.onBuyBtnClick);
    this.endReminder(MERGE_GIFTS_SEEN, () => this.getService(MergeGiftService).checkTip());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MERGE_GIFT_BATCH_UPDATE', () =>
      this.view.showPacks(GameData.profile.activityData.mergeGifts.getCurrMergeGiftList()),
    );
  }

  private onBuyBtnClick(): void {
    const { gift } = this.view;
    const good = gift?.getShopItemTemplate();
    if (good) this.getService(PaymentService).recharge(good);
    else if (gift) this.getService(MergeGiftService).buyMergeGift(gift.id);
  }
}
