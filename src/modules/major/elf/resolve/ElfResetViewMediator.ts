import { ItemService } from '@/model/service/common/item/ItemService';
import { AbstractPopupMediator } from '@/view';
import type { ElfResetView } from './ElfResetView';

export class ElfResetViewMediator extends AbstractPopupMediator<ElfResetView> {
  override onRegister(): void {
    super.onRegister();
    this.view.resetBtn.on('click', this, this.onReset);
  }

  private onReset(): void {
    this.getService(ItemService).elfReset(this.view.item.id);
    this.closeHandler();
  }
}
