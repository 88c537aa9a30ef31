/*
 * Turns each way out of the result popup into one notice for the flight's mediator and then
 * removes itself; closeHandler is overridden so that closing without a choice counts as leaving
 * the game.
 */
import { AbstractPopupMediator } from '@/view';
import type { AirWarResultView } from './AirWarResultView';

export class AirWarResultViewMediator extends AbstractPopupMediator<AirWarResultView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.exitBtn.on('click', this, this.closeHandler);
    view.againBtn.on('click', this, () => this.leave('SMALL_GAME_AGAIN'));
    view.confirmBtn.on('click', this, () => this.leave('SMALL_GAME_NEXT'));
  }

  override closeHandler(): void {
    this.leave('SMALL_GAME_EXIT');
  }

  private leave(notice: 'SMALL_GAME_EXIT' | 'SMALL_GAME_AGAIN' | 'SMALL_GAME_NEXT'): void {
    this.notify(notice);
    this.removeMediator(this);
  }
}
