import { TipsView } from '@/core/ui';
import { ItemService } from '@/model/service/common/item/ItemService';
import { AbstractPopupMediator } from '@/view';
import type { DevilStoneResolveView } from './DevilStoneResolveView';

export class DevilStoneResolveViewMediator extends AbstractPopupMediator<DevilStoneResolveView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.resolveBtn.on('click', this, this.onResolve);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEVIL_SET_RESOLVE_SUCC', () => this.view.setResolve());
  }

  private onResolve(): void {
    const stones = this.view.resolveItemList;
    if (stones.length) this.getService(ItemService).resolveDevilStone(stones.map(({ id }) => id));
    else TipsView.showAlert('沒有可分解的魄晶');
  }
}
