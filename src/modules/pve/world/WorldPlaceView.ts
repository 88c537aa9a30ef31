import { RoleView } from '@/component';
import { Ease, Image, Rect, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** How far the clouds drift apart, and for how long. */
const DRIFT = 100;
const DRIFT_MS = 2500;
/** Its name, and the houses that are painted beside it. */
const TOUCH = new Rect(-200, -190, 320, 240);
/** The name stands beside whoever has come there. */
const NAME = { x: 84, y: -76 };

/** A place on the world map: its name, under clouds until the player can go there. A tap raises "POINT_CLICK". */
export class WorldPlaceView extends RoleView {
  private readonly nameImg = this.content.addChild(new Image());
  private leftCloud: Image | null = null;
  private rightCloud: Image | null = null;

  override roleUpdate(): void {
    const { role, nameImg } = this;
    if (!role) return;
    nameImg.skin = AssetsUtil.getWorldPlaceNameUrl(role.id);
    nameImg.anchorX = nameImg.anchorY = 0.5;
    nameImg.pos(NAME.x, NAME.y);
    this.content.hitArea = TOUCH;
  }

  /** It has no body that moves. */
  override update(): void {}

  drawCloud(): void {
    if (this.rightCloud) return;
    this.rightCloud = this.addCloud('cloud_big', 0, 0.5);
    this.leftCloud = this.addCloud('cloud_small', -DRIFT, 1);
  }

  /** The clouds drift apart, and are gone. */
  hideCloud(): void {
    const { leftCloud, rightCloud } = this;
    this.leftCloud = this.rightCloud = null;
    if (leftCloud) drift(leftCloud, -DRIFT);
    if (rightCloud) drift(rightCloud, DRIFT);
  }

  protected override get tapEvent(): string {
    return 'POINT_CLICK';
  }

  private addCloud(name: string, x: number, anchorY: number): Image {
    const cloud = this.addChild(new Image(AssetsUtil.getWorldCloudUrl(name)));
    cloud.anchorX = 0.5;
    cloud.anchorY = anchorY;
    cloud.mouseEnabled = false;
    cloud.x = x;
    return cloud;
  }
}

function drift(cloud: Image, by: number): void {
  const ms = SpeedUtil.transformTime(DRIFT_MS);
  Tween.to(cloud, { x: cloud.x + by, alpha: 0 }, ms, Ease.sineOut, () => cloud.destroy());
}
