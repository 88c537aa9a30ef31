import { type Goods, TipsView } from '@/core/ui';
import { clock, GLANCE, LastTap, phoneTime, pointer } from '@/engine';
import { payInTurn } from './payInTurn';

/** Null for what is free. */
export type Cost = Goods | readonly Goods[] | null | undefined;

export const listOf = (cost: Cost): readonly Goods[] => [cost ?? []].flat();

const numOf = (goods: readonly Goods[], id: number) =>
  goods.reduce((sum, one) => sum + (one.id === id ? one.num : 0), 0);

/** Whether something of it costs more than before. */
const isRisen = (now: readonly Goods[], before: readonly Goods[]) =>
  now.some(({ id }) => numOf(now, id) > numOf(before, id));

const tellOfRise = () => TipsView.showAlert('價格已變動，請再次確認');

/** For a price that stood on the button: if it has risen until the turn of that tap, nothing is paid. */
export const payAsRead = (now: Cost, read: Cost, pay: () => void): void =>
  (isRisen(listOf(now), listOf(read)) ? tellOfRise : pay)();

/**
 * A price that the player reads, for one or for as many as he chooses. He pays no more than that: if it has risen when his turn
 * comes, he is asked again.
 */
export class Quote {
  private count = 0;
  private told: readonly Goods[] = [];
  /** When the player first saw that it has risen. */
  private seen = Number.NEGATIVE_INFINITY;
  private frames = 0;

  /** `costOf` computes it from what the player holds, has bought and has reached. */
  constructor(private readonly costOf: (count: number) => Cost) {}

  /** For whoever draws it: as it is now. */
  read(count = 1): readonly Goods[] {
    const now = this.ask(count);
    if (count === this.count && isRisen(now, this.told)) this.awaitPicture();
    this.count = count;
    this.told = now;
    return now;
  }

  /** A tap just after the price has risen was meant for the lower one. */
  get isRead(): boolean {
    return !LastTap.seenAfter || !this.told.length || pointer.pressedAt - this.seen >= GLANCE;
  }

  /** The player agrees to what was read last. `again` lets him see what it costs now, where that doesn't show. */
  accept(pay: (count: number) => void, again: (count: number) => void = tellOfRise): void {
    const { count, told } = this;
    if (this.isRead) payInTurn(this, () => (isRisen(this.ask(count), told) ? again : pay)(count));
  }

  private awaitPicture(): void {
    this.seen = Number.POSITIVE_INFINITY;
    this.frames = 0;
    clock.eachFrame(null, this, this.onFrame);
  }

  /** A frame ends with its picture, which may take long: the next one finds it drawn. */
  private onFrame(): void {
    if (!this.frames++) return;
    this.seen = phoneTime();
    clock.clear(null, this, this.onFrame);
  }

  private ask(count: number): readonly Goods[] {
    return listOf(this.costOf(count));
  }
}
