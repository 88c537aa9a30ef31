import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import type { ArtifactBagView } from './ArtifactBagView';

export class ArtifactBagViewMediator extends AbstractPopupMediator<ArtifactBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('ITEM_CLICK', this, (item: Item) => this.notify('ITEM_OPEN_INFO', item));
  }
}
