import type { CreditTemplate } from '@/conf/favor/favor';
import { GameData } from '@/model/meta/GameData';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { AbstractPopupMediator } from '@/view';
import type { FavorCreditView } from './FavorCreditView';

export class FavorCreditViewMediator extends AbstractPopupMediator<FavorCreditView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.creditData);
    view.on('RECEIVE', this, ({ id }: CreditTemplate) => this.getService(FavorService).receiveCreditAward(id));
  }
}
