import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { GuBagView } from './GuBagView';
import { ItemGuInfoView } from './ItemGuInfoView';
import { ItemGuInfoViewMediator } from './ItemGuInfoViewMediator';

export class GuBagViewMediator extends AbstractPopupMediator<GuBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('ITEM_CLICK', this, (item: Item) => openPopup(ItemGuInfoViewMediator, ItemGuInfoView, item));
  }
}
