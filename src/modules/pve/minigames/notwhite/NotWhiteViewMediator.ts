/*
 * Runs the white tiles in play: a NotWhiteRound leads from the end of each round to its result,
 * and the skip button closes the view.
 */
import { GameData } from '@/model/meta/GameData';
import { PveService } from '@/model/service/pve/pve/PveService';
import { AbstractFullPopupMediator } from '@/view';
import { NotWhiteRound } from './NotWhiteRound';
import type { NotWhiteView } from './NotWhiteView';

/** White tiles at the start of play. The player has entered no scene yet. */
export class NotWhiteViewMediator extends AbstractFullPopupMediator<NotWhiteView> {
  override closeWhenFullPopup = false;
  override showSceneWhenClose = true;
  private round!: NotWhiteRound;

  override onRegister(): void {
    super.onRegister();
    this.view.skipBtn.on('click', this.view, this.view.onClose);
    this.round = new NotWhiteRound(this.view);
  }

  override onRemove(): void {
    // The round listens at the Facade and may have a timer running; both would otherwise outlive
    // the view.
    this.round.end();
    super.onRemove();
  }

  override closeHandler(): void {
    super.closeHandler();
    // Whoever is in no scene yet is sent on to enter one after the game.
    if (!GameData.pveData.currScene) this.getService(PveService).checkEnterScene(false);
  }
}
