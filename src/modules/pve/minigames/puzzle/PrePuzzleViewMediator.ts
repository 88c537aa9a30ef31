import { openPopup } from '@/view';
import { PreLoginGameMediator } from '../PreLoginGameMediator';
import type { PrePuzzleView } from './PrePuzzleView';
import { PuzzleFinishView } from './PuzzleFinishView';
import { PuzzleFinishViewMediator } from './PuzzleFinishViewMediator';

export class PrePuzzleViewMediator extends PreLoginGameMediator<PrePuzzleView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('PUZZLE_FINISH', this, this.finish);
  }

  private finish(): void {
    const { view } = this;
    view.board.close();
    const next = () => !view.destroyed && view.onNext();
    openPopup(PuzzleFinishViewMediator, PuzzleFinishView, view.puzzleTemplate!, next);
  }
}
