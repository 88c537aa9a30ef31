import { TipsView } from '@/core/ui';
import { ItemService } from '@/model/service/common/item/ItemService';
import { AbstractPopupMediator } from '@/view';
import type { CollectionResolveView } from './CollectionResolveView';

export class CollectionResolveViewMediator extends AbstractPopupMediator<CollectionResolveView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.resolveBtn.on('click', this, this.onResolve);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('COLLECTION_SET_RESOLVE_SUCC', () => this.view.setResolve());
  }

  private onResolve(): void {
    const fragments = this.view.resolveItemList;
    if (fragments.length) this.getService(ItemService).resolveCollectionFragment(fragments.map(({ id }) => id));
    else TipsView.showAlert('沒有可回收的古董碎片');
  }
}
