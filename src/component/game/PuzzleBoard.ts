import type { Named } from '@/component/layout';
import type { PuzzleTemplate } from '@/conf/mini/mini';
import type { Place } from '@/core/ui';
import { Dispatcher, Point, Stage, View } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { gameSounds } from './gameSounds';
import { PuzzleBlock } from './PuzzleBlock';
import type layout from './PuzzleBoard.layout';
import { PuzzleGrid, type PuzzleHint } from './PuzzleGrid';
import { PuzzleViewItem } from './PuzzleViewItem';

/** A waiting piece that is being dragged shows its place. */
const TAKEN_ALPHA = 0.25;
const SCROLL_MS = 180;

export interface PuzzleLook {
  /** Between two cells. */
  gap?: number;
  hint?: PuzzleHint;
}

export interface PuzzleBoard extends Named<typeof layout> {}

/** A picture to put together, with the pieces that still lie beside the board. Raises "PUZZLE_FINISH" once it is whole. */
export class PuzzleBoard extends View {
  /** Index i holds cell i + 1. Those of a larger picture before are hidden at the end. */
  readonly gridList: PuzzleGrid[] = [];
  private readonly gap: number;
  private readonly hint: PuzzleHint;
  private template: PuzzleTemplate | null = null;
  /** What the finger carries, and the place from which it was taken. */
  private dragged: { figure: PuzzleViewItem; source: PuzzleViewItem } | null = null;

  constructor({ gap = 0, hint = 'none' }: PuzzleLook = {}) {
    super();
    this.gap = gap;
    this.hint = hint;
    this.createView('PuzzleBoard');
    const { puzzleList } = this;
    puzzleList.itemRender = PuzzleViewItem;
    this.leftBtn.on('click', this, this.onSwitchBlockList, [-1]);
    this.rightBtn.on('click', this, this.onSwitchBlockList, [1]);
    this.on('PUZZLE_PICK', this, this.pick);
    this.on('undisplay', this, this.letGo);
  }

  /** Shows a picture as a whole, until the board opens. */
  preview(template: PuzzleTemplate): void {
    this.setPuzzle(template, 'full');
    this.puzzleList.visible = this.leftBtn.visible = this.rightBtn.visible = this.mouseEnabled = false;
  }

  open(): void {
    for (const grid of this.grids) grid.showHint(this.hint);
    this.puzzleList.visible = this.mouseEnabled = true;
    this.setBlocks(this.puzzleList.array);
  }

  /** Takes no more moves. What the finger carries falls back. */
  close(): void {
    this.letGo();
    this.mouseEnabled = false;
  }

  /** Begins anew with a picture: the board is empty, and all pieces lie beside it in any order. */
  setPuzzle(template: PuzzleTemplate, hint = this.hint): void {
    this.letGo();
    this.template = template;
    const { level } = template;
    const width = this.blockWidth;
    for (let i = 0; i < Math.max(level * level, this.gridList.length); i++) {
      const grid = (this.gridList[i] ??= this.gridView.addChild(new PuzzleGrid(i + 1)));
      grid.visible = i < level * level;
      if (!grid.visible) continue;
      grid.pos((i % level) * (width + this.gap), Math.floor(i / level) * (width + this.gap));
      grid.setData(template.id, width, hint);
    }
    this.setBlocks(ArrayUtil.random(this.grids.map(({ num }) => this.blockOf(num))));
    this.puzzleList.scrollTo(0);
  }

  /** Puts a piece into a cell. One that comes from beside the board needs a free cell, two on the board change places. */
  addBlockToPos(num: number, pos: number): void {
    const target = this.gridList[pos - 1];
    const from = this.grids.find((grid) => grid.getPutBlockNum() === num);
    const resident = target.puzzleBlock;
    if (resident && !from) return;
    const block = from?.puzzleBlock ?? new PuzzleBlock(this.template!, num, this.blockWidth);
    from?.setPuzzleViewData(resident);
    target.setPuzzleViewData(block);
    target.settle();
    if (!from) this.setBlocks(this.puzzleList.array.filter((waiting: PuzzleBlock) => waiting.num !== num));
    SoundUtil.playTemplate(gameSounds.place);
    if (this.checkPuzzleFinish()) Dispatcher.dispatch(this, 'PUZZLE_FINISH');
  }

