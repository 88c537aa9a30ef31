import { Ease, Sprite, Tween } from '@/engine';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { MapGround } from '@/view/scene';

const FLY_MS = 420;
const NEARER = 1.5;

/** The ground as it was when a fight began: it comes towards the player and dissolves. */
export class PveSceneScreenShot extends Sprite {
  private readonly ground = this.addChild(new MapGround());

  constructor(
    private readonly seenWidth: number,
    private readonly seenHeight: number,
  ) {
    super();
    this.mouseEnabled = false;
  }

  /** Shows what lies around a place, and stands there. */
  setData({ map }: PveScene, x: number, y: number): void {
    this.ground.setMap(map);
    this.ground.showAll(
      x - this.seenWidth / 2,
      y - this.seenHeight / 2,
      x + this.seenWidth / 2,
      y + this.seenHeight / 2,
    );
    this.pivot(x, y).pos(x, y);
  }

  flyOut(): void {
    const ms = SpeedUtil.transformTime(FLY_MS);
    Tween.to(this, { scaleX: NEARER, scaleY: NEARER, alpha: 0 }, ms, Ease.sineIn, () => this.destroy());
  }
}
