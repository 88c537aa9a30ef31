import type { Item } from '@/model/meta/item/Item';
import { CollectionService } from '@/model/service/common/devil/CollectionService';
import { CollectionRecycleResultCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { CollectionBagView } from './CollectionBagView';

export class CollectionBagViewMediator extends AbstractPopupMediator<CollectionBagView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.recycleBtn.on('click', this, () => this.getService(CollectionService).fastResolveCollection());
    view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('COLLECTION_FAST_RECYCLE', ({ data }) => CollectionRecycleResultCmd.start(data));
  }
}
