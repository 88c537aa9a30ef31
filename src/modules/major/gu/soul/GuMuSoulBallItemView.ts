import { PieRing } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { TipsView } from '@/core/ui';
import { drawPicture, Sprite, stamp, Tween } from '@/engine';

const SIZE = 104;
const BALL = 82;
const PLATE = { y: 92, width: 112, height: 30 };

/** One of the balls of a soul level, in a ring that fills. It stands on its middle. */
export class GuMuSoulBallItemView extends Sprite {
  /** Its place on the circle, in degrees. */
  stAngle = 0;
  private readonly ring = this.addChild(new PieRing({ size: SIZE }));
  private readonly plate = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(SIZE, SIZE).pivot(SIZE / 2, SIZE / 2);
  }

  setType(type: number): void {
    const inset = (SIZE - BALL) / 2;
    this.graphics.clear();
    drawPicture(this.graphics, `ui/gu/soul_ball_${type}.png`, inset, inset, BALL, BALL);
  }

  updateQi(exp: number, most: number): void {
    const { graphics } = this.plate;
    const isFull = exp >= most;
    this.ring.tweenTo(Math.min(1, exp / most));
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', (SIZE - PLATE.width) / 2, PLATE.y, PLATE.width, PLATE.height);
    graphics.fillText(isFull ? '圓滿' : `${exp}/${most}`, SIZE / 2, PLATE.y + PLATE.height / 2, {
      font: 'body',
      size: 19,
      bold: true,
      align: 'center',
      valign: 'middle',
      color: isFull ? onDark.number : onDark.text,
    });
  }

  /** `layer` lies over the balls, and takes the light. */
  actionEffect(layer: Sprite): void {
    stamp(this);
    TipsView.showEffect('strengthen_succ', layer, this.x, this.y);
  }

  switchEffect(): void {
    Tween.clearAll(this);
  }
}
