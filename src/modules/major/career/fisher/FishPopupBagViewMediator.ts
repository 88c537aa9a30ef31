import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import { walkTo } from '../walkTo';
import type { FishPopupBagView } from './FishPopupBagView';
import { BUYER } from './fisher';

export class FishPopupBagViewMediator extends AbstractPopupMediator<FishPopupBagView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.itemData.getItemPacks(view.packIndexes));
    view.saleBtn.on('click', this, () => walkTo(BUYER));
    view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }
}
