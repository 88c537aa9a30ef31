import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold } from '@/component/layout/tokens';
import { ColorFilter, drawPicture, Ease, measureTextWidth, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { RoleBonesView } from '../role/RoleBonesView';

const WIDTH = 480;
const HEIGHT = 560;
const PLATE_HEIGHT = 62;
/** The listener's light. */
const SHADE = 0.72;
const LEFT = 0;

/**
 * Somebody in a dialogue, from the belt up, with his name on a plate at his feet's end. The middle of his lower edge is the
 * sprite's own point. Who stands on the right looks to the left.
 */
export class DialogueHeadView extends Sprite {
  private readonly figure = this.addChild(new Sprite());
  private readonly plate = this.addChild(new Sprite());
  private bones: RoleBonesView | null = null;

  /** `boneMode`: with his joints, where he has some. */
  setData(side: number, assetsId: number, name: string, _uiType = 0, boneMode = false): void {
    const { graphics } = this.figure;
    graphics.clear();
    this.bones?.destroy();
    this.bones = null;
    this.figure.scaleX = side === LEFT ? 1 : -1;
    if (boneMode) {
      this.bones = this.figure.addChild(new RoleBonesView()).pos(0, -HEIGHT / 2) as RoleBonesView;
      this.bones.offsetType = 'dialogue';
      this.bones.setData(assetsId);
    } else if (assetsId > 0) {
      drawPicture(graphics, AssetsUtil.getBigHeadUrl(assetsId), -WIDTH / 2, -HEIGHT, WIDTH, HEIGHT);
    }
    this.drawName(name);
  }

  /** He speaks. */
  light(): void {
    this.figure.filters = null;
    this.plate.visible = true;
    Tween.to(this, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(180), Ease.sineOut);
  }

  /** He listens. */
  dark(): void {
    this.figure.filters = [ColorFilter.brightness(SHADE)];
    this.plate.visible = false;
    Tween.to(this, { scaleX: 0.97, scaleY: 0.97 }, SpeedUtil.transformTime(180), Ease.sineOut);
  }

  private drawName(name: string): void {
    const { graphics } = this.plate;
    graphics.clear();
    if (!name) return;
    const width = Math.max(220, measureTextWidth(name, 32, 'title') + 60);
    const top = -PLATE_HEIGHT / 2;
    const frame = { grid: skinGrid('plate') };
    drawPicture(graphics, skinUrl('plate'), -width / 2, top, width, PLATE_HEIGHT, frame);
    const style = { font: 'title', size: 32, color: gold[100], align: 'center', valign: 'middle' } as const;
    graphics.fillText(name, 0, 0, style);
  }
}
