import type { Button } from '@/engine';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import type { ItemWeaponInfoView } from './ItemWeaponInfoView';

export class ItemWeaponInfoViewMediator extends AbstractPopupMediator<ItemWeaponInfoView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { item, context } = view;
    this.leaveBy(view.strengthenBtn, context.strengthen);
    this.leaveBy(view.wearBtn, context.wear);
    this.leaveBy(view.unequipBtn, context.unequip);
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showItem(item));
    view.lockBtn.on('click', this, () => {
      // The button tells the new state at once, and then what the server says.
      view.showLock(!item.lock);
      this.getService(ItemService).lockItem(item.id);
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'lockItem' && this.view.draw());
  }

  override onReconnected(): void {
    this.closeHandler();
  }

  private leaveBy(button: Button, action: () => void): void {
    button.on('click', this, () => {
      this.closeHandler();
      action();
    });
  }
}
