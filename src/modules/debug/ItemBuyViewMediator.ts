import { AbstractPopupMediator } from '@/view';
import type { ItemBuyView } from './ItemBuyView';
import { MagicCodeService } from './MagicCodeService';

export class ItemBuyViewMediator extends AbstractPopupMediator<ItemBuyView> {
  override onRegister(): void {
    super.onRegister();
    this.view.buyBtn.on('click', this, this.buy);
  }

  private buy(): void {
    const { item, buyCount } = this.view;
    this.getService(MagicCodeService).addItem(item.templateId, buyCount);
    this.removeMediator(this);
  }
}
