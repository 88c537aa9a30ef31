import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MapGround } from './MapGround';

const FLY_MS = 420;
const NEARER = 1.5;

type Picture = Parameters<MapGround['setMap']>[0];

/** Ground as it was when a fight began: it comes towards the player and dissolves. */
export class ScreenShot extends Sprite {
  constructor(
    private readonly seenWidth: number,
    private readonly seenHeight: number,
  ) {
    super();
    this.mouseEnabled = false;
  }

  /** Shows what lies around a place, and stands there. `grounds`: the pictures, and where each of them lies. */
  setGrounds(grounds: readonly { picture: Picture; ox: number; oy: number }[], x: number, y: number): this {
    const [left, top] = [x - this.seenWidth / 2, y - this.seenHeight / 2];
    const [right, bottom] = [left + this.seenWidth, top + this.seenHeight];
    for (const { picture, ox, oy } of grounds) {
      const { width = 0, height = 0 } = picture ?? {};
      if (ox > right || oy > bottom || ox + width < left || oy + height < top) continue;
      const ground = this.addChild(new MapGround()).pos(ox, oy);
      ground.setMap(picture);
      ground.showAll(left - ox, top - oy, right - ox, bottom - oy);
    }
    return this.pivot(x, y).pos(x, y);
  }

  flyOut(): void {
    const ms = SpeedUtil.transformTime(FLY_MS);
    Tween.to(this, { scaleX: NEARER, scaleY: NEARER, alpha: 0 }, ms, Ease.sineIn, () => this.destroy());
  }
}
