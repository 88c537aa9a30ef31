import type { Achieve } from '@/model/meta/achieve/Achieve';

const isDue = (achieve: Achieve) => achieve.canReceive();

/** Limited achievements of which one is seen at a time; after the last comes the first again. */
export class LimitRing {
  constructor(
    readonly list: Achieve[] = [],
    public selectIndex = 0,
  ) {}

  get canTurn(): boolean {
    return this.list.length > 1;
  }

  /** Those whose time has run out. */
  get ended(): Achieve[] {
    return this.list.filter((achieve) => achieve.isOver());
  }

  /** The one that is seen, or its neighbour. */
  at(move = 0): Achieve | undefined {
    return this.list[this.indexAt(move)];
  }

  turn(move: number): void {
    this.selectIndex = this.indexAt(move);
  }

  /** An award waits before (-1) or after (1) the one that is seen. Here the ends don't meet. */
  isDueAt(side: number): boolean {
    return this.list.some((achieve, i) => Math.sign(i - this.selectIndex) === side && isDue(achieve));
  }

  /** The same one stays in sight; when that goes, the one after it comes. */
  remove(achieve: Achieve): void {
    const index = this.list.indexOf(achieve);
    if (index < 0) return;
    this.list.splice(index, 1);
    if (index < this.selectIndex) this.selectIndex--;
    if (this.selectIndex >= this.list.length) this.selectIndex = 0;
  }

  private indexAt(move: number): number {
    const { length } = this.list;
    return length && (this.selectIndex + move + length) % length;
  }
}
