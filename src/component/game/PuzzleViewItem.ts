import { Dispatcher, drawPicture, pointer, Stage } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ListCell } from '../list/ListCell';
import type { PuzzleBlock } from './PuzzleBlock';

/** A finger that moves less is tapping. */
const SLACK = 8;

/** A piece, in a cell of the board or among those that wait. A finger that pulls it out raises "PUZZLE_PICK" with itself. */
export class PuzzleViewItem extends ListCell<PuzzleBlock> {
  /** In the list of waiting pieces, which the finger also scrolls aside. */
  static readonly BLOCK_WIDTH_LIST_ITEM = 108;

  private pressX = 0;
  private pressY = 0;

  constructor(private readonly isWaiting = true) {
    super();
    this.size(PuzzleViewItem.BLOCK_WIDTH_LIST_ITEM, PuzzleViewItem.BLOCK_WIDTH_LIST_ITEM);
    this.on('mousedown', this, this.onPress);
  }

  protected draw({ template, num, size }: PuzzleBlock): void {
    this.size(size, size);
    this.graphics.clear();
    drawPicture(this.graphics, AssetsUtil.getMazePuzzleUrl(template.id, num), 0, 0, size, size);
  }

  private onPress(): void {
    this.pressX = Stage.mouseX;
    this.pressY = Stage.mouseY;
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.once('mouseup', this, this.letGo);
  }

  private letGo(): void {
    Stage.root.off('mousemove', this, this.onMove);
    Stage.root.off('mouseup', this, this.letGo);
  }

  private onMove(): void {
    const aside = Math.abs(Stage.mouseX - this.pressX);
    const up = this.pressY - Stage.mouseY;
    if (Math.max(aside, Math.abs(up)) < SLACK) return;
    this.letGo();
    if (this.isWaiting && up < aside) return;
    if (this.dataSource && pointer.claim(this)) Dispatcher.dispatch(this, 'PUZZLE_PICK', this);
  }
}
