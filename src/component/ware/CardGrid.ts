import { List, type Sprite } from '@/engine';
import { fillParent } from '../control/dress';

const WIDEST_GAP = 32;

/** Cards side by side in the middle of the box that the grid is added to. Its `array` takes the records one after the other. */
export class CardGrid extends List {
  constructor(
    card: new () => Sprite,
    columns: number,
    private readonly ends: { top: number; bottom: number },
  ) {
    super();
    this.vScrollBarSkin = '';
    this.repeatX = columns;
    this.itemRender = card;
    fillParent(this);
  }

  override changeSize(): void {
    super.changeSize();
    if (!this.hasWidth) return;
    const { repeatX: columns, ends } = this;
    const spare = this.width - columns * (this.cellWidth - this.spaceX);
    this.spaceX = Math.min(WIDEST_GAP, Math.floor(spare / (columns + 1)));
    const side = Math.floor((spare - this.spaceX * (columns - 1)) / 2);
    this.margin = `${ends.top},${side},${ends.bottom},${side}`;
  }
}
