import { Matrix } from '../geom/Matrix';
import { Rect } from '../geom/Rect';
import type { Sprite } from './Sprite';

/** Finds the full screen that hides all below it, so that this is neither drawn nor moved on. */
class Cover {
  readonly candidates = new Set<Sprite>();
  /** The sprites that the covering one lies in, each with the first of its children that is seen. */
  private readonly path = new Map<Sprite, number>();

  /** Looks anew, before each picture. While a screen still moves into its place, it covers nothing. */
  find(width: number, height: number): void {
    this.path.clear();
    let top: Sprite | null = null;
    for (const sprite of this.candidates) if (covers(sprite, width, height)) top = sprite;
    for (let s = top; s?.parent; s = s.parent) this.path.set(s.parent, s.parent.getChildIndex(s));
  }

  /** Index of the first child that is seen. Above 0, what the sprite itself draws isn't seen either. */
  firstSeen(sprite: Sprite): number {
    return this.path.size ? (this.path.get(sprite) ?? 0) : 0;
  }

  hides(sprite: Sprite): boolean {
    if (!this.path.size || !sprite.parent) return false;
    const first = this.path.get(sprite.parent);
    return first !== undefined && sprite.parent.getChildIndex(sprite) < first;
  }
}

function covers(sprite: Sprite, width: number, height: number): boolean {
  if (!sprite.displayedInStage) return false;
  const matrix = new Matrix();
  for (let s: Sprite | null = sprite; s; s = s.parent) {
    if (!s.visible || s.alpha < 1 || s.mask || s.lifted || (s.scrollRect && s !== sprite)) return false;
    matrix.combine(s.localMatrix, matrix);
  }
  if (!matrix.isUpright) return false;
  const { x, y, right, bottom } = matrix.applyRect(new Rect(0, 0, sprite.width, sprite.height));
  return x <= 0 && y <= 0 && right >= width && bottom >= height;
}

export const cover = new Cover();
