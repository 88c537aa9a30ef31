import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Place } from '@/core/ui';
import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import type { PuzzleBlock } from './PuzzleBlock';
import { PuzzleViewItem } from './PuzzleViewItem';

const GREY_ALPHA = 0.55;
const SETTLE = { scale: 1.08, ms: 140 };

/** What a cell shows of the piece that belongs there, while it is empty. */
export type PuzzleHint = 'none' | 'grey' | 'full';

/** A cell of the board. */
export class PuzzleGrid extends Sprite {
  puzzleBlock: PuzzleBlock | null = null;
  private readonly hintView = this.addChild(new Sprite());
  private readonly pieceView = this.addChild(new PuzzleViewItem(false));

  /** `num`: from 1, in rows. */
  constructor(readonly num: number) {
    super();
  }

  setData(templateId: number, width: number, hint: PuzzleHint): void {
    this.size(width, width);
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, 'well', 0, 0, width, width);
    this.hintView.graphics.clear();
    drawPicture(this.hintView.graphics, AssetsUtil.getMazePuzzleUrl(templateId, this.num), 0, 0, width, width);
    this.showHint(hint);
    this.setPuzzleViewData(null);
  }

  showHint(hint: PuzzleHint): void {
    const { hintView } = this;
    hintView.visible = hint !== 'none';
    hintView.gray = hint === 'grey';
    hintView.alpha = hint === 'grey' ? GREY_ALPHA : 1;
  }

  setPuzzleViewData(block: PuzzleBlock | null): void {
    const { pieceView } = this;
    this.puzzleBlock = block;
    pieceView.dataSource = block;
    pieceView.visible = !!block;
  }

  /** The piece falls into its place. */
  settle(): void {
    const { pieceView, width } = this;
    const { scale, ms } = SETTLE;
    const off = (width * (1 - scale)) / 2;
    this.parent?.setChildIndex(this, this.parent.numChildren - 1);
    pieceView.pos(off, off).scale(scale);
    Tween.to(pieceView, { x: 0, y: 0, scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(ms), Ease.sineOut, null, 0, true);
  }

  /** A place among the cells; the edges belong to the cell. */
  inGrid({ x, y }: Place): boolean {
    const [dx, dy] = [x - this.x, y - this.y];
    return dx >= 0 && dy >= 0 && dx <= this.width && dy <= this.height;
  }

  /** The number of the piece that lies here; 0 for none. */
  getPutBlockNum(): number {
    return this.puzzleBlock?.num ?? 0;
  }

  isSolved(): boolean {
    return this.getPutBlockNum() === this.num;
  }
}
