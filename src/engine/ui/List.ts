import type { Sprite } from '../display/Sprite';
import { reportFault } from '../event/fault';
import { type Callback, runCallback } from '../event/Handler';
import type { PointerEvt } from '../stage/PointerEvt';
import { clock } from '../time/Clock';
import { stopwatch } from '../time/sources';
import type { LayoutNode } from './layout';
import type { ScrollBar } from './ScrollBar';
import { ScrollBox } from './ScrollBox';
import { parseSides } from './sides';
import { View } from './View';

/** A cell of a list. It draws its `dataSource`, and may want to know its place. */
export interface IListRenderer {
  dataSource: any;
  /** Called after each new `dataSource`. */
  setListIndex?(index: number): void;
}

type CellClass = new () => Sprite;

/** Cells that come into view while the list moves may take this long a frame. The rest follow with the next frames. */
const BUDGET_MS = 4;
/** When the list stands still, as it does while its screen opens, a frame may last so long with all that it does besides. */
const FIRST_BUDGET_MS = 24;

const MOUSE_EVENTS = ['mousedown', 'mouseup', 'mouseover', 'mouseout', 'click'];

/**
 * Shows a row, a column or a grid of equal cells, one for each entry of `array`. Only cells that are seen exist; they are
 * used again for what comes into view. Entries run along the rows, or down the columns of a list that scrolls sideways.
 * It raises "cell" with each cell that it makes, "render" with cell and index when one has got its place and its data, and
 * "arrange" when it is known how all of them stand.
 */
export class List extends ScrollBox {
  /** Called with cell and index when a cell has got its data. */
  renderHandler: Callback = null;
  /** Called with the index when another entry is selected. */
  selectHandler: Callback = null;

  private _itemRender: CellClass | LayoutNode | null = null;
  private _array: any[] = [];
  private _repeatX = 0;
  private _repeatY = 0;
  private _spaceX = 0;
  private _spaceY = 0;
  private _margin = '';
  private _mouseHandler: Callback = null;
  private _selectEnable = false;
  private _selectedIndex = -1;
  /** The first entry of a list that shows pages instead of scrolling. */
  private firstIndex = 0;

  /** The cells that are seen, by index, and those that wait for an entry. */
  private readonly shown = new Map<number, Sprite>();
  private readonly spare: Sprite[] = [];
  private itemWidth = 0;
  private itemHeight = 0;
  private isCellGuessed = false;
  private lanes = 1;
  /** How many are seen side by side and one below the other. */
  private columns = 0;
  private rows = 0;
  private stale = false;
  private refreshing = false;
  /** Cells are still on their way. */
  private lacksCells = false;

  /** The class of the cells, or a layout for cells that `renderHandler` fills. */
  get itemRender(): CellClass | LayoutNode | null {
    return this._itemRender;
  }
  set itemRender(render: CellClass | LayoutNode | null) {
    if (render === this._itemRender) return;
    this._itemRender = render;
    for (const cell of [...this.shown.values(), ...this.spare]) cell.destroy();
    this.shown.clear();
    this.spare.length = 0;
    this.itemWidth = 0;
    this.update();
  }

  /** Setting it draws all cells anew, also when it is the same list. */
  get array(): any[] {
    return this._array;
  }
  set array(entries: any[]) {
    this._array = entries ?? [];
    this.update();
  }

  get length(): number {
    return this._array.length;
  }

  /** Cells side by side. 0: as many as fit, or all in a list of one row. */
  get repeatX(): number {
    return this._repeatX;
  }
  set repeatX(count: number) {
    this._repeatX = count;
    this.update();
  }

  /** Rows. 0: as many as fit, or as there are. */
  get repeatY(): number {
    return this._repeatY;
  }
  set repeatY(count: number) {
    this._repeatY = count;
    this.update();
  }

  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(space: number) {
    this._spaceX = space;
    this.update();
  }

  get spaceY(): number {
    return this._spaceY;
  }
  set spaceY(space: number) {
    this._spaceY = space;
    this.update();
  }

  /** "top,right,bottom,left": room between the list's edges and its cells. It scrolls with them. */
  get margin(): string {
    return this._margin;
  }
  set margin(margin: string) {
    this._margin = margin;
    this.update();
  }

