import { openPopup } from '@/view';
import { ContestBoardViewMediator } from './ContestBoardViewMediator';
import { ContestPuzzleFinishView } from './ContestPuzzleFinishView';
import { ContestPuzzleFinishViewMediator } from './ContestPuzzleFinishViewMediator';
import type { ContestPuzzleView } from './ContestPuzzleView';

export class ContestPuzzleViewMediator extends ContestBoardViewMediator<ContestPuzzleView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('PUZZLE_FINISH', this, () => this.endRound(true));
  }

  protected open(): void {
    this.view.board.open();
  }

  protected close(): void {
    this.view.board.close();
  }

  protected renew(): void {
    this.view.drawPuzzle();
  }

  /** The whole picture is the award that all see. */
  protected override showResult(isWon: boolean): void {
    const { puzzleTemplate } = this.view;
    if (isWon) openPopup(ContestPuzzleFinishViewMediator, ContestPuzzleFinishView, puzzleTemplate);
    else super.showResult(false);
  }
}
