import { type SkinName, skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Sprite } from '@/engine';
import { CardGrid } from './CardGrid';

const TOP = 10;
const BETWEEN = 52;
/** Of the room below the last board. */
const FOOT = 10;
/** Cards stand on the board's upper face, not on its far edge. */
const SUNK = 6;

/** What fills the places behind the goods, in turn. Only one cat lives in a shop. */
const DECORATIONS: readonly SkinName[] = ['shelfPlant', 'shelfJars', 'shelfVase'];

/** Goods on boards, three or four to each. Boards without goods fill the rest of the box, and have something else on them. */
export class Shelves extends CardGrid {
  constructor(card: new () => Sprite, perShelf: 3 | 4 = 3) {
    super(card, perShelf, { top: TOP, bottom: skins.shelf.height - SUNK });
    this.spaceY = BETWEEN;
    this.on('arrange', this, this.drawBoards);
  }

  /** At which just so many boards show. */
  heightFor(boards: number): number {
    return TOP + boards * this.cellHeight - BETWEEN + skins.shelf.height + FOOT;
  }

  private drawBoards(): void {
    const { graphics, cellHeight, width, height } = this;
    const boards = Math.max(Math.ceil(this.length / this.repeatX), Math.floor((height + BETWEEN / 2) / cellHeight));
    graphics.clear();
    for (let i = 1; i <= boards; i++) {
      const y = TOP + i * cellHeight - BETWEEN - SUNK;
      TextureUtil.drawSkin(graphics, 'shelf', -SUNK, y, width + 2 * SUNK);
      this.decorate(i, y + SUNK + 2);
    }
  }

  /** Something stands at the right of a board that goods don't fill, and at the left of one without any. */
  private decorate(board: number, foot: number): void {
    const { graphics, cellWidth, spaceX, repeatX, width, length } = this;
    const goods = Math.min(repeatX, length - (board - 1) * repeatX);
    const columns = goods >= repeatX ? [] : goods > 0 ? [repeatX - 1] : [0, repeatX - 1];
    const side = (width - repeatX * cellWidth + spaceX) / 2;
    const isFirst = board === Math.floor(length / repeatX) + 1;
    for (const column of columns) {
      const name = isFirst && column ? 'shelfCat' : DECORATIONS[(2 * board + (column ? 1 : 0)) % DECORATIONS.length];
      const middle = side + column * cellWidth + (cellWidth - spaceX) / 2;
      TextureUtil.drawSkin(graphics, name, middle - skins[name].width / 2, foot - skins[name].height);
    }
  }
}
