import { ElementPointService } from '@/model/service/pve/trial/ElementPointService';
import { AbstractPopupMediator } from '@/view';
import type { ElementPointAwardView } from './ElementPointAwardView';

export class ElementPointAwardViewMediator extends AbstractPopupMediator<ElementPointAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_RECEIVE', this, (tier: number) => this.getService(ElementPointService).receiveElementTierAllAward(tier));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELEMENT_POINT_AWARD_UPDATE', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    this.view.onUpdate();
  }
}
