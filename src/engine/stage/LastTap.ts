import type { Sprite } from '../display/Sprite';
import { clock } from '../time/Clock';
import { phoneTime } from '../time/sources';
import { turnPale } from './turnPale';

/** How long (ms) a player needs to see that something else lies under his finger. */
export const SEEN_AFTER = 330;
/** A finger that taps twice hits the same place within so many pixels. */
const REACH = 60;
/** Changes are looked for during so many ms: a slow answer may take what was tapped away. */
const LOOKS_FOR = 5000;
/** A finger that comes back within so many ms (from press to press) may tap on without looking. */
const RESTS_FOR = 1000;

/** What a tap hits: a button that stands for another record, or does something else by now, is another one. */
interface Target {
  sprite: Sprite | null;
  /** The cell that it belongs to, and what that stands for. */
  cell: Sprite | null;
  record: unknown;
  meaning: string;
}

/**
 * What the last tap was for. A second one there is meant for the same, also when that has just closed, moved away, got another
 * price or something above it: a player needs a moment to see it. So does he where the other cells of a list have moved up.
 * Elsewhere he may tap as quickly as he likes, and so he may there while nothing changes. What pays and has come up there takes no
 * tap until his finger has rested: whoever taps one thing after the other away buys nothing with that.
 */
export class LastTap {
  /** 0: whoever taps looks before each tap. */
  static seenAfter = SEEN_AFTER;
  /** What the player has asked for and doesn't see yet, such as a screen whose script or pictures are still to come. */
  static readonly awaited = new Set<object>();

  private root: Sprite | null = null;
  private x = 0;
  private y = 0;
  private taken: Target | null = null;
  private board: Sprite | null = null;
  /** Which cell beside it stood for which record. */
  private cells = new Map<Sprite, unknown>();
  /** What else has come to lie there since. */
  private news: Target[] = [];
  /** It was more than what shows through a button that rests until its answer has come. */
  private wasCovered = false;
  /** What was tapped has taken nothing for a while, as one that tells to wait until its show is over. */
  private wasFree = false;
  /** When the player could see the last of it. */
  private seen = 0;
  /** The last picture was the first to show it. */
  private isDrawn = false;
  private rest = 0;
  private pressedAt = 0;
  /** The finger came down on it while it took nothing. */
  private free: Sprite | null = null;

  keep(root: Sprite, x: number, y: number, taken: Sprite): void {
    if (!LastTap.seenAfter) return;
    Object.assign(this, { root, x, y, news: [], seen: 0, isDrawn: false, rest: LOOKS_FOR });
    this.wasCovered = this.wasFree = false;
    this.board = holderOf(taken, ({ takesEachTap }) => takesEachTap);
    this.taken = targetOf(taken);
    const beside = this.taken.cell?.parent?.children ?? [];
    this.cells = new Map(beside.map((cell) => [cell, cell.dataSource]));
    clock.eachFrame(null, this, this.onFrame);
  }

  /** The page has moved up by so much, and something else lies under the finger now. */
  shift(y: number): void {
    this.y += y;
    this.look();
  }

  /** The finger comes down. Whether it hits what the player can't have meant: a busy game hears of it long after its `time`. */
  misses(x: number, y: number, hit: Sprite | null, time: number): boolean {
    if (!LastTap.seenAfter) return false;
    this.look();
    const isAgain = Math.hypot(x - this.x, y - this.y) <= REACH;
    const pause = time - this.pressedAt;
    this.pressedAt = time;
    this.free = payerOf(hit) ? null : hit;
    if (!this.taken) return false;
    const target = targetOf(hit);
    const isUnseen = (isAgain ? !this.isMeant(target) : this.hasMoved(target)) && time - this.seen < LastTap.seenAfter;
    const payer = isAgain && this.hasComeUp(target) ? payerOf(hit) : null;
    if (!isUnseen && (!payer || pause >= RESTS_FOR)) return this.refuses(hit);
    if (payer) turnPale(payer, RESTS_FOR);
    return true;
  }

