import { LuckyWheelViewMediator } from './LuckyWheelViewMediator';

/** Drives a wheel that is a page of a hub, which has the way back. */
export class LuckyWheelPageMediator extends LuckyWheelViewMediator {
  override readonly isFullPopup = false;

  override onRegister(): void {
    this.view.barBox.visible = false;
    super.onRegister();
    this.service.getLuckyWheelInfo();
  }
}
