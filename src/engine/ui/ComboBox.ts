/*
 * Lets the player choose one of several labels. A button shows the current one; a tap on it lays a
 * cover as large as the stage over everything and puts a freshly built list of rows on it.
 * Choosing a row sets the index, which renews the button's label and tells the listeners, and then
 * the cover is destroyed. Whether the cover exists is also the mark of being open.
 */
import { Sprite } from '../display/Sprite';
import { type Callback, runCallback } from '../event/Handler';
import { Point } from '../geom/Point';
import type { PointerEvt } from '../stage/PointerEvt';
import { Stage } from '../stage/Stage';
import { Button } from './Button';
import { Image } from './Image';
import { List } from './List';
import { View } from './View';

const PADDING = 8;

/** Shows the chosen label; a tap opens the others below or above it. Raises "change". */
export class ComboBox extends View {
  /** Called with the index when another label is chosen. */
  selectHandler: Callback = null;
  /** Rows that are seen at once; the rest scrolls. */
  visibleNum = 6;
  /** Text size of the rows. */
  itemSize = 24;
  /** Ground behind the opened rows. */
  listSkin = '';
  listGrid = '';

  readonly button = this.addChild(new Button());
  private readonly arrow = this.addChild(new Image());
  private _labels: string[] = [];
  private _selectedIndex = -1;
  private _itemColors = '';
  private cover: Sprite | null = null;

  constructor(skin = '', labels = '') {
    super();
    this.skin = skin;
    this.labels = labels;
    this.button.clickHandler = () => this.open();
    this.button.labelFont = 'body';
    // The 40 at the right keeps long labels clear of the arrow.
    this.button.labelPadding = '0,40,0,16';
    this.button.labelAlign = 'left';
    this.itemColors = '#33241C,#7A6248,#C5341E';
  }

  get skin(): string {
    return this.button.skin;
  }
  set skin(url: string) {
    this.button.skin = url;
  }

  get sizeGrid(): string {
    return this.button.sizeGrid;
  }
  set sizeGrid(grid: string) {
    this.button.sizeGrid = grid;
  }

  /** Colours of the labels: normal, disabled, and chosen among the opened ones. */
  get itemColors(): string {
    return this._itemColors;
  }
  set itemColors(colors: string) {
    this._itemColors = colors;
    this.button.labelColors = colors;
  }

  /** Picture at the right end that says that there is more to choose. */
  get arrowSkin(): string {
    return this.arrow.skin;
  }
  set arrowSkin(url: string) {
    this.arrow.skin = url;
    this.arrow.right = 14;
    this.arrow.centerY = 0;
  }

  /** "first,second,third" */
  get labels(): string {
    return this._labels.join(',');
  }
  set labels(labels: string) {
    this._labels = labels ? labels.split(',') : [];
    // Five labels with index 4, cut to three, give index 2; no labels give -1. This correction
    // raises no "change".
    this._selectedIndex = Math.min(this._selectedIndex, this._labels.length - 1);
    this.button.label = this.selectedLabel;
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    // Setting the index that is already chosen tells nobody.
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.button.label = this.selectedLabel;
    this.event('change');
    runCallback(this.selectHandler, index);
  }

  get selectedLabel(): string {
    return this._labels[this._selectedIndex] ?? '';
  }
  set selectedLabel(label: string) {
    // An unknown label gives -1, which empties the button.
    this.selectedIndex = this._labels.indexOf(label);
  }

  get isOpen(): boolean {
    return !!this.cover;
  }

  override changeSize(): void {
    super.changeSize();
    this.button.size(this.width, this.height);
  }

  protected override measureWidth(): number {
    return this.button.width;
  }

  protected override measureHeight(): number {
    return this.button.height;
  }

  override destroy(destroyChildren?: boolean): void {
    // The cover hangs on the stage's root and not on this view, so destroying the children would
    // not reach it.
    this.close();
    super.destroy(destroyChildren);
  }

  open(): void {
    // A second cover would replace the first in the field and leave it on the stage with nobody to
    // close it.
    if (this.cover || !this._labels.length || !this.displayedInStage) return;
    const cover = new Sprite().size(Stage.width, Stage.height);
    // The first tap beside the rows only closes them.
    cover.on('mousedown', this, this.onCover, [cover]);
    this.cover = cover;
    const rows = this.createRows();
    const foot = this.localToGlobal(new Point(0, this.height));
    const head = this.localToGlobal(new Point(0, 0));
    // On a stage 1000 high, with the foot at 900 and the head at 850, rows of 200 would end at
    // 1100, so they open above, at 650. Rows too high for that start at 0.
    const fitsBelow = foot.y + rows.height <= Stage.height;
    rows.pos(foot.x, fitsBelow ? foot.y : Math.max(0, head.y - rows.height));
    cover.addChild(rows);
    Stage.root.addChild(cover);
    // The rows would otherwise stay on the stage after the view itself has gone from it.
    this.on('undisplay', this, this.close);
  }

  close(): void {
    this.cover?.destroy();
    this.cover = null;
  }

  private onCover(cover: Sprite, e: PointerEvt): void {
    // A press on a row has another target and must leave the list open until the choice is made.
    if (e.target === cover) this.close();
  }

  private createRows(): View {
    const { width, height } = this;
    const list = new List();
    list.itemRender = {
      type: 'View',
      props: { width: width - 2 * PADDING, height },
      child: [
        {
          type: 'Button',
          props: {
            var: 'row',
            width: width - 2 * PADDING,
            height,
            labelSize: this.itemSize,
            labelColors: this.itemColors,
            labelFont: 'body',
          },
        },
      ],
    };
    list.renderHandler = (cell: { row: Button }, index: number) => {
      cell.row.label = this._labels[index] ?? '';
      // A selected row takes the third of the item colours.
      cell.row.selected = index === this._selectedIndex;
    };
    list.repeatX = 1;
    list.vScrollBarSkin = '';
    // Each row is as high as the closed box: with a height of 50, ten labels and six visible rows
    // the list is 300 high, and its ground 316 with the padding.
    list.size(width - 2 * PADDING, height * Math.min(this.visibleNum, this._labels.length)).pos(PADDING, PADDING);
    list.array = this._labels;
    list.selectEnable = true;
    list.selectHandler = (index: number) => {
      // Listeners run while the rows are still open. Closing afterwards does no harm if one of
      // them has closed the box already.
      this.selectedIndex = index;
      this.close();
    };
    const rows = new View();
    rows.size(width, list.height + 2 * PADDING);
    const ground = rows.addChild(new Image(this.listSkin));
    ground.sizeGrid = this.listGrid;
    ground.size(rows.width, rows.height);
    rows.addChild(list);
    return rows;
  }
}
