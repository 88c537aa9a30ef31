/*
 * Shows limited achievements one by one in a window, with arrows to turn to the next. LimitRing
 * holds the list and the current place, and drawLimit() makes the item for that place and slides
 * it in. For the length of a slide two items exist, the current one and the one leaving. A timer
 * reports those whose time is up, but they stay in the ring until refreshLimit() is called for
 * them.
 */
import { EffectView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, Ease, Rect, Tween, View } from '@/engine';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { LimitRing } from '../limit/LimitRing';
import { AchieveLimitQuestsItemView } from './AchieveLimitQuestsItemView';
import type layout from './AchieveLimitStrip.layout';

const SLIDE_MS = 250;

/**
 * Those not yet received come first, among them the reached ones, and among equals the one with
 * the later refreshTime. So a reached one waiting for its award stands before an unreached one,
 * and a received one comes last.
 */
const sortLimited = (a: Achieve, b: Achieve) =>
  +a.received - +b.received || +b.reached - +a.reached || b.refreshTime - a.refreshTime;

export interface AchieveLimitStrip extends Named<typeof layout> {}

/** The limited achievements, one at a time. Raises "CLOSE_ACHIEVE" with one whose time has run out. */
export class AchieveLimitStrip extends View {
  ring = new LimitRing();
  private item: AchieveLimitQuestsItemView | null = null;
  /** The item that slides out. */
  private leaving: AchieveLimitQuestsItemView | null = null;

  constructor() {
    super();
    this.createView('AchieveLimitStrip');
    const { itemBox } = this;
    // Clips the items to the box, so they vanish at its edges while they slide.
    itemBox.scrollRect = new Rect(0, 0, itemBox.width, itemBox.height);
    const glow = this.addChild(EffectView.create()).setData('limit_achieve', true, true);
    glow.pos(this.width / 2, this.height / 2).mouseEnabled = false;
    this.leftBtn.on('click', this, () => this.turn(-1));
    this.rightBtn.on('click', this, () => this.turn(1));
    this.timerLoop(1000, this, this.checkEnds);
  }

  /** Begins at the one that matters most. */
  setData(achieves: Achieve[]): void {
    // Sorts the caller's array in place.
    this.ring = new LimitRing(achieves.sort(sortLimited));
    this.drawLimit(0);
  }

  /**
   * When the shown achievement goes, its successor slides in from the right. When another goes,
   * the item stays and only the arrows and their dots change.
   */
  refreshLimit(achieve: Achieve): void {
    this.ring.remove(achieve);
    if (this.item?.achieve === achieve) this.drawLimit(1);
    else this.onCheckLimitRed();
  }

  /**
   * An empty ring hides the whole strip.
   */
  onCheckLimitRed(): void {
    const { ring, leftBtn, rightBtn } = this;
    this.visible = ring.list.length > 0;
    leftBtn.visible = rightBtn.visible = ring.canTurn;
    showRedDot(leftBtn, ring.isDueAt(-1));
    showRedDot(rightBtn, ring.isDueAt(1));
  }

  private turn(move: number): void {
    // Taps during a slide are ignored.
    if (this.leaving) return;
    this.ring.turn(move);
    this.drawLimit(move);
  }

  /** The one that the ring has come to slides in from that side; with 0 it is simply there. */
  private drawLimit(move: number): void {
    const achieve = this.ring.at();
    // A slide can still be running when refreshLimit() comes here, so its old item is destroyed
    // before the field is overwritten and the reference lost.
    this.dropLeaving();
    this.leaving = this.item;
    this.item = achieve ? this.itemBox.addChild(new AchieveLimitQuestsItemView(achieve)) : null;
    this.onCheckLimitRed();
    // Without a move, a new item or an old one there is nothing to slide, and the old item goes at
    // once.
    if (!move || !this.item || !this.leaving) {
      this.dropLeaving();
      return;
    }
    // With a move of 1 the new item starts at 560 and the old one ends at -560; with -1 the sides
    // are swapped.
    const way = move * this.itemBox.width;
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    // The leaving item may still be sliding in itself, and that tween would pull its x back to 0.
    Tween.clearAll(this.leaving);
    Tween.to(this.item.pos(way, 0), { x: 0 }, ms, Ease.linear);
    Tween.to(this.leaving, { x: -way }, ms, Ease.linear, () => this.dropLeaving());
  }

  private dropLeaving(): void {
    this.leaving?.destroy();
    this.leaving = null;
  }

  private checkEnds(): void {
    for (const achieve of this.ring.ended) Dispatcher.dispatch(this, 'CLOSE_ACHIEVE', achieve);
  }
}
