import type { Sprite } from '../display/Sprite';
import { EventNode } from '../event/EventNode';
import { type Callback, runCallback } from '../event/Handler';
import { Point } from '../geom/Point';
import type { PointerEvt } from '../stage/PointerEvt';
import { pointer } from '../stage/pointer';
import { Stage } from '../stage/Stage';
import { clock } from '../time/Clock';
import { Ease } from '../time/Ease';
import { Tween } from '../time/Tween';

/** A finger that moves less is tapping. */
const TAP_SLOP = 10;
/** Time in which flung content loses two thirds of its speed, within its range and beyond its ends. */
const GLIDE_MS = 325;
const BRAKE_MS = 45;
/** Pixels a ms. Slower than this it stands; faster the eye can't follow. */
const STANDING = 0.03;
/** What moves no faster passes for standing: who taps there means what he taps. */
const CREEPING = 0.1;
const MAX_SPEED = 8;
/** How quickly the measured speed follows the finger. */
const SPEED_MEMORY_MS = 40;

/** What a scroll bar moves. */
export type Scrollable = Sprite & { readonly hScrollBar: ScrollBar | null; readonly vScrollBar: ScrollBar | null };

/**
 * Moves the content of a list or panel: by finger with momentum and elastic ends, by wheel, or by its value.
 * Raises "start" when the player begins to move it, "change" with each step and "end" when it has come to rest.
 */
export class ScrollBar extends EventNode {
  /** Called with the value after each step. */
  changeHandler: Callback = null;
  /** How far one turn of the wheel goes. 0: as far as the wheel says. */
  scrollSize = 0;
  touchScrollEnable = true;
  mouseWheelEnable = true;
  /** How far the content can be pulled beyond its ends, and how long it takes to come back. */
  elasticDistance = 200;
  elasticBackTime = 400;

  private _min = 0;
  private _max = 0;
  private _value = 0;
  /** Where it was sent, also beyond the end: a target of another size may reach it. */
  private aim = 0;
  private isResized = false;

  private state: 'still' | 'pressed' | 'dragged' | 'gliding' = 'still';
  private speed = 0;
  private lastValue = 0;
  /** Where finger and content were when the drag began. */
  private pressAlong = 0;
  private pressAcross = 0;
  private pressValue = 0;
  private afterMove: Callback = null;

  constructor(
    readonly target: Scrollable,
    private readonly vertical: boolean,
  ) {
    super();
    target.on('mousedown', this, this.onPress);
    target.on('mousewheel', this, this.onWheel);
  }

  get destroyed(): boolean {
    return this.target.destroyed;
  }

  get min(): number {
    return this._min;
  }
  set min(min: number) {
    this._min = min;
    if (!this.isMoving) this.value = this._value;
  }

  /** The end of the range. The target's next `refresh()` sets it anew. */
  get max(): number {
    return this._max;
  }
  set max(max: number) {
    this._max = max;
    if (this.isMoving) return;
    if (this.isResized) this.value = this.aim;
    else this.position = this.limit(this._value);
    this.isResized = false;
  }

  get value(): number {
    return this._value;
  }
  set value(value: number) {
    this.position = this.limit(value);
    this.aim = value;
  }

  /** The value, but free to lie beyond the ends. */
  get position(): number {
    return this._value;
  }
  set position(value: number) {
    if (value === this._value || Number.isNaN(value)) return;
    this._value = this.aim = value;
    this.event('change');
    runCallback(this.changeHandler, value);
  }

  /** Whether the player moves the content, or it still glides. */
  get isMoving(): boolean {
    return this.state === 'dragged' || this.state === 'gliding';
  }

  private get hasRange(): boolean {
    return this._max > this._min;
  }

  /** Moves to a value. `done` runs when it is there, or when the player has taken over. */
  tweenTo(value: number, ms: number, done?: Callback): void {
    this.stopScroll();
    this.afterMove = done;
    Tween.to(this, { value: this.limit(value) }, ms, Ease.sineInOut, () => {
      this.aim = value;
      this.rest();
    });
  }

  /** Its target has got another size, and moves the content by so much if it can. The new range follows. */
  resized(by: number): void {
    this.aim += by;
    this.isResized = true;
  }

  /** Ends every movement where it is. */
  stopScroll(): void {
    Tween.clearAll(this);
    this.rest();
  }

  /** Stops following the finger. */
  letGo(): void {
    Stage.root.off('mousemove', this, this.onMove);
    Stage.root.off('mouseup', this, this.onRelease);
  }

  private limit(value: number): number {
    return Math.max(this._min, Math.min(this._max, value));
  }