  /**
   * The finger is on what it has just paid with, and what that brings is on its way: whoever sees nothing come of it taps again. Or it
   * came down before this took anything.
   */
  refuses(hit: Sprite | null): boolean {
    const payer = LastTap.seenAfter ? payerOf(hit) : null;
    const isAwaited = LastTap.awaited.size > 0 && payer === payerOf(this.taken?.sprite ?? null);
    if (!payer || (!isAwaited && hit !== this.free)) return false;
    turnPale(payer, RESTS_FOR);
    return true;
  }

  /** Something else than what was tapped lies there now, or has until now. A button with its next price is still the same. */
  private hasComeUp(target: Target): boolean {
    const isOther = target.sprite !== this.taken!.sprite;
    return (isOther ? this.news.length > 0 : this.wasFree) || this.wasCovered || this.hasMoved(target);
  }

  /** What was tapped has left its list or gone to its end, and the others have moved up. */
  private hasMoved({ cell, record }: Target): boolean {
    if (!cell || !this.cells.has(cell) || isSameRecord(this.cells.get(cell), record)) return false;
    return [...this.cells.values()].some((before) => isSameRecord(before, record));
  }

  private look(): void {
    if (this.rest <= 0) return;
    const { taken, news } = this;
    const target = targetOf(this.root!.findHit(this.x, this.y));
    // Each button that comes to lie there is news once, however often something passes over it. What else passes by, as on a map,
    // counts once in all.
    const isThere = target.sprite === taken!.sprite || (!!target.cell && target.cell === taken!.cell);
    this.wasCovered ||= !isThere && !taken!.sprite!.disabled;
    this.wasFree ||= !payerOf(taken!.sprite);
    const isNews = !news.length || ((isThere || !!target.meaning) && !news.some((one) => isSame(one, target)));
    if (isNews && !this.isMeant(target)) {
      news.push(target);
      this.seen = Number.POSITIVE_INFINITY;
      this.isDrawn = false;
    }
  }

  /** A frame ends with its picture, which may take long: the next one finds it drawn. */
  private onFrame(ms: number): void {
    if (this.isDrawn) this.seen = phoneTime();
    this.rest -= ms;
    this.look();
    this.isDrawn = this.seen === Number.POSITIVE_INFINITY;
    if (this.rest <= 0 && !this.isDrawn) clock.clear(null, this, this.onFrame);
  }

  private isMeant(target: Target): boolean {
    return (!!target.sprite && !!this.board?.contains(target.sprite)) || isSame(target, this.taken!);
  }
}

function targetOf(sprite: Sprite | null): Target {
  // The cells of a list are used again for other records.
  const cell = holderOf(sprite, ({ dataSource }) => dataSource);
  return { sprite, cell, record: cell?.dataSource ?? null, meaning: sprite?.meaning ?? '' };
}

const isSame = (a: Target, b: Target) =>
  a.sprite === b.sprite && a.meaning === b.meaning && isSameRecord(a.record, b.record);

/** What is made anew with each drawing is told by its id, or by the things that it holds. */
function isSameRecord(a: any, b: any): boolean {
  if (a === b) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const id = 'id' in a ? 'id' : Object.keys(a).find((key) => key.endsWith('Id'));
  if (id) return a[id] === b[id];
  const isPlain = Array.isArray(a) || Object.getPrototypeOf(a) === Object.prototype;
  return isPlain && Object.keys(a).every((key) => typeof a[key] !== 'object' || isSameRecord(a[key], b[key]));
}

const payerOf = (sprite: Sprite | null) => holderOf(sprite, ({ pays }) => pays);

/** The sprite itself or the nearest one around it that is so. */
function holderOf(sprite: Sprite | null, isSo: (one: Sprite) => unknown): Sprite | null {
  let s = sprite;
  while (s && !isSo(s)) s = s.parent;
  return s;
}
