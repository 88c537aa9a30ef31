import { dressTitle, PuzzleBoard } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { PuzzleTemplate } from '@/conf/mini/mini';
import { AbstractPopup } from '@/view';
import type { PuzzleContext } from '../../commands';
import type layout from './PuzzleView.layout';

export interface PuzzleView extends Named<typeof layout> {}

/** A picture to put together, without a clock. Each place shows in grey what belongs there. */
export class PuzzleView extends AbstractPopup {
  readonly board = new PuzzleBoard({ hint: 'grey' });
  readonly puzzleTemplate: PuzzleTemplate | null;

  constructor(private readonly context: PuzzleContext) {
    super(true);
    this.puzzleTemplate = GameConfig.getPuzzleTemplate(context.puzzleTemplateId);
    // A piece that slips from the finger closes nothing.
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    dressTitle(this, this.context.title);
    this.boardBox.addChild(this.board);
    if (this.puzzleTemplate) this.board.setPuzzle(this.puzzleTemplate);
  }
}
