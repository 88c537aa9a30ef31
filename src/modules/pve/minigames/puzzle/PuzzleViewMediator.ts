import { runCallback } from '@/engine';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { PuzzleCmd } from '../../commands';
import { PuzzleFinishView } from './PuzzleFinishView';
import { PuzzleFinishViewMediator } from './PuzzleFinishViewMediator';
import type { PuzzleView } from './PuzzleView';

export class PuzzleViewMediator extends AbstractPopupMediator<PuzzleView, PuzzleCmd> {
  override lockMazePoint = true;
  override hidePveSceneContent = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('PUZZLE_FINISH', this, this.finish);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAZE_FINISH_GAME', () => this.removeMediator(this));
  }

  /** Left before it was whole. */
  override onRemove(): void {
    if (!this.view.board.checkPuzzleFinish()) runCallback(this.command.context.callback, false);
    super.onRemove();
  }

  /** The gate hears of it at once, whoever asked when the player has seen the picture. */
  private finish(): void {
    const { callback, gate } = this.command.context;
    this.view.board.close();
    if (gate) this.notify('MazePuzzleFinishView', gate);
    openPopup(PuzzleFinishViewMediator, PuzzleFinishView, this.view.puzzleTemplate!, () => {
      if (!this.removed) this.removeMediator(this);
      runCallback(callback, true);
    });
  }
}
