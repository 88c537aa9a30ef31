import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { parseSides, View } from '@/engine';
import { dressNote } from '../control/dress';
import { ItemView_104_96 } from '../item/sizes';
import { ListEntrance } from '../list/ListEntrance';
import { ListProxy } from '../list/ListProxy';
import type layout from './CellGrid.layout';
import { type CellClass, GridCell, type GridLook, type GridPlace } from './GridCell';

/** Ticks and red dots stand out over their cells. The shadow of the line above a first one lies beyond. */
const MARGIN = 13;
const SPACE_Y = 19;

export interface GridOptions {
  /** Without a size the grid fills the box that it is put in. */
  width?: number;
  height?: number;
  /** `ItemView_104_96` by default. */
  cell?: CellClass;
  /** Five by default. */
  columns?: number;
  /** Each cell has its name below it. */
  names?: boolean;
  /** Stands in place of the cells while there are none. */
  emptyText?: string;
}

// biome-ignore lint/correctness/noUnusedVariables: it merges with the class only with the same parameters
export interface CellGrid<Place extends GridPlace> extends Named<typeof layout> {}

/** Cells in a well, which spread over its width, scroll, and come in as a wave. */
export abstract class CellGrid<Place extends GridPlace> extends View {
  protected readonly columns: number;
  private readonly look: GridLook;
  private readonly entrance: ListEntrance;
  private readonly cellWidth: number;

  constructor(
    { width, height, cell = ItemView_104_96, columns = 5, names = false, emptyText = '' }: GridOptions,
    more: Pick<GridLook, 'notes' | 'tooltips'>,
  ) {
    super();
    const look = { cell, names, room: 0, ...more };
    this.look = look;
    this.columns = columns;
    this.createView('CellGrid');
    dressNote(this, emptyText);
    const { list } = this;
    list.repeatX = columns;
    list.spaceY = SPACE_Y;
    list.itemRender = class extends GridCell {
      constructor() {
        super(look);
      }
    };
    list.renderHandler = (shown: GridCell, index: number) => this.mark(shown, list.getItem(index));
    list.mouseHandler = ({ type }: { type: string }, index: number) => {
      if (type === 'click') this.onTap(list.getItem(index));
    };
    new ListProxy(list);
    this.entrance = new ListEntrance(list, 'wave');
    this.cellWidth = list.cellWidth;
    if (width) this.width = width;
    else this.left = this.right = 0;
    if (height) this.height = height;
    else this.top = this.bottom = 0;
    this.spread();
  }

  /** The height at which so many rows show. */
  heightFor(rows: number): number {
    return Math.round(rows * this.list.cellHeight) - SPACE_Y + 2 * MARGIN + this.height - this.list.height;
  }

  override changeSize(): void {
    super.changeSize();
    if (!this.cellWidth) return;
    this.spread();
    this.drawFree();
  }

  protected abstract isPicked(place: Place): boolean;
  protected abstract onTap(place: Place): void;

  /** `anew`: from the top, with the wave. Else the list stays where it is. */
  protected fill(places: Place[], anew: boolean): void {
    const { list, entrance } = this;
    this.nothingView.visible = !places.length && !!this.nothingLabel.text;
    if (anew) {
      list.scrollTo(0);
      entrance.options.limit = Math.ceil(list.height / list.cellHeight) * this.columns;
      entrance.replay();
    } else {
      entrance.skip();
    }
    list.array = places;
    this.drawFree();
  }

  /** The cell of the first place that passes the test, if it shows. */
  findCell(test: (place: Place) => boolean): GridCell | null {
    return this.list.getCell(this.list.array.findIndex(test)) as GridCell | null;
  }

  protected markAll(): void {
    for (const cell of this.list.cells as GridCell[]) this.mark(cell, cell.dataSource as Place);
  }

  private mark(cell: GridCell, place: Place): void {
    cell.picked = this.isPicked(place);
  }

  /** Lines that nothing lies in are seen as empty frames. */
  private drawFree(): void {
    const { list, columns } = this;
    const { graphics, length, cellWidth, cellHeight } = list;
    const lines = Math.floor((list.height - 2 * MARGIN + SPACE_Y) / cellHeight);
    graphics.clear();
    if (!length || Math.ceil(length / columns) >= lines) return;
    const size = (list.cells[0] as GridCell).view.cellSize;
    const side = parseSides(list.margin)[3];
    for (let i = length; i < lines * columns; i++) {
      const x = side + (i % columns) * cellWidth;
      TextureUtil.drawSkin(graphics, 'cellEmpty', x, MARGIN + Math.floor(i / columns) * cellHeight, size, size);
    }
  }

  /** The room beside the outer cells is that between two. */
  private spread(): void {
    const { list, columns, cellWidth } = this;
    const gap = Math.floor((this.width - columns * cellWidth) / (columns + 1));
    const side = Math.floor((this.width - columns * cellWidth - (columns - 1) * gap) / 2);
    this.look.room = cellWidth + gap - 8;
    list.spaceX = gap;
    list.margin = `${MARGIN},${side},${MARGIN},${side}`;
  }
}
