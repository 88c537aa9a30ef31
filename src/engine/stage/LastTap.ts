import type { Sprite } from '../display/Sprite';
import { Point } from '../geom/Point';
import { clock } from '../time/Clock';
import { phoneTime } from '../time/sources';
import { turnPale } from './turnPale';

/** How long (ms) something has to show before a finger that taps on can mean it. */
export const SEEN_AFTER = 330;
/** So long is enough for one that has rested. Nobody could answer to it sooner. */
export const GLANCE = 100;
/** A press that comes within so many ms of the one before is the second of a double tap. */
const HASTE = 500;
/** A finger that taps twice hits the same place within so many pixels. */
const REACH = 60;
/** Changes are looked for during so many ms: a slow answer may take what was tapped away. */
const LOOKS_FOR = 5000;

/** What a tap hits: a button that stands for another record, does something else by now or pays only now is another one. */
interface Target {
  /** What pays is one, whatever of it the finger hits. */
  sprite: Sprite | null;
  pays: Sprite['pays'];
  meaning: string;
  /** The cell that it belongs to, and what that stands for. */
  cell: Sprite | null;
  record: unknown;
}

/** What has lain where the last tap was, and since when the player sees it there. */
interface Sight {
  target: Target;
  seen: number;
  isDrawn: boolean;
}

/**
 * What pays takes no press that comes within half a second of the one before in the same place. Where the last tap has changed
 * something, a press counts once the player can have seen that.
 */
export class LastTap {
  /** 0: whoever taps looks before each tap. */
  static seenAfter = SEEN_AFTER;
  /** What the player has asked for and can't see yet, such as a screen whose script or pictures are still to come. */
  static readonly awaited = new Set<object>();

  /** The last tap that has counted, and what has lain there since: first what it was for. */
  private root: Sprite | null = null;
  private place = new Point();
  private sights: Sight[] = [];
  /** Which cell beside it stood for which record. */
  private cells = new Map<Sprite, unknown>();
  private board: Sprite | null = null;
  private rest = 0;
  /** The last press, also one that didn't count. */
  private press = { place: new Point(), time: Number.NEGATIVE_INFINITY, target: targetOf(null), isSecond: false };

  keep(root: Sprite, x: number, y: number, taken: Sprite): void {
    if (!LastTap.seenAfter) return;
    const target = targetOf(taken);
    this.sights = [{ target, seen: 0, isDrawn: true }];
    this.cells = new Map(target.cell?.parent?.children.map((cell) => [cell, cell.dataSource]));
    this.board = holderOf(taken, ({ takesEachTap }) => takesEachTap);
    Object.assign(this, { root, place: new Point(x, y), rest: LOOKS_FOR });
    clock.eachFrame(null, this, this.onFrame);
  }

  /** The page has moved up by so much, and something else lies under the finger now. */
  shift(y: number): void {
    this.place.y += y;
    this.look();
  }

  /** The finger comes down, and that doesn't count. A busy game hears of it long after its `time`. */
  misses(x: number, y: number, hit: Sprite | null, time: number): boolean {
    if (!LastTap.seenAfter) return false;
    this.look();
    const { press } = this;
    const isHasty = time - press.time < HASTE;
    const isSecond = isHasty && press.place.distance(x, y) <= REACH;
    const target = targetOf(hit);
    this.press = { place: new Point(x, y), time, target, isSecond };
    return this.refuses(hit) || time - this.seenAt(target) < (isHasty ? LastTap.seenAfter : GLANCE);
  }

  /** What pays takes no tap now. Asked again as the finger leaves: an answer may have come while it was down. */
  refuses(hit: Sprite | null): boolean {
    const { press, sights } = this;
    const target = targetOf(hit);
    if (!LastTap.seenAfter || !target.pays) return false;
    if (target.pays === 'each' && sights[0] && isSame(target, sights[0].target)) return false;
    // What it has bought is still on its way.
    const isAwaited = LastTap.awaited.size > 0 && target.sprite === sights[0]?.target.sprite;
    if (!press.isSecond && !isAwaited && isSame(target, press.target)) return false;
    turnPale(target.sprite!, HASTE);
    return true;
  }

  /** Since when the player has seen what he presses. 0: the last tap has changed nothing about it. */
  private seenAt(target: Target): number {
    const { sights, cells, press } = this;
    if (!sights.length || (target.sprite && this.board?.contains(target.sprite))) return 0;
    const last = sights.at(-1)!.seen;
    const isThere = this.place.distance(press.place.x, press.place.y) <= REACH;
    if (isThere) return sights.find((one) => isSame(one.target, target))?.seen ?? last;
    // Elsewhere only the rows of the same list may have moved.
    const hasMoved = !!target.cell && cells.has(target.cell) && !isSameRecord(cells.get(target.cell), target.record);
    return hasMoved ? last : 0;
  }

  private look(): void {
    if (this.rest <= 0) return;
    const target = targetOf(this.root!.findHit(this.place.x, this.place.y));
    if (this.sights.some((one) => isSame(one.target, target))) return;
    this.sights.push({ target, seen: Number.POSITIVE_INFINITY, isDrawn: false });
  }

  /** A frame ends with its picture, which may take long: the next one finds it drawn. */
  private onFrame(ms: number): void {
    this.rest -= ms;
    this.look();
    for (const sight of this.sights) {
      if (sight.isDrawn) sight.seen = Math.min(sight.seen, phoneTime());
      sight.isDrawn = true;
    }
    if (this.rest <= 0 && this.sights.at(-1)!.seen < Number.POSITIVE_INFINITY) clock.clear(null, this, this.onFrame);
  }
}

function targetOf(hit: Sprite | null): Target {
  const sprite = holderOf(hit, ({ pays }) => pays) ?? hit;
  // The cells of a list are used again for other records.
  const cell = holderOf(hit, ({ dataSource }) => dataSource);
  const { pays = false, meaning = '' } = sprite ?? {};
  return { sprite, pays, meaning, cell, record: cell?.dataSource ?? null };
}

const isSame = (a: Target, b: Target) =>
  a.sprite === b.sprite && a.pays === b.pays && a.meaning === b.meaning && isSameRecord(a.record, b.record);

/** What is made anew with each drawing is told by its id, or by the things that it holds. */
function isSameRecord(a: any, b: any): boolean {
  if (a === b) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const id = 'id' in a ? 'id' : Object.keys(a).find((key) => key.endsWith('Id'));
  if (id) return a[id] === b[id];
  const isPlain = Array.isArray(a) || Object.getPrototypeOf(a) === Object.prototype;
  return isPlain && Object.keys(a).every((key) => typeof a[key] !== 'object' || isSameRecord(a[key], b[key]));
}

/** The sprite itself or the nearest one around it that is so. */
function holderOf(sprite: Sprite | null, isSo: (one: Sprite) => unknown): Sprite | null {
  let s = sprite;
  while (s && !isSo(s)) s = s.parent;
  return s;
}