  /** Takes a piece off the board. */
  removeBlock(num: number): void {
    const from = this.grids.find((grid) => grid.getPutBlockNum() === num);
    SoundUtil.playTemplate(gameSounds.back);
    if (!from) return;
    from.setPuzzleViewData(null);
    this.setBlocks([this.blockOf(num), ...this.puzzleList.array]);
    this.puzzleList.scrollTo(0);
  }

  checkPuzzleFinish(): boolean {
    return this.grids.length > 0 && this.grids.every((grid) => grid.isSolved());
  }

  /** The finger loses what it carries: that lies where it was. */
  private letGo(): void {
    const { dragged } = this;
    if (!dragged) return;
    this.dragged = null;
    Stage.root.off('mousemove', this, this.carry);
    Stage.root.off('mouseup', this, this.putDown);
    dragged.figure.destroy();
    if (!dragged.source.destroyed) dragged.source.alpha = 1;
  }

  private get grids(): PuzzleGrid[] {
    return this.gridList.filter(({ visible }) => visible);
  }

  /** The picture fills the board, whatever lies between its pieces. */
  private get blockWidth(): number {
    const { level } = this.template!;
    return Math.floor((this.gridView.width - (level - 1) * this.gap) / level);
  }

  private blockOf = (num: number) => new PuzzleBlock(this.template!, num, PuzzleViewItem.BLOCK_WIDTH_LIST_ITEM);

  private setBlocks(blocks: PuzzleBlock[]): void {
    this.puzzleList.array = blocks;
    const isLong = blocks.length * this.step > this.puzzleList.width + this.puzzleList.spaceX;
    this.leftBtn.visible = this.rightBtn.visible = isLong;
  }

  private get step(): number {
    return PuzzleViewItem.BLOCK_WIDTH_LIST_ITEM + this.puzzleList.spaceX;
  }

  /** To the next piece, or back to the one before. */
  private onSwitchBlockList(direction: 1 | -1): void {
    const bar = this.puzzleList.hScrollBar!;
    const value = (Math.floor(bar.value / this.step) + direction) * this.step;
    bar.tweenTo(value, SpeedUtil.transformTime(SCROLL_MS));
  }

  private pick(source: PuzzleViewItem): void {
    const { num } = source.dataSource!;
    const figure = this.addChild(new PuzzleViewItem(false));
    figure.mouseEnabled = false;
    figure.dataSource = new PuzzleBlock(this.template!, num, this.blockWidth);
    source.alpha = TAKEN_ALPHA;
    this.dragged = { figure, source };
    this.carry();
    Stage.root.on('mousemove', this, this.carry);
    Stage.root.once('mouseup', this, this.putDown);
    SoundUtil.playTemplate(gameSounds.pick);
  }

  private carry(): void {
    const { x, y } = this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    const { figure } = this.dragged!;
    figure.pos(x - figure.width / 2, y - figure.height / 2);
  }

  private putDown(): void {
    const { num } = this.dragged!.figure.dataSource!;
    this.letGo();
    this.move(num, this.gridView.globalToLocal(new Point(Stage.mouseX, Stage.mouseY)));
  }

  /** `middle`: of the piece, among the cells. On an edge between two the first cell gets it that hasn't got it already. */
  private move(num: number, middle: Place): void {
    const hit = this.grids.filter((grid) => grid.inGrid(middle));
    const target = hit.find((grid) => grid.getPutBlockNum() !== num);
    if (target) this.addBlockToPos(num, target.num);
    else if (!hit.length) this.removeBlock(num);
  }
}
