import type { Sprite } from '../display/Sprite';
import { clock } from '../time/Clock';
import { phoneTime } from '../time/sources';

/** How long (ms) a player needs to see that something else lies under his finger. */
export const SEEN_AFTER = 350;
/** A finger that taps twice hits the same place within so many pixels. */
const REACH = 60;
/** Changes are looked for every so many ticks, and so many times: a slow answer may take what was tapped away. */
const LOOK_EVERY = 2;
const LOOKS = 60;

/**
 * What the last tap was for. A second one there is meant for the same, also when that has just closed, moved away or got
 * something above it: a player needs a moment to see it. Elsewhere he may tap as quickly as he likes, and so he may there while
 * nothing changes.
 */
export class LastTap {
  /** 0: whoever taps looks before each tap. */
  static seenAfter = SEEN_AFTER;

  private root: Sprite | null = null;
  private x = 0;
  private y = 0;
  private taken: Sprite | null = null;
  private record: unknown = null;
  private board: Sprite | null = null;
  /** When the player could see something else there. 0: nothing has changed. */
  private changed = 0;
  private looks = 0;
  private frames = 0;

  keep(root: Sprite, x: number, y: number, taken: Sprite): void {
    if (!LastTap.seenAfter) return;
    Object.assign(this, { root, x, y, taken, changed: 0, looks: LOOKS });
    this.record = recordOf(taken);
    this.board = boardOf(taken);
    clock.clear(null, this, this.show);
    clock.frameLoop(null, LOOK_EVERY, this, this.look);
  }

  /** The page has moved up by so much, and something else lies under the finger now. */
  shift(y: number): void {
    this.y += y;
    if (this.looks) this.look();
  }

  /** Whether a press there would hit what the player can't have meant. A busy game hears of it long after its `time`. */
  isMissed(x: number, y: number, hit: Sprite | null, time: number): boolean {
    if (!this.taken || Math.hypot(x - this.x, y - this.y) > REACH) return false;
    if (this.looks) this.look();
    if (!this.changed || this.isSame(hit)) return false;
    return time - this.changed < LastTap.seenAfter;
  }

  private look(): void {
    if (!this.isSame(this.root!.findHit(this.x, this.y))) {
      this.changed = Number.POSITIVE_INFINITY;
      this.looks = this.frames = 0;
      clock.eachFrame(null, this, this.show);
    } else this.looks--;
    if (!this.looks) clock.clear(null, this, this.look);
  }

  /** A frame ends with its picture, which may take long: the next one finds it drawn. */
  private show(): void {
    if (!this.frames++) return;
    this.changed = phoneTime();
    clock.clear(null, this, this.show);
  }

  private isSame(hit: Sprite | null): boolean {
    if (hit && this.board?.contains(hit)) return true;
    return hit === this.taken && isSameRecord(recordOf(hit), this.record);
  }
}

/** The cells of a list are used again for other records. */
function recordOf(sprite: Sprite | null): unknown {
  for (let s = sprite; s; s = s.parent) if (s.dataSource) return s.dataSource;
  return null;
}

/** What is made anew with each drawing is told by its id. */
function isSameRecord(a: any, b: any): boolean {
  return a === b || a?.id === b?.id;
}

function boardOf(sprite: Sprite): Sprite | null {
  for (let s: Sprite | null = sprite; s; s = s.parent) if (s.takesEachTap) return s;
  return null;
}
