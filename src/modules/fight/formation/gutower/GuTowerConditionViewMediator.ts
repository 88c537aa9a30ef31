/*
 * Closes the popup on either button. Attacking, by click or by the end of the countdown, also
 * tells the formation to start.
 */
import { AbstractPopupMediator } from '@/view';
import type { GuTowerConditionView } from './GuTowerConditionView';

export class GuTowerConditionViewMediator extends AbstractPopupMediator<GuTowerConditionView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.formationBtn.on('click', this, () => this.closeHandler());
    view.attackBtn.on('click', this, this.attack);
    view.on('E_GU_TOWER_AUTO_FIGHT', this, this.attack);
  }

  override listNotify(): void {
    super.listNotify();
    // The formation has gone.
    this.onNotify('GU_TOWER_FORMATION_RETURN', () => this.closeHandler());
  }

  private attack(): void {
    // Closes before telling, because the start may put up a question or a hint of its own.
    this.closeHandler();
    this.notify('GU_TOWER_CONDITION_ATTACK');
  }
}
