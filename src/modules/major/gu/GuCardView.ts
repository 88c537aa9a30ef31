import { ItemView_104_96 } from '@/component';

/** The card of a gu. Each has a cell of its own, unless the server piles them up. */
export class GuCardView extends ItemView_104_96 {
  protected override drawNum(num: number): void {
    if (num > 1) super.drawNum(num);
  }
}
