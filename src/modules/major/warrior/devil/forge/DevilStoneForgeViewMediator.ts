import type { Notice } from '@/core/mvc';
import { DevilService } from '@/model/service/common/devil/DevilService';
import { AbstractPopupMediator } from '@/view';
import { DevilStoneSelectCmd } from '../../../commands';
import type { DevilStoneForgeView } from './DevilStoneForgeView';

export class DevilStoneForgeViewMediator extends AbstractPopupMediator<DevilStoneForgeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    for (const way of [view.stoneBox, view.selectBtn, view.switchBtn]) {
      way.on('click', this, () => DevilStoneSelectCmd.start());
    }
    view.forgeBtn.on('click', this, () => {
      if (view.selectItem) this.getService(DevilService).forgeDevilStone(view.selectItem.id);
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEVIL_STONE_FORGE_SELECT', ({ data }: Notice<'DEVIL_STONE_FORGE_SELECT'>) =>
      this.view.refreshSelect(data),
    );
  }
}
