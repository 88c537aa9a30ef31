import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpHurtAwardView } from './WarriorUpHurtAwardView';

export class WarriorUpHurtAwardViewMediator extends WarriorUpPopupMediator<WarriorUpHurtAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_RECEIVE', this, (awardId: number) => this.event.receiveHurtAward(view.upType.templateId, awardId));
  }
}