  private onPress(e: PointerEvt): void {
    const { isMoving } = this;
    const isFlung = isMoving && (Math.abs(this.speed) > CREEPING || this._value !== this.limit(this._value));
    if (isMoving && !isFlung) this.position = this.limit(Math.round(this._value));
    this.stopScroll();
    if (!this.touchScrollEnable || !this.hasRange) return;
    const at = this.place(e);
    this.pressAlong = this.vertical ? at.y : at.x;
    this.pressAcross = this.vertical ? at.x : at.y;
    this.state = 'pressed';
    Stage.root.on('mousemove', this, this.onMove);
    Stage.root.on('mouseup', this, this.onRelease);
    // The finger that stops a flung list taps nothing in it.
    if (isFlung && pointer.claim(this.target)) this.startDrag(this.pressAlong);
  }

  private onMove(e: PointerEvt): void {
    const at = this.place(e);
    const along = this.vertical ? at.y : at.x;
    if (this.state === 'pressed') {
      const way = Math.abs(along - this.pressAlong);
      const aside = Math.abs((this.vertical ? at.x : at.y) - this.pressAcross);
      if (Math.max(way, aside) < TAP_SLOP) return;
      // A move across belongs to a list that scrolls the other way, unless this one does so too.
      const other = this.vertical ? this.target.hScrollBar : this.target.vScrollBar;
      if ((aside > way && !other?.hasRange) || !pointer.claim(this.target)) {
        this.state = 'still';
        this.letGo();
        return;
      }
      this.startDrag(along);
    }
    this.position = this.stretch(this.pressValue + this.pressAlong - along);
  }

  private startDrag(along: number): void {
    this.state = 'dragged';
    this.pressAlong = along;
    this.pressValue = this._value;
    this.lastValue = this._value;
    this.speed = 0;
    clock.eachFrame(this.target, this, this.onFrame);
    this.event('start');
  }

  private onRelease(): void {
    this.letGo();
    this.state = this.state === 'dragged' ? 'gliding' : 'still';
    this.speed = Math.max(-MAX_SPEED, Math.min(MAX_SPEED, this.speed));
  }

  private onFrame(ms: number): void {
    if (ms <= 0) return;
    if (this.state === 'dragged') {
      const speed = (this._value - this.lastValue) / ms;
      this.speed += (speed - this.speed) * Math.min(1, ms / SPEED_MEMORY_MS);
      this.lastValue = this._value;
    } else this.glide(ms);
  }

  private glide(ms: number): void {
    const slack = this.elasticDistance / 2;
    const isOutside = this._value !== this.limit(this._value);
    if (isOutside) this.speed = Math.max(-slack / BRAKE_MS, Math.min(slack / BRAKE_MS, this.speed));
    this.speed *= Math.exp(-ms / (isOutside ? BRAKE_MS : GLIDE_MS));
    const next = this._value + this.speed * ms;
    const inside = this.limit(next);
    this.position = Math.max(inside - slack, Math.min(inside + slack, next));
    const hitsEnd = !slack && next !== inside;
    if (Math.abs(this.speed) > STANDING && !hitsEnd) return;
    clock.clear(this.target, this, this.onFrame);
    // Texts are only sharp on whole pixels.
    const end = this.limit(Math.round(this._value));
    const backTime = Math.abs(end - this._value) < 1 ? 0 : this.elasticBackTime;
    Tween.to(this, { position: end }, backTime, Ease.quadOut, () => this.rest());
  }

  /** Beyond the ends the content follows ever more slowly, and never further than the elastic distance. */
  private stretch(value: number): number {
    const inside = this.limit(value);
    const beyond = Math.abs(value - inside);
    if (!beyond) return value;
    return inside + (Math.sign(value - inside) * beyond * this.elasticDistance) / (beyond + this.elasticDistance);
  }

  private rest(): void {
    const { isMoving, afterMove } = this;
    this.state = 'still';
    this.afterMove = null;
    if (isMoving) {
      clock.clear(this.target, this, this.onFrame);
      this.event('end');
    }
    runCallback(afterMove);
  }

  private onWheel(e: PointerEvt): void {
    if (!this.mouseWheelEnable || !this.hasRange) return;
    const before = this._value;
    this.stopScroll();
    this.value += this.scrollSize ? Math.sign(e.delta) * this.scrollSize : e.delta;
    // At its end a list lets the one around it scroll.
    if (this._value !== before) e.stopPropagation();
  }

  /** The pointer beside the target, whose own coordinates move with the content. */
  private place(e: PointerEvt): Point {
    return (this.target.parent ?? this.target).globalToLocal(new Point(e.stageX, e.stageY));
  }
}
