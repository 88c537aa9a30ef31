import type { Sprite } from '@/engine';
import { CardGrid } from './CardGrid';

const COLUMNS = 3;
/** In lines of cards: from this height on, two of them are seen. */
const TWO_LINES = 1.8;
/** Two cards a line are so much wider than three. */
const WIDE = 1.36;

/**
 * Gift cards, three a line: the large ones need the width of a page, the small ones that of a popup. Four stand two by two where
 * there is room, and are wider then. A last line that isn't full stands in the middle.
 */
export class GiftGrid extends CardGrid {
  private readonly wideCard: new () => Sprite;

  constructor(private readonly card: new () => Sprite) {
    super(card, COLUMNS, { top: 6, bottom: 10 });
    this.spaceY = 16;
    this.wideCard = class extends card {
      constructor() {
        super();
        this.width = Math.round(this.width * WIDE);
      }
    };
    this.on('render', this, this.centerLastLine);
  }

  override get array(): any[] {
    return super.array;
  }
  override set array(gifts: any[]) {
    super.array = gifts;
    this.changeSize();
  }

  override changeSize(): void {
    const isSquare = this.length === 4 && this.height >= TWO_LINES * this.cellHeight;
    this.repeatX = isSquare ? 2 : COLUMNS;
    // The base class sizes the grid before this one has its own fields.
    if (this.card) this.itemRender = isSquare ? this.wideCard : this.card;
    super.changeSize();
  }

  private centerLastLine(cell: Sprite, index: number): void {
    const { length, repeatX, cellWidth } = this;
    const inLast = length % repeatX;
    if (inLast && index >= length - inLast) cell.x += ((repeatX - inLast) * cellWidth) / 2;
  }
}
