import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import type { LuckyWheelGiftCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import { askForTools } from '../shared/LuckyWheelGiftViewItem';
import type { LuckyWheelGiftView } from './LuckyWheelGiftView';
import { activityOf, serviceOf } from './wheelOf';

export class LuckyWheelGiftViewMediator extends ActivityScreenMediator<LuckyWheelGiftView, LuckyWheelGiftCmd> {
  override closeOtherPopup = false;
  override hideRes = true;

  protected override get activity() {
    return activityOf(this.command.context);
  }

  private get service() {
    return serviceOf(this.command.context);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.setData(this.service.data);
    this.view.on('E_LUCKY_BUY', this, (gift: LuckyWheelGift) => askForTools(gift, () => this.service.buyGift(gift)));
  }
}
