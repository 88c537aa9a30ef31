/*
 * Opens the purchase popup for the item that the catalogue's ITEM_CLICK carries. The view only
 * raises the event and knows nothing of the popup.
 */
import type { Item } from '@/model/meta/item/Item';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { ItemBuyView } from './ItemBuyView';
import { ItemBuyViewMediator } from './ItemBuyViewMediator';
import type { ToolShopView } from './ToolShopView';

export class ToolShopViewMediator extends AbstractFullPopupMediator<ToolShopView> {
  override onRegister(): void {
    this.view.on('ITEM_CLICK', this, (item: Item) => openPopup(ItemBuyViewMediator, ItemBuyView, item));
    super.onRegister();
  }
}
