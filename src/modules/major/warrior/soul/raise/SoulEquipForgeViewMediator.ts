import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { ResultMediator } from '../../ResultMediator';
import { SoulEquipForgeResultView } from './SoulEquipForgeResultView';
import type { SoulEquipForgeView } from './SoulEquipForgeView';
import { SoulEquipWashResultView, SoulEquipWashResultViewMediator } from './SoulEquipWashResultView';

export class SoulEquipForgeViewMediator extends AbstractPopupMediator<SoulEquipForgeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(SoulEquipService);
    view.forgeBtn.on('click', this, () => this.canPay() && service.soulEquipForge(view.equip.id));
    view.washBtn.on('click', this, () => this.canPay() && service.soulEquipWash(view.equip.id));
    view.resetBtn.on('click', this, () => service.getSoulEquipRest(view.equip));
    view.offerBtn.on('click', this, this.showOffer);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SOUL_EQUIP_FORGE_SUCC', this.onForged);
    this.onNotify('SOUL_EQUIP_WASH_SUCC', ({ data: itemId }) => itemId === this.view.equip.id && this.showOffer());
  }

  private canPay(): boolean {
    return GameUtil.checkItemConsumeList(this.view.costs, true, true);
  }

  private onForged({ data: { soulEquip } }: Notice<'SOUL_EQUIP_FORGE_SUCC'>): void {
    TipsView.showEffect('soul_equip_forge', this.view.itemBox, 0, 0);
    openPopup(ResultMediator, SoulEquipForgeResultView, soulEquip);
  }

  private showOffer(): void {
    this.removeMediatorByType(SoulEquipWashResultViewMediator);
    openPopup(SoulEquipWashResultViewMediator, SoulEquipWashResultView, this.view.soulEquip);
  }
}
