import type { Sprite } from '@/engine';
import { CardGrid } from './CardGrid';

/** Gift cards, three a line: the large ones need the width of a page, the small ones that of a popup. */
export class GiftGrid extends CardGrid {
  constructor(card: new () => Sprite) {
    super(card, 3, { top: 6, bottom: 10 });
    this.spaceY = 16;
  }
}
