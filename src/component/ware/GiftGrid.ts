import type { Sprite } from '@/engine';
import { CardGrid } from './CardGrid';

const COLUMNS = 3;
/** In lines of cards: from this height on, two of them are seen. */
const TWO_LINES = 1.8;

/** Gift cards, three a line: the large ones need the width of a page, the small ones that of a popup. Four stand two by two where there is room. */
export class GiftGrid extends CardGrid {
  constructor(card: new () => Sprite) {
    super(card, COLUMNS, { top: 6, bottom: 10 });
    this.spaceY = 16;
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
    super.changeSize();
  }
}
