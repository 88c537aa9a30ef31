import { List, type Rect } from '@/engine';
import type { ItemLike } from '../item/shown';
import { AwardCell, type AwardMark } from './AwardCell';

/** Red dots and locks stand out over the last cell. */
const OVERHANG = 8;

/** The gap at which the strip's end cuts through a cell, so that the player sees that there is more. */
function peekingGap(width: number, cell: number, usual: number): number {
  const whole = Math.max(1, Math.floor((width - cell * 0.3) / (cell + usual / 2)));
  const gapThatShows = (share: number) => (width - cell * share) / whole - cell;
  return Math.round(Math.max(usual / 2, gapThatShows(0.7), Math.min(usual, gapThatShows(0.3))));
}

/** A line of awards, which scrolls sideways when they are too many for its width. */
export class AwardStrip extends List {
  private markOf: (index: number) => AwardMark = () => 'none';

  constructor(
    private readonly cellSize: number,
    private readonly align: 'left' | 'center' = 'left',
  ) {
    super();
    this.hScrollBarSkin = '';
    this.repeatY = 1;
    this.height = cellSize;
    this.itemRender = class extends AwardCell {
      constructor() {
        super(cellSize);
      }
    };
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
    const { cellSize, width } = this;
    const gap = Math.round(cellSize / 8);
    const spare = width - (awards.length * (cellSize + gap) - gap);
    this.spaceX = spare < 0 ? peekingGap(width, cellSize, gap) : gap;
    const left = this.align === 'center' ? Math.max(0, Math.floor(spare / 2)) : 0;
    this.markOf = typeof mark === 'string' ? () => mark : mark;
    this.margin = `0,${spare < 0 ? OVERHANG : 0},0,${left}`;
    this.array = [...awards];
    this.refresh();
  }

  rewind(): void {
    this.scrollTo(0);
  }
}
