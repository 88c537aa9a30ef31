import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import type { BagListView } from './BagListView';

export class BagListViewMediator extends AbstractPopupMediator<BagListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.itemData.getItemPacks(view.packIndexes));
    view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PROFILE_LEVEL_UP', () => this.view.refresh());
  }
}