  /** Width of a cell with the space beside it. */
  get cellWidth(): number {
    this.measureCell();
    return this.itemWidth + this._spaceX;
  }

  get cellHeight(): number {
    this.measureCell();
    return this.itemHeight + this._spaceY;
  }

  /** How high it must be to show all entries at once. */
  get contentHeight(): number {
    const [top, , bottom] = parseSides(this._margin);
    const lines = Math.ceil(this.length / this.laneCount);
    return lines ? top + lines * this.cellHeight - this._spaceY + bottom : 0;
  }

  /** Cells across the way that the list scrolls. */
  get laneCount(): number {
    this.arrangeIfStale();
    return this.lanes;
  }

  /** The cells that are seen, in the order of their entries. */
  get cells(): Sprite[] {
    this.complete();
    return [...this.shown.keys()].sort((a, b) => a - b).map((index) => this.shown.get(index)!);
  }

  /** The cell of an entry, if it is seen. */
  getCell(index: number): Sprite | null {
    this.complete();
    return this.shown.get(index) ?? null;
  }

  getItem(index: number): any {
    return this._array[index] ?? null;
  }

  setItem(index: number, entry: any): void {
    if (index < 0 || index >= this._array.length) return;
    this._array[index] = entry;
    const cell = this.shown.get(index);
    if (cell && !this.stale) this.fill(cell, index);
  }

  addItem(entry: any): void {
    this.addItemAt(entry, this._array.length);
  }

  addItemAt(entry: any, index: number): void {
    this._array.splice(index, 0, entry);
    this.update();
  }

  /** A tap selects. */
  get selectEnable(): boolean {
    return this._selectEnable;
  }
  set selectEnable(on: boolean) {
    this._selectEnable = on;
    if (on) this.on('click', this, this.onTap);
    else this.off('click', this, this.onTap);
  }

