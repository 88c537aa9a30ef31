import { PieRing } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { drawPicture, Sprite, stamp } from '@/engine';
import { FOSTER_VALUES, type Warrior } from '@/model/meta/warrior/Warrior';

const SIZE = 128;
const BALL = 104;
const PLATE = { y: 116, width: 150, height: 34 };

/** One of the five values: a ball in a ring that fills. It stands on its middle. */
export class WarriorFosterBallItemView extends Sprite {
  private readonly ring = this.addChild(new PieRing({ size: SIZE }));
  private readonly plate = this.addChild(new Sprite());

  /** `type`: 1 to 5. `stAngle`: its place on the ring, in degrees against the clock. */
  constructor(
    readonly type: number,
    readonly stAngle: number,
  ) {
    super();
    const inset = (SIZE - BALL) / 2;
    this.size(SIZE, SIZE).pivot(SIZE / 2, SIZE / 2);
    drawPicture(this.graphics, `ui/bg/foster_ball_${type}.png`, inset, inset, BALL, BALL);
  }

  /** `runs`: the ring goes on from what it shows. */
  show(warrior: Warrior, runs: boolean): void {
    const { field, key } = FOSTER_VALUES[this.type - 1];
    const max = warrior.getNextFosterTemplate()?.fosterMax ?? 0;
    const isFull = warrior[field] >= max;
    const share = isFull ? 1 : warrior[field] / max;
    if (runs) this.ring.tweenTo(share);
    else this.ring.share = share;

    const { graphics } = this.plate;
    const text = `${PropertyConstants.getShortTitle(key)} ${isFull ? '圓滿' : `${warrior[field]}/${max}`}`;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', (SIZE - PLATE.width) / 2, PLATE.y, PLATE.width, PLATE.height);
    graphics.fillText(text, SIZE / 2, PLATE.y + PLATE.height / 2, {
      font: 'body',
      size: 20,
      bold: true,
      color: isFull ? onDark.number : onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }

  /** A gain lands. `layer` lies over the balls, and takes the light. */
  actionEffect(layer: Sprite): void {
    stamp(this);
    TipsView.showEffect('strengthen_succ', layer, this.x, this.y);
  }
}
