import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import type { FishPopupBagCmd } from '../../commands';
import { walkTo } from '../walkTo';
import type { FishPopupBagView } from './FishPopupBagView';
import { BUYER } from './fisher';
import { STAY } from './fishWords';

export class FishPopupBagViewMediator extends AbstractPopupMediator<FishPopupBagView, FishPopupBagCmd> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.itemData.getItemPacks(view.packIndexes));
    view.saleBtn.on('click', this, () => (this.command.context?.() ? TipsView.showAlert(STAY) : walkTo(BUYER)));
    view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }
}
