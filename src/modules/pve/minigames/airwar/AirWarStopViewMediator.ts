/*
 * Turns the three ways out of the pause into notices. Each ends in `leave`, which removes this
 * mediator before it tells which way was taken.
 */
import { AbstractPopupMediator } from '@/view';
import type { AirWarStopView } from './AirWarStopView';

export class AirWarStopViewMediator extends AbstractPopupMediator<AirWarStopView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.exitBtn.on('click', this, () => this.leave('SMALL_GAME_EXIT'));
    view.restartBtn.on('click', this, () => this.leave('SMALL_GAME_AGAIN'));
    // Comes when the count has run out, not with the click on `backBtn`.
    view.on('GAME_CONTINUE', this, () => this.leave('SMALL_GAME_CONTINUE'));
  }

  private leave(notice: 'SMALL_GAME_EXIT' | 'SMALL_GAME_AGAIN' | 'SMALL_GAME_CONTINUE'): void {
    this.removeMediator(this);
    this.notify(notice);
  }
}
