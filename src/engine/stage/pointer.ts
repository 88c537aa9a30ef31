import type { Sprite } from '../display/Sprite';
import type { Rect } from '../geom/Rect';
import { clock } from '../time/Clock';
import { phoneTime } from '../time/sources';
import { Drag } from './Drag';
import { LastTap, SEEN_AFTER } from './LastTap';
import { PointerEvt } from './PointerEvt';

/**
 * The one pointer: finger or mouse. The page's events come in here in pixels of the stage; sprites get "mousedown",
 * "mouseup", "mousemove", "mouseover", "mouseout", "mousewheel" and "click", from the topmost one up through its parents.
 */
export class Pointer {
  root: Sprite | null = null;
  x = 0;
  y = 0;
  isDown = false;
  /** A mouse hovers; a finger is only there while it presses. */
  hovers = false;
  lastTap = new LastTap();
  /** When it came down last, by `phoneTime()`: a busy game hears late of it. */
  pressedAt = 0;
  /** So much longer (ms) than it lasted did the last press seem to a busy game, which hears later of its end. */
  stretched = 0;
  /** How often it has come down, also where that was meant for something else and nothing hears of it. */
  presses = 0;

  private heardLate = 0;
  private pressed: Sprite | null = null;
  private owner: Sprite | null = null;
  /** The sprites under the pointer, the topmost first. */
  private over: Sprite[] = [];
  private drag: Drag | null = null;
  /** May still be springing back. */
  private lastDrag: Drag | null = null;

  down(x: number, y: number, time = phoneTime()): void {
    if (this.isDown) this.cancel();
    this.presses++;
    this.pressedAt = time;
    this.heardLate = phoneTime() - time;
    this.x = x;
    this.y = y;
    const hit = this.find();
    clock.clear(null, this, this.press);
    if (this.lastTap.misses(x, y, hit, time)) {
      clock.once(null, SEEN_AFTER, this, this.press);
      return;
    }
    this.pressed = hit;
    this.press(hit);
  }

  /** A finger that stays where a tap was dropped has seen what lies there, and holds it. That makes no click. */
  private press(hit = this.find()): void {
    this.isDown = true;
    this.owner = null;
    this.enter(hit);
    this.raise('mousedown', hit);
  }

  move(x: number, y: number): void {
    if (x === this.x && y === this.y) return;
    this.x = x;
    this.y = y;
    if (!this.isDown && !this.hovers) return;
    this.drag?.move();
    const hit = this.owner ?? this.find();
    if (!this.owner) this.enter(hit);
    this.raise('mousemove', hit);
  }

  /** `late`: how long ago (ms) the finger has left. */
  up(x: number, y: number, late = 0): void {
    clock.clear(null, this, this.press);
    if (!this.isDown) return;
    // It has held nothing: a busy game hears late that it was gone by then.
    if (!this.pressed && phoneTime() - late - this.pressedAt < SEEN_AFTER) {
      this.cancel();
      return;
    }
    this.stretched = Math.max(0, late - this.heardLate);
    this.x = x;
    this.y = y;
    this.isDown = false;
    const { pressed, owner } = this;
    const hit = owner ?? this.find();
    // The answer to the tap before may have come since the finger came down.
    const isRefused = !owner && this.lastTap.refuses(hit);
    if (!owner && !isRefused && hit && hit === pressed) this.lastTap.keep(this.root!, x, y, hit);
    this.raise('mouseup', hit);
    // The listeners of "mouseup" may still claim the press or take the button away.
    if (!this.owner && !isRefused && hit && pressed?.displayedInStage) this.raise('click', commonParent(pressed, hit));
    this.release();
  }

  /** The phone took the pointer away: a call, a gesture of its own. Nothing was tapped. */
  cancel(): void {
    clock.clear(null, this, this.press);
    if (!this.isDown) return;
    this.isDown = false;
    this.raise('mouseup', this.owner);
    this.release();
  }

  /** The mouse has left the stage. */
  leave(): void {
    if (!this.isDown) this.enter(null);
  }

  wheel(x: number, y: number, delta: number): void {
    this.x = x;
    this.y = y;
    this.raise('mousewheel', this.find(), delta);
  }

  /**
   * The press now belongs to one sprite: a list that scrolls, a tooltip that opens. What was pressed is let go and gets no
   * "click". False when another one has it already.
   */
  claim(owner: Sprite): boolean {
    if (this.owner && this.owner !== owner) return false;
    if (this.owner === owner) return true;
    this.owner = owner;
    this.enter(owner);
    if (this.drag && this.drag.sprite !== owner) this.endDrag();
    return true;
  }

  /** Who has claimed the press. */
  get claimedBy(): Sprite | null {
    return this.owner;
  }

  startDrag(sprite: Sprite, area: Rect | null, elastic: number): void {
    if (!this.isDown) return;
    this.endDrag();
    if (this.lastDrag?.sprite === sprite) this.lastDrag.stop();
    this.drag = new Drag(sprite, this, area, elastic);
  }

  stopDrag(sprite: Sprite): void {
    if (this.drag?.sprite === sprite) this.endDrag();
  }

  private endDrag(): void {
    const { drag } = this;
    if (!drag) return;
    this.drag = null;
    this.lastDrag = drag;
    drag.end();
  }

  private release(): void {
    this.endDrag();
    this.pressed = null;
    this.owner = null;
    this.enter(this.hovers ? this.find() : null);
  }

  private find(): Sprite | null {
    return this.root?.findHit(this.x, this.y) ?? null;
  }

  /** Tells the sprites that the pointer has left or reached. Each hears it once, however many children it has. */
  private enter(hit: Sprite | null): void {
    const before = this.over;
    if (before[0] === hit || (!before.length && !hit)) return;
    const now: Sprite[] = [];
    for (let s = hit; s; s = s.parent) now.push(s);
    this.over = now;
    for (const s of before) if (!now.includes(s)) s.event('mouseout', new PointerEvt('mouseout', s, this.x, this.y));
    for (const s of now) if (!before.includes(s)) s.event('mouseover', new PointerEvt('mouseover', s, this.x, this.y));
  }

  private raise(type: string, target: Sprite | null, delta = 0): void {
    const { root } = this;
    if (!root) return;
    const evt = new PointerEvt(type, target ?? root, this.x, this.y, delta);
    let node: Sprite | null = evt.target;
    while (node && !evt.stopped) {
      // The way up is read first: a listener may take the sprite off the stage.
      const next: Sprite | null = node.parent;
      evt.currentTarget = node;
      node.event(type, evt);
      node = next;
    }
    // Whoever follows a press listens on the stage, and must hear its end whatever lies under the pointer.
    if (evt.currentTarget !== root && (type === 'mouseup' || type === 'mousemove')) {
      evt.currentTarget = root;
      root.event(type, evt);
    }
  }
}

function commonParent(a: Sprite, b: Sprite): Sprite | null {
  let s: Sprite | null = a;
  while (s && !s.contains(b)) s = s.parent;
  return s;
}

export const pointer = new Pointer();
