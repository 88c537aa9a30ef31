import { FundService } from '@/model/service/activity/packs/FundService';
import { AbstractPopupMediator } from '@/view';
import type { FundGiftChooseView } from './FundGiftChooseView';

export class FundGiftChooseViewMediator extends AbstractPopupMediator<FundGiftChooseView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CHOOSE', this, (index: number) => {
      this.getService(FundService).receiveFundGift(view.day.template!.id, index);
      this.removeMediator(this);
    });
  }
}
