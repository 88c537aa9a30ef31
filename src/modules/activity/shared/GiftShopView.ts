import { ActivityHead, type ActivityLook, GiftGrid, ListEntrance, SheetHeight, type TimeLeft } from '@/component';
import type { Named } from '@/component/layout';
import type { Sprite } from '@/engine';
import type { AbstractActivity } from '@/model/meta/activity/AbstractActivity';
import { AbstractFullPopup } from '@/view';
import type layout from './GiftShopView.layout';

export interface GiftShopLook extends ActivityLook {
  /** A `GiftCard`. */
  card: new () => Sprite;
  time?: TimeLeft;
}

const COLUMNS = 3;
/** A line of packs with the gap below it. */
const LINE = 402;

/** What a pack needs to stand in its place. */
interface Pack {
  checkLimitBuy(): boolean;
}

export interface GiftShopView extends Named<typeof layout> {}

/** The packs of an activity, three a line. Subclasses say which; those that open as popups bring a layout with the way back. */
export abstract class GiftShopView extends AbstractFullPopup {
  protected head!: ActivityHead;
  private grid!: GiftGrid;
  private isLow = false;

  constructor(private readonly look: GiftShopLook) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.head = this.headBox.addChild(new ActivityHead(this.look));
    this.grid = this.giftBox.addChild(new GiftGrid(this.look.card));
    new ListEntrance(this.grid, 'slide');
    this.addChild(new SheetHeight(this.grid));
  }

  protected setActivity(activity: AbstractActivity | null): void {
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0, this.look.time);
  }

  /** Those that can be bought come first, and else in the order of `compare`. */
  protected setGifts<Gift extends Pack>(gifts: readonly Gift[], compare: (a: Gift, b: Gift) => number): void {
    this.grid.array = [...gifts].sort((a, b) => +b.checkLimitBuy() - +a.checkLimitBuy() || compare(a, b));
    this.nothingView.visible = !gifts.length;
    this.setLow(gifts.length > 0 && gifts.length <= COLUMNS);
  }

  /** A single line of packs leaves more of the stage to the painting. */
  private setLow(isLow: boolean): void {
    if (isLow === this.isLow) return;
    this.isLow = isLow;
    const { headBox, pageGround, paperBox, giftBox } = this;
    const added = isLow ? -LINE : LINE;
    for (const box of [pageGround, paperBox, giftBox]) box.height += added;
    headBox.bottom += added;
  }
}
