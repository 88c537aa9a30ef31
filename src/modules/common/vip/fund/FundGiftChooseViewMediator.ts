import { CommonActivityService } from '@/model/service/activity/CommonActivityService';
import { AbstractPopupMediator } from '@/view';
import type { FundGiftChooseView } from './FundGiftChooseView';

export class FundGiftChooseViewMediator extends AbstractPopupMediator<FundGiftChooseView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CHOOSE', this, (index: number) => {
      this.getService(CommonActivityService).receiveFundGift(view.day.template!.id, index);
      this.removeMediator(this);
    });
  }
}
