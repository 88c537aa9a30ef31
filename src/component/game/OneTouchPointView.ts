import type { Place } from '@/core/ui';
import { drawPicture, Sprite } from '@/engine';

const SIZE = 64;
const DOT = 'ui/smallgame/onetouch/one_touch_point.png';
const LIGHT = 'ui/smallgame/onetouch/one_touch_point_eff.png';
/** Ticks of a pulse, in which the light grows and fades. */
const ROUND = 20;

/** A point of a figure. Its middle is its own point. */
export class OneTouchPointView extends Sprite {
  private readonly light = this.addChild(new Sprite());
  private readonly dot = this.addChild(new Sprite());
  private tick = 0;

  constructor(
    /** Its index in the figure. */
    readonly port: number,
    readonly vector2f: Place,
  ) {
    super();
    this.pos(vector2f.x, vector2f.y);
    drawPicture(this.light.graphics, LIGHT, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    drawPicture(this.dot.graphics, DOT, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    this.hideEff();
  }

  /** The stroke has reached it. */
  showEff(): void {
    this.tick = 0;
    this.light.visible = true;
    this.dot.scale(1.2);
    this.frameLoop(1, this, this.onTick);
    this.onTick();
  }

  hideEff(): void {
    this.clearTimer(this, this.onTick);
    this.light.visible = false;
    this.dot.scale(1);
  }

  private onTick(): void {
    if (!this.isSeen && this.tick) return;
    const step = this.tick++ % ROUND;
    this.light.scale(1 + step / 10).alpha = 1 - step / 30;
  }
}
