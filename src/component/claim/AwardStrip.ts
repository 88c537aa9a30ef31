import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { List, type Rect, Sprite } from '@/engine';
import type { ItemLike } from '../item/shown';
import { AwardCell, type AwardMark } from './AwardCell';

/** So small may cells get when that lets more of them fit. */
const LEAST = 0.78;
/** Between two cells, as a share of one: where they have room, and where they haven't. */
const [GAP, TIGHT] = [1 / 8, 1 / 12];
/** The sign that there is more stands in the gap behind the last whole cell. */
const SIGN = { width: 12, height: 22, room: 18 };
const ASPECT = { width: skins.arrow.width, height: skins.arrow.height };

type CellClass = new () => AwardCell;

/** A line of awards. Those that are too many for its width scroll sideways, a whole number of them at a time. */
export class AwardStrip extends List {
  private markOf: (index: number) => AwardMark = () => 'none';
  private readonly sign = new Sprite();
  private shownSize = 0;

  constructor(
    private readonly cellSize: number,
    private readonly align: 'left' | 'center' = 'left',
  ) {
    super();
    this.hScrollBarSkin = '';
    this.repeatY = 1;
    this.height = cellSize;
    this.resizeCells(cellSize);
    this.renderHandler = (cell: AwardCell, index: number) => {
      cell.mark = this.markOf(index);
    };
  }

  /** A cut ends the batch of quads, so a strip that shows everything has none. */
  override get clipRect(): Rect | null {
    return this.hScrollBar?.max ? super.clipRect : null;
  }

  /** One mark for all awards, or one for each index. */
  setAwards(awards: readonly ItemLike[], mark: AwardMark | ((index: number) => AwardMark) = 'none'): void {
    const { cellSize, width, align } = this;
    const { length } = awards;
    const lengthOf = (size: number, gap: number) => length * size + (length - 1) * gap;
    const fitting = Math.floor(width / (length + (length - 1) * TIGHT));
    const isRoomy = lengthOf(cellSize, Math.round(cellSize * GAP)) <= width;
    const isWhole = isRoomy || fitting >= cellSize * LEAST;
    const whole = Math.max(1, Math.floor(width / (Math.ceil(cellSize * LEAST) + SIGN.room)));
    const size = isRoomy ? cellSize : Math.min(cellSize, isWhole ? fitting : Math.floor(width / whole) - SIGN.room);
    const gap = isRoomy ? Math.round(size * GAP) : isWhole ? Math.floor(size * TIGHT) : width / whole - size;
    const left = align === 'center' && isWhole ? Math.max(0, Math.floor((width - lengthOf(size, gap)) / 2)) : 0;
    this.markOf = typeof mark === 'string' ? () => mark : mark;
    this.resizeCells(size);
    this.spaceX = gap;
    this.margin = `${Math.round((cellSize - size) / 2)},0,0,${left}`;
    this.array = [...awards];
    this.refresh();
    this.placeSign();
  }

  rewind(): void {
    this.scrollTo(0);
  }

  protected override moveWindow(): void {
    super.moveWindow();
    this.placeSign();
  }

  private resizeCells(size: number): void {
    if (size === this.shownSize) return;
    this.shownSize = size;
    this.itemRender = class extends AwardCell {
      constructor() {
        super(size);
      }
    } satisfies CellClass;
  }

  /** It keeps its place while the cells move below it, and goes when the last one is reached. */
  private placeSign(): void {
    const { sign, hScrollBar: bar, spaceX, width, cellSize } = this;
    // The window moves once before this class has its own fields.
    if (!sign) return;
    const isMore = !!bar && bar.max - bar.position > 1;
    sign.visible = isMore;
    if (!isMore) return;
    if (!sign.parent) {
      this.addChild(sign);
      TextureUtil.drawSkin(sign.graphics, 'arrow', 0, 0);
      sign.scale(SIGN.width / ASPECT.width, SIGN.height / ASPECT.height);
    }
    sign.pos(bar.position + width - (spaceX + SIGN.width) / 2, (cellSize - SIGN.height) / 2);
  }
}
