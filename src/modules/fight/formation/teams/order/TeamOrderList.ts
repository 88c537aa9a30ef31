import { Button, Ease, Sprite, Tween } from '@/engine';
import type { FightFormation } from '@/model/meta/fight/FightFormation';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ArenaFormationGroup } from '../ArenaFormationGroup';
import { ArenaFormationOrderViewItem, type OrderLook } from './ArenaFormationOrderViewItem';

const SPACE = 10;
const SWAP_MS = 200;
const SWAP = { width: 56, height: 56, right: 8 };

/** Teams one below the other in the order in which they fight. Between two of them a button makes them change places. */
export class TeamOrderList extends Sprite {
  readonly itemList: ArenaFormationOrderViewItem[];

  constructor(
    formations: readonly FightFormation[],
    private readonly look: OrderLook,
    canSwap: boolean,
  ) {
    super();
    this.itemList = ArenaFormationGroup.listOf(formations).map((group, i) =>
      this.addChild(new ArenaFormationOrderViewItem(group, look)).pos(0, this.topOf(i)),
    );
    for (let i = 1; canSwap && i < formations.length; i++) this.addSwap(i);
  }

  /** The places that the teams had before, in their new order. */
  get order(): number[] {
    return this.itemList.map(({ group }) => group.tempNum);
  }

  get isUnchanged(): boolean {
    return this.itemList.every(({ group }) => group.tempNum === group.num);
  }

  swapGroup(a: number, b: number): void {
    const { itemList } = this;
    [itemList[a], itemList[b]] = [itemList[b], itemList[a]];
    for (const index of [a, b]) this.setGroupIndex(itemList[index], index);
  }

  private setGroupIndex(item: ArenaFormationOrderViewItem, index: number): void {
    item.group.num = index + 1;
    item.group.update();
    Tween.clearAll(item);
    Tween.to(item, { y: this.topOf(index) }, SpeedUtil.transformTime(SWAP_MS), Ease.sineInOut);
  }

  private topOf(index: number): number {
    return index * (this.look.height + SPACE);
  }

  private addSwap(index: number): void {
    const { width, height, right } = SWAP;
    const swap = this.addChild(new Button());
    Object.assign(swap, { name: `swap${index}`, skin: 'ui/areaarena/button_swap.png', width, height });
    swap.pos(this.look.width - width - right, this.topOf(index) - (SPACE + height) / 2);
    swap.on('click', this, () => this.swapGroup(index - 1, index));
  }
}
