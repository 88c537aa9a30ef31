import type { Sprite } from '../display/Sprite';
import { Point } from '../geom/Point';
import type { Rect } from '../geom/Rect';
import { clock } from '../time/Clock';
import type { Pointer } from './pointer';

/** Moves smaller than this are a trembling finger: the sprite can still be tapped. */
const SLACK = 10;

/** How fast a sprite springs back into its area: the share of the way that is left after each ms. */
const SPRING = 0.985;

/** A sprite that follows the pointer. */
export class Drag {
  private readonly start: Point;
  private readonly offset: Point;
  private moved = false;

  constructor(
    readonly sprite: Sprite,
    private readonly pointer: Pointer,
    private readonly area: Rect | null,
    private readonly elastic: number,
  ) {
    this.start = new Point(pointer.x, pointer.y);
    const at = this.pointerInParent();
    this.offset = new Point(sprite.x - at.x, sprite.y - at.y);
    sprite.event('dragstart');
  }

  move(): void {
    const { sprite, pointer, area, elastic } = this;
    if (!this.moved && this.start.distance(pointer.x, pointer.y) > SLACK) {
      this.moved = true;
      if (!pointer.claim(sprite)) return;
    }
    const at = this.pointerInParent();
    const x = at.x + this.offset.x;
    const y = at.y + this.offset.y;
    if (area) sprite.pos(hold(x, area.x, area.right, elastic), hold(y, area.y, area.bottom, elastic));
    else sprite.pos(x, y);
    sprite.event('dragmove');
  }

  end(): void {
    const { sprite, area } = this;
    if (sprite.destroyed) return;
    if (area && this.elastic) clock.eachFrame(sprite, this, this.springBack);
    sprite.event('dragend');
  }

  /** Leaves the sprite where it is while it springs back. */
  stop(): void {
    clock.clear(this.sprite, this, this.springBack);
  }

  private springBack(ms: number): void {
    const { sprite } = this;
    const area = this.area!;
    const x = hold(sprite.x, area.x, area.right, 0);
    const y = hold(sprite.y, area.y, area.bottom, 0);
    const left = SPRING ** ms;
    if (Math.abs(sprite.x - x) < 0.5 && Math.abs(sprite.y - y) < 0.5) {
      sprite.pos(x, y);
      this.stop();
    } else sprite.pos(x + (sprite.x - x) * left, y + (sprite.y - y) * left);
  }

  private pointerInParent(): Point {
    const point = new Point(this.pointer.x, this.pointer.y);
    return this.sprite.parent?.globalToLocal(point) ?? point;
  }
}

/** Keeps a place between two ends; beyond them it gives way less and less, up to `elastic`. */
function hold(v: number, from: number, to: number, elastic: number): number {
  if (v < from) return from - give(from - v, elastic);
  if (v > to) return to + give(v - to, elastic);
  return v;
}

function give(beyond: number, elastic: number): number {
  return elastic ? (beyond * elastic) / (beyond + elastic) : 0;
}