  /** -1: nothing is selected. */
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    const before = this.shown.get(this._selectedIndex);
    this._selectedIndex = index;
    if (before) this.markSelected(before, false);
    const now = this.shown.get(index);
    if (now) this.markSelected(now, true);
    this.event('change');
    runCallback(this.selectHandler, index);
  }

  get selectedItem(): any {
    return this.getItem(this._selectedIndex);
  }
  set selectedItem(entry: any) {
    this.selectedIndex = this._array.indexOf(entry);
  }

  /** Called with the pointer's event and the index for all that happens on a cell. */
  get mouseHandler(): Callback {
    return this._mouseHandler;
  }
  set mouseHandler(handler: Callback) {
    this._mouseHandler = handler;
    for (const type of MOUSE_EVENTS) {
      if (handler) this.on(type, this, this.onMouse);
      else this.off(type, this, this.onMouse);
    }
  }

  /** The first entry that is seen. */
  get startIndex(): number {
    this.arrangeIfStale();
    return this.seen.from;
  }
  set startIndex(index: number) {
    this.scrollTo(index);
  }

  /** The last entry that is seen. Its cell may still be on the way. */
  get endIndex(): number {
    this.arrangeIfStale();
    return this.seen.to - 1;
  }

  get page(): number {
    return Math.floor(this.startIndex / this.pageLength);
  }
  set page(page: number) {
    this.scrollTo(page * this.pageLength);
  }

  /** Shows the entry as the first one, as far as the list goes. */
  scrollTo(index: number): void {
    this.arrangeIfStale();
    const { bar } = this;
    if (bar) {
      bar.stopScroll();
      bar.value = this.lineStart(index);
    } else {
      this.firstIndex = Math.max(0, Math.min(index, this.length - 1));
      this.update();
    }
  }

  /** `done` runs when the entry is there, at once where nothing has to move. */
  tweenTo(index: number, ms = 200, done?: Callback): void {
    this.arrangeIfStale();
    if (this.bar) this.bar.tweenTo(this.lineStart(index), ms, done);
    else {
      this.scrollTo(index);
      runCallback(done);
    }
  }

  /** Does now what waits for the next picture. Some cells may still come after it. */
  refreshIfStale(): void {
    if (this.stale && !this.refreshing) this.refreshWithin(FIRST_BUDGET_MS);
  }

  override refresh(): void {
    this.refreshWithin(Number.POSITIVE_INFINITY);
  }

  private refreshWithin(ms: number): void {
    if (this.destroyed || !this._itemRender) return;
    this.refreshing = true;
    const start = clock.workSince;
    this.measureCell();
    this.arrange();
    if (this.bar) this.clip();
    this.show(true, ms, start);
    this.stale = false;
    this.refreshing = false;
    this.contentChanged();
    this.event('arrange');
  }

  override update(): void {
    if (this.stale) return;
    this.stale = true;
    this.callLater(this, this.refreshIfStale);
  }

  /** Whoever asks for cells gets all that are seen. */
  private complete(): void {
    this.refreshIfStale();
    if (this.lacksCells && !this.refreshing) this.show(false, Number.POSITIVE_INFINITY);
  }

  protected override moveWindow(): void {
    // Without a scroll bar nothing is cut off, so that marks may stand out over the edge.
    if (!this.bar || this.refreshing || this.stale) return;
    this.clip();
    this.show(false, BUDGET_MS, stopwatch());
  }

  protected override measureWidth(): number {
    this.arrangeIfStale();
    const [, right, , left] = parseSides(this._margin);
    return this.columns ? left + this.columns * this.cellWidth - this._spaceX + right : 0;
  }

  protected override measureHeight(): number {
    this.arrangeIfStale();
    const [top, , bottom] = parseSides(this._margin);
    return this.rows ? top + this.rows * this.cellHeight - this._spaceY + bottom : 0;
  }

  private get bar(): ScrollBar | null {
    return this.vScrollBar ?? this.hScrollBar;
  }

  private get isSideways(): boolean {
    return !this.vScrollBar && !!this.hScrollBar;
  }

  /** Length of a line along the way that the list scrolls. */
  private get step(): number {
    return Math.max(1, this.isSideways ? this.cellWidth : this.cellHeight);
  }

  private get pageLength(): number {
    this.arrangeIfStale();
    return Math.max(1, this.columns * this.rows);
  }

  private lineStart(index: number): number {
    return Math.floor(index / this.lanes) * this.step;
  }

  /** Sizes and places are known before there are cells. */
  private arrangeIfStale(): void {
    if (!this.stale || this.refreshing || !this._itemRender) return;
    this.refreshing = true;
    this.measureCell();
    this.arrange();
    this.refreshing = false;
  }

  /** Finds out how the cells stand and how far the list scrolls. */
  private arrange(): void {
    const { length, _repeatX, _repeatY } = this;
    const [top, right, bottom, left] = parseSides(this._margin);
    const fitX = this.hasWidth ? countFitting(this.width - left - right, this.itemWidth, this._spaceX) : 0;
    const fitY = this.hasHeight ? countFitting(this.height - top - bottom, this.itemHeight, this._spaceY) : 0;
    if (this.isSideways) {
      this.lanes = _repeatY || fitY || 1;
      const lines = Math.ceil(length / this.lanes);
      this.rows = Math.min(this.lanes, length);
      this.columns = Math.min(lines, _repeatX || fitX || lines);
      this.hScrollBar!.max = Math.max(0, left + lines * this.cellWidth - this._spaceX + right - this.width);
      return;
    }
    this.lanes = _repeatX || fitX || (_repeatY ? Math.ceil(length / _repeatY) : 1) || 1;
    const lines = Math.ceil(length / this.lanes);
    this.columns = Math.min(this.lanes, length);
    this.rows = Math.min(lines, _repeatY || fitY || lines);
    if (this.vScrollBar) {
      this.vScrollBar.max = Math.max(0, top + lines * this.cellHeight - this._spaceY + bottom - this.height);
    }
  }

  /** The entries that are seen, the last one not included. */
  private get seen(): { from: number; to: number } {
    const { bar, lanes, step, length, isSideways } = this;
    if (!bar) return { from: this.firstIndex, to: Math.min(length, this.firstIndex + this.columns * this.rows) };
    const [top, , , left] = parseSides(this._margin);
    const start = bar.position - (isSideways ? left : top);
    const end = start + (isSideways ? this.width : this.height);
    return {
      from: Math.max(0, Math.floor(start / step)) * lanes,
      to: Math.min(length, Math.max(0, Math.ceil(end / step)) * lanes),
    };
  }

  /**
   * Gives cells to the entries that are seen now, at least to the first that lacks one, and to its line while the list moves.
   * `all`: those that have one get their data again.
   */
  private show(all: boolean, ms: number, start = clock.workSince): void {
    const { from, to } = this.seen;
    for (const [index, cell] of this.shown) {
      if (index >= from && index < to) continue;
      this.shown.delete(index);
      cell.visible = false;
      this.spare.push(cell);
    }
    let hasNew = false;
    const together = ms === BUDGET_MS ? this.lanes : 1;
    this.lacksCells = false;
    for (let index = from; index < to; index++) {
      const cell = this.shown.get(index);
      if (cell && !all) continue;
      this.lacksCells ||= !cell && hasNew && index % together === 0 && stopwatch() - start > ms;
      if (cell || !this.lacksCells) this.fill(cell ?? this.takeCell(), index);
      hasNew ||= !cell;
    }
    if (this.lacksCells) this.timerOnce(1, this, this.show, [false, ms]);
  }

  private fill(cell: Sprite, index: number): void {
    const line = Math.floor((this.bar ? index : index - this.firstIndex) / this.lanes);
    const lane = index % this.lanes;
    const [top, , , left] = parseSides(this._margin);
    this.shown.set(index, cell);
    cell.x = left + (this.isSideways ? line : lane) * this.cellWidth;
    cell.y = top + (this.isSideways ? lane : line) * this.cellHeight;
    try {
      if (this._selectEnable || this._selectedIndex >= 0) this.markSelected(cell, index === this._selectedIndex);
      cell.dataSource = this._array[index];
      (cell as Partial<IListRenderer>).setListIndex?.(index);
      runCallback(this.renderHandler, cell, index);
      this.event('render', [cell, index]);
    } catch (fault) {
      reportFault(fault, `cell ${cell.constructor.name}`);
    }
  }

  private takeCell(): Sprite {
    const cell = this.spare.pop() ?? this.createCell();
    cell.visible = true;
    return cell;
  }

  private createCell(): Sprite {
    const render = this._itemRender!;
    let cell: Sprite;
    if (typeof render === 'function') cell = new render();
    else {
      const view = new View();
      view.createView(render);
      cell = view;
    }
    // Cells lie below everything else in the list.
    this.addChildAt(cell, 0);
    this.event('cell', cell);
    return cell;
  }

  private measureCell(): void {
    if ((this.itemWidth && !(this.isCellGuessed && this.length)) || !this._itemRender) return;
    let cell = this.shown.values().next().value ?? this.spare[0];
    if (!cell) {
      cell = this.createCell();
      cell.visible = false;
      this.spare.push(cell);
    }
    // Some cells are only as large as what they show.
    if (!(cell.width && cell.height) && this.length) cell.dataSource = this._array[0];
    // As long as there is nothing to show, its size is a guess.
    this.isCellGuessed = !(cell.width && cell.height) && !this.length;
    // One without any size takes the whole list, or an endless number of them would fit.
    this.itemWidth = cell.width || (this.hasWidth ? this.width : 1);
    this.itemHeight = cell.height || (this.hasHeight ? this.height : 1);
  }

  private markSelected(cell: any, on: boolean): void {
    if ('selected' in cell) cell.selected = on;
  }

  private indexOf(e: PointerEvt): number {
    let cell: Sprite | null = e.target;
    while (cell && cell.parent !== this) cell = cell.parent;
    for (const [index, shown] of this.shown) if (shown === cell) return index;
    return -1;
  }

  private onTap(e: PointerEvt): void {
    const index = this.indexOf(e);
    if (index >= 0) this.selectedIndex = index;
  }

  private onMouse(e: PointerEvt): void {
    const index = this.indexOf(e);
    if (index >= 0) runCallback(this._mouseHandler, e, index);
  }
}

function countFitting(room: number, size: number, space: number): number {
  return Math.max(1, Math.floor((room + space) / Math.max(1, size + space) + 0.001));
}
