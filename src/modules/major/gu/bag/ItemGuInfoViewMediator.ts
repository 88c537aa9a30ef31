import type { Notice } from '@/core/mvc';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import type { ItemGuInfoView } from './ItemGuInfoView';

export class ItemGuInfoViewMediator extends AbstractPopupMediator<ItemGuInfoView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.lockBtn.on('click', this, this.updateLock);
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showItem(view.item));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REQUEST_REFUSED', ({ data }: Notice<'REQUEST_REFUSED'>) => {
      if (data.method === 'lockItem') this.view.draw();
    });
  }

  /** The button turns at once. What the server makes of it follows with the item. */
  private updateLock(): void {
    const { item } = this.view;
    this.view.showLock(!item.lock);
    this.getService(ItemService).lockItem(item.id);
  }
}
