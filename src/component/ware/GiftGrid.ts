import type { Sprite } from '@/engine';
import { CardGrid } from './CardGrid';

const COLUMNS = 3;

/** Gift cards, three a line: the large ones need the width of a page, the small ones that of a popup. Four stand two by two. */
export class GiftGrid extends CardGrid {
  constructor(card: new () => Sprite) {
    super(card, COLUMNS, { top: 6, bottom: 10 });
    this.spaceY = 16;
  }

  override get array(): any[] {
    return super.array;
  }
  override set array(gifts: any[]) {
    this.repeatX = gifts.length === 4 ? 2 : COLUMNS;
    this.changeSize();
    super.array = gifts;
  }
}
