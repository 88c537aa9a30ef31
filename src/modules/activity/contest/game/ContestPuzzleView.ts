import { PuzzleBoard } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { PuzzleTemplate } from '@/conf/mini/mini';
import { GameData } from '@/model/meta/GameData';
import { ContestGameView, type GameLook } from './ContestGameView';

const ITEM = 10300022;
const GAP = 4;

/** The hunters' small game: a picture to put together. */
export class ContestPuzzleView extends ContestGameView {
  readonly info = GameData.contestData.puzzleInfo;
  readonly board = new PuzzleBoard({ gap: GAP });
  puzzleTemplate!: PuzzleTemplate;

  constructor() {
    const rules: GameLook['rules'] = ['點擊拖動下方的圖片放入上方格子中', '規定時間內所有圖片位置正確則挑戰成功'];
    // Above so high a board nobody can be seen.
    super({ rules, item: ITEM, picture: 'daily_bg.jpg' });
  }

  override createChildren(): void {
    super.createChildren();
    this.infoBg.addChild(this.board);
    this.drawPuzzle();
  }

  protected override get boardHeight(): number {
    return this.board.height;
  }

  /** Shows the picture of the next round as a whole. */
  drawPuzzle(): void {
    this.puzzleTemplate =
      GameConfig.getPuzzleTemplate(GameData.contestData.puzzleId) ?? GameConfig.getSheetList('puzzle', 'id')[0];
    this.board.preview(this.puzzleTemplate);
  }
}
