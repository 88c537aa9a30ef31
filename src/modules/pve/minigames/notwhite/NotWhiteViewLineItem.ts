import { chance, Sprite } from '@/engine';
import type { NotWhiteBlock } from './NotWhiteBlock';
import { NotWhiteViewBlockItem } from './NotWhiteViewBlockItem';

/** A row with one black block. Rows that have left the stage come back at the top. */
export class NotWhiteViewLineItem extends Sprite {
  private readonly items: NotWhiteViewBlockItem[];

  constructor(lineNum: number, width: number, height: number) {
    super();
    this.size(width, height);
    this.items = Array.from({ length: lineNum }, (_, i) =>
      this.addChild(new NotWhiteViewBlockItem(width / lineNum, height, i)).pos((i * width) / lineNum, 0),
    );
  }

  get index(): number {
    return this.items[0].block.lineIndex;
  }

  /** Becomes another row: the first begins the game. */
  refreshBlock(lineIndex: number): void {
    const black = Math.floor(chance() * this.items.length);
    this.y = -(lineIndex + 1) * this.height;
    for (const [i, item] of this.items.entries()) {
      item.block = { isBlack: i === black, isStart: !lineIndex, isClick: false, lineIndex };
      item.draw();
    }
  }

  showClick(block: NotWhiteBlock): void {
    block.isClick = true;
    this.items.find((item) => item.block === block)?.draw();
  }
}
