import { PuzzleBoard, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { PuzzleTemplate } from '@/conf/mini/mini';
import { AbstractFullPopup } from '@/view';
import type layout from './PrePuzzleView.layout';

export interface PrePuzzleView extends Named<typeof layout> {}

/** One picture after the other to put together, before the login. */
export class PrePuzzleView extends AbstractFullPopup {
  readonly board = new PuzzleBoard({ hint: 'grey' });
  puzzleTemplate: PuzzleTemplate | null = null;

  constructor(private pointId: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.boardBox.addChild(this.board);
    writeIn(this.ruleBox, '將碎片拖到正確的位置，拼出完整的圖畫！', { on: 'dark', size: 26, align: 'center' });
    this.start();
  }

  /** To the next picture. After the last one that comes again. */
  onNext(): void {
    this.pointId = GameConfig.getSmallGameTemplate(this.pointId)?.nextId || this.pointId;
    this.start();
  }

  private start(): void {
    this.puzzleTemplate = GameConfig.getPuzzleTemplate(GameConfig.getSmallGameTemplate(this.pointId)?.gameId ?? 0);
    if (this.puzzleTemplate) this.board.setPuzzle(this.puzzleTemplate);
    this.board.mouseEnabled = true;
  }
}
