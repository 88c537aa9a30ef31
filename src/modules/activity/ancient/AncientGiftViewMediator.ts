import { ActivityId } from '@/conf/activity/ActivityId';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { AncientService } from '@/model/service/activity/circle/AncientService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import { askForTools } from '../shared/LuckyWheelGiftViewItem';
import type { AncientGiftView } from './AncientGiftView';

export class AncientGiftViewMediator extends ActivityScreenMediator<AncientGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;
  protected override readonly activityId = ActivityId.ANCIENT;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_LUCKY_BUY', this, (gift: LuckyWheelGift) =>
      askForTools(gift, () => this.getService(AncientService).buyGift(gift)),
    );
    view.draw();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ANCIENT_GIFT_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
