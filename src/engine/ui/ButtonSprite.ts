import { changes } from '../display/changes';
import { Sprite } from '../display/Sprite';
import { Matrix } from '../geom/Matrix';
import type { PointerEvt } from '../stage/PointerEvt';
import { Ease } from '../time/Ease';
import { Tween } from '../time/Tween';

/** As buttons do, it comes down on the page like a seal. */
const STAMP_SCALE = 1.12;
const STAMP_MS = 140;

/** Anything drawn that can be tapped like a button. A subclass says in `onClick` what a tap does. */
export class ButtonSprite extends Sprite {
  /** Apart from the sprite's own scale, which others may set or move meanwhile. */
  private readonly stamp = { scale: 1 };
  private readonly stamped = new Matrix();

  constructor() {
    super();
    this.on('mousedown', this, this.onPress);
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}

  override get localMatrix(): Matrix {
    const own = super.localMatrix;
    const { scale } = this.stamp;
    if (scale === 1) return own;
    const { x, y, width, height } = this.getOwnBounds();
    const rest = 1 - scale;
    this.stamped.setTo(scale, 0, 0, scale, (x + width / 2) * rest, (y + height / 2) * rest);
    return this.stamped.combine(own, this.stamped);
  }

  private onPress(): void {
    this.stamp.scale = STAMP_SCALE;
    const tween = Tween.to(this.stamp, { scale: 1 }, STAMP_MS, Ease.backOut, null, 0, true);
    tween.update = () => changes.count++;
  }
}
