import type { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';

/** Things of the bag that are used up one after the other, faster than the server answers. */
export class Volley {
  private thrown: { itemId: number }[] = [];

  constructor(
    private readonly service: Service,
    private readonly remote: string,
    private readonly method: string,
  ) {}

  /**
   * Does nothing until a player whose connection was lost is back: only then does he hear what became of it. `sent`: by which
   * number the server knows it, where that isn't its kind.
   */
  throw(itemId: number, sent = itemId): void {
    if (GameData.reconnect) return;
    const one = { itemId };
    this.thrown = [...this.underWay, one];
    this.service.rpcOnce(this.remote, this.method, [sent], one);
  }

  /** The answer about the oldest of these things has come. */
  land(itemId: number): void {
    const first = this.underWay.find((one) => one.itemId === itemId);
    if (first) this.service.answered(this.method, first);
  }

  /** What the bag will still hold after all that is on its way. */
  left(itemId: number): number {
    const gone = this.underWay.filter((one) => one.itemId === itemId).length;
    return GameData.itemData.getItemNum(itemId) - gone;
  }

  get isFlying(): boolean {
    return this.underWay.length > 0;
  }

  /** Without those that were refused, or whose answer got lost. */
  private get underWay(): { itemId: number }[] {
    return this.thrown.filter((one) => this.service.isAsked(this.method, one));
  }
}
