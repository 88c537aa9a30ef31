import { hover, ItemView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';

const SIZE = 80;
/** From the middle one, which floats highest. */
const PLACES = [
  [-104, 40],
  [0, 0],
  [104, 40],
];
const GROWS = 0.25;

/** Three prizes over the painting of a page. On higher stages they rise into its sky, and get larger. */
export class FloatingPrizes extends Sprite {
  /** `heights`: of the middle one over the painting's foot, on the lowest stage and the tallest. */
  constructor(
    prizes: readonly (AwardItem | null)[],
    x: number,
    private readonly heights: readonly [number, number],
  ) {
    super();
    this.x = x;
    for (const [i, prize] of prizes.slice(0, PLACES.length).entries()) {
      const [left, top] = PLACES[i];
      const itemView = this.addChild(new ItemView(SIZE, SIZE - 8)).pos(left - SIZE / 2, top - SIZE / 2);
      itemView.dataSource = prize;
      hover(itemView, { x: 0, y: 7, ms: 4200, phase: i / PLACES.length });
    }
    this.place();
  }

  /** Where the stage has room for them. */
  place(): void {
    const { heightShare: share } = ClientConfig;
    const [low, high] = this.heights;
    this.y = -(low + (high - low) * share);
    this.scale(1 + GROWS * share);
  }
}
