import { RechargeLotteryViewMediator } from './RechargeLotteryViewMediator';

/** Drives a ring that is a page of a hub, which has the way back. */
export class RechargeLotteryPageMediator extends RechargeLotteryViewMediator {
  override readonly isFullPopup = false;

  override onRegister(): void {
    this.view.barBox.visible = false;
    super.onRegister();
  }
}
