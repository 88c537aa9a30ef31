import { Dispatcher, Ease, Point, type PointerEvt, pointer, type Sprite, Stage, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** A finger that moves less is tapping. */
const TAP_SLOP = 12;
/** Pulled farther, the next entry comes. */
const FAR = 100;
const SLIDE_MS = 220;
/** At the ends of a list without a loop the page follows only a little. */
const RESISTANCE = 0.3;

/** A page for one entry of a list: it gets the entry through `setData`, else as its `dataSource`. */
export type EntryPage = Sprite & { setData?(entry: unknown): void };

/**
 * Shows one entry of a list on a page that the finger slides aside for the next or the one before. When the player has
 * gone on, it raises "GESTURE_SLID" with the new entry and the direction. `mouseEnabled` false takes no more swipes.
 */
export class GestureSlidView extends View {
  itemView: EntryPage | null = null;
  private list: readonly unknown[] = [];
  private index = 0;
  private loop = false;
  private home = 0;
  private pressX = 0;
  private isSliding = false;

  constructor() {
    super();
    this.on('mousedown', this, this.onPress);
  }

  /** `loop`: the first entry follows the last. */
  setData(list: readonly unknown[], pageView: EntryPage, index = 0, loop = false): void {
    if (this.itemView !== pageView) {
      this.itemView = this.addChild(pageView);
      this.home = pageView.x;
    }
    this.list = list;
    this.loop = loop;
    this.index = Math.max(0, Math.min(index, list.length - 1));
    this.showEntry();
  }

  get selectIndex(): number {
    return this.index;
  }

  /** Goes to an entry, which comes in from the right with `dir` 1, from the left with -1, and at once with 0. */
  upSelectIndex(index: number, dir = 0): void {
    if (index === this.index || !this.list[index]) return;
    this.index = index;
    if (dir) this.slide(Math.sign(dir), false);
    else this.showEntry();
  }

  /** Goes on by one as a swipe does, for arrows. */
  step(dir: 1 | -1): void {
    const next = this.neighbour(dir);
    if (next < 0) return;
    this.index = next;
    this.slide(dir, true);
  }

  /** The index so many steps away, or -1. */
  neighbour(step: number): number {
    const { length } = this.list;
    const index = this.index + step;
    if (this.loop && length > 1) return (index + length) % length;
    return index >= 0 && index < length ? index : -1;
  }

  private showEntry(): void {
    const { itemView } = this;
    if (!itemView) return;
    const entry = this.list[this.index];
    if (itemView.setData) itemView.setData(entry);
    else itemView.dataSource = entry;
  }

  /** The page leaves to one side and comes back with its new entry from the other. */
  private slide(dir: number, byPlayer: boolean): void {
    const page = this.itemView;
    if (!page) return;
    const way = this.width || Stage.width;
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    this.isSliding = true;
    Tween.clearAll(page);
    Tween.to(page, { x: this.home - dir * way, alpha: 0 }, ms, Ease.sineIn, () => {
      this.showEntry();
      page.x = this.home + dir * way;
      Tween.to(page, { x: this.home, alpha: 1 }, ms, Ease.sineOut, () => (this.isSliding = false));
      if (byPlayer) Dispatcher.dispatch(this, 'GESTURE_SLID', this.list[this.index], dir);
    });
  }

  private onPress(e: PointerEvt): void {
    if (this.isSliding || !this.itemView || this.list.length < 2) return;
    this.pressX = this.xOf(e);
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.once('mouseup', this, this.onRelease);
  }

  private onMove(e: PointerEvt): void {
    const pulled = this.xOf(e) - this.pressX;
    if (pointer.claimedBy !== this && (Math.abs(pulled) < TAP_SLOP || !pointer.claim(this))) return;
    const isEnd = this.neighbour(-Math.sign(pulled)) < 0;
    this.itemView!.x = this.home + pulled * (isEnd ? RESISTANCE : 1);
  }

  private onRelease(e: PointerEvt): void {
    this.letGo();
    if (pointer.claimedBy !== this) return;
    const pulled = this.xOf(e) - this.pressX;
    const dir = pulled < 0 ? 1 : -1;
    if (Math.abs(pulled) > FAR && this.neighbour(dir) >= 0) this.step(dir);
    else Tween.to(this.itemView, { x: this.home }, SpeedUtil.transformTime(SLIDE_MS), Ease.sineOut);
  }

  private letGo(): void {
    Stage.root.off('mousemove', this, this.onMove);
    Stage.root.off('mouseup', this, this.onRelease);
  }

  /** Beside the page, which moves with the finger. */
  private xOf(e: PointerEvt): number {
    return this.globalToLocal(new Point(e.stageX, e.stageY)).x;
  }
}
