/*
 * Keeps the new fighting order in the rows alone; the class reads the team's formationList but
 * does not change it. A tap on a button swaps two entries of itemList, renumbers both groups and
 * slides both rows to their new heights. The order is worked out afresh from itemList whenever it
 * is asked for, so nothing else has to be kept in step with it.
 */
import { Button, Ease, Sprite, Tween } from '@/engine';
import type { FightTeam } from '@/model/meta/fight/FightTeam';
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
    private readonly team: FightTeam,
    private readonly look: OrderLook,
    canSwap: boolean,
  ) {
    super();
    const { formationList } = team;
    this.itemList = ArenaFormationGroup.listOf(formationList).map((group, i) =>
      this.addChild(new ArenaFormationOrderViewItem(group, look)).pos(0, this.topOf(i)),
    );
    // Three teams get swap1 and swap2. The buttons are added after the rows, so they lie above the
    // two rows that they overlap.
    for (let i = 1; canSwap && i < formationList.length; i++) this.addSwap(i);
  }

  /** The places that the teams have now, from 1, in their new order. */
  get order(): number[] {
    // With the first two of three teams swapped this gives [2, 1, 3]. A formation that the list
    // does not hold gives 0, and the order then counts as changed.
    return this.itemList.map(({ group }) => this.team.formationList.indexOf(group.formation) + 1);
  }

  /** Also once they are saved so. */
  get isUnchanged(): boolean {
    return this.order.every((place, i) => place === i + 1);
  }

  swapGroup(a: number, b: number): void {
    const { itemList } = this;
    // The entries change places first, because the next line looks up each row by its new index.
    [itemList[a], itemList[b]] = [itemList[b], itemList[a]];
    for (const index of [a, b]) this.setGroupIndex(itemList[index], index);
  }

  private setGroupIndex(item: ArenaFormationOrderViewItem, index: number): void {
    item.group.num = index + 1;
    item.group.update();
    // A second tap may come while the row still moves. The old tween has to go, or both would pull
    // at y; the new one starts from where the row is.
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
    // Centres the button on the gap. With rows 100 high, the second starts at 110, so swap1 gets y
    // 110 - 33 = 77 and its middle is at 105, between 100 and 110.
    swap.pos(this.look.width - width - right, this.topOf(index) - (SPACE + height) / 2);
    // The button belongs to two places, not to two teams: it swaps whichever rows stand there at
    // the time of the tap.
    swap.on('click', this, () => this.swapGroup(index - 1, index));
  }
}
