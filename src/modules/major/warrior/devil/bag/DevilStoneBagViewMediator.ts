import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import type { DevilStoneBagView } from './DevilStoneBagView';

export class DevilStoneBagViewMediator extends AbstractPopupMediator<DevilStoneBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }
}
