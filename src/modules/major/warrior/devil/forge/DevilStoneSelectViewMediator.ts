import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import { DevilMirageCmd } from '../../../commands';
import type { DevilStoneSelectView } from './DevilStoneSelectView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The stone that was chosen for the forge. */
    DEVIL_STONE_FORGE_SELECT: Item;
  }
}

export class DevilStoneSelectViewMediator extends AbstractPopupMediator<DevilStoneSelectView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('ITEM_CLICK', this, (item: Item) => {
      this.notify('DEVIL_STONE_FORGE_SELECT', item);
      this.closeHandler();
    });
    view.pathBtn.on('click', this, () => {
      this.closeHandler();
      DevilMirageCmd.start();
    });
  }
}
