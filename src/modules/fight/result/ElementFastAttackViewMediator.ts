import { FastAttackViewMediator } from './FastAttackViewMediator';

export class ElementFastAttackViewMediator extends FastAttackViewMediator {
  override onRemove(): void {
    super.onRemove();
    this.notify('ELEMENT_POINT_REFRESH');
  }
}
