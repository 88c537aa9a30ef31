import { skins } from '@/component/layout/skins';
import type { Sprite } from '@/engine';
import { TextureUtil } from '@/utils/TextureUtil';
import { CardGrid } from './CardGrid';

const TOP = 10;
const BETWEEN = 52;
/** Cards stand on the board's upper face, not on its far edge. */
const SUNK = 6;

/** Goods on boards, three or four to each. Boards without goods fill the rest of the box. */
export class Shelves extends CardGrid {
  constructor(card: new () => Sprite, perShelf: 3 | 4 = 3) {
    super(card, perShelf, { top: TOP, bottom: skins.shelf.height - SUNK });
    this.spaceY = BETWEEN;
  }

  override refresh(): void {
    super.refresh();
    if (this.destroyed) return;
    const { graphics, cellHeight, width, height } = this;
    const boards = Math.max(Math.ceil(this.length / this.repeatX), Math.floor((height + BETWEEN / 2) / cellHeight));
    graphics.clear();
    for (let i = 1; i <= boards; i++) {
      TextureUtil.drawSkin(graphics, 'shelf', -SUNK, TOP + i * cellHeight - BETWEEN - SUNK, width + 2 * SUNK);
    }
  }
}
