import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import type { ResonatePointTemplate } from '@/conf/warrior/warrior';
import { drawPicture, Rect, Sprite } from '@/engine';
import { type PointState, ResonateArenaPointRender } from './ResonateArenaPointRender';

const WIDTH = 560;
const HEIGHTS = { small: 230, great: 265 };
/** Of the doorway's middle and of the sign, from the foot. */
const DOOR = 92;
const SIGN = { width: 176, height: 38, y: 30 };

/** A storey of the tower: lit once the player has come so far. */
export class ResonateArenaPointView extends Sprite {
  readonly render: ResonateArenaPointRender;
  private readonly kind: keyof typeof HEIGHTS;

  constructor(readonly template: ResonatePointTemplate) {
    super();
    this.kind = template.type === 1 ? 'small' : 'great';
    this.size(WIDTH, HEIGHTS[this.kind]);
    this.render = this.addChild(new ResonateArenaPointRender(template));
    this.render.name = `point${template.id}`;
    this.render.pos(WIDTH / 2, this.height - DOOR);
    // The doorway, from pillar to pillar.
    this.render.hitArea = new Rect(-130, -70, 260, 130);
    const sign = this.addChild(new Sprite()).pos((WIDTH - SIGN.width) / 2, this.height - SIGN.y);
    TextureUtil.drawSkin(sign.graphics, 'plate', 0, 0, SIGN.width, SIGN.height);
    sign.graphics.fillText(`第${template.level}關 ${template.name}`, SIGN.width / 2, SIGN.height / 2, {
      font: 'title',
      size: 21,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
  }

  show(state: PointState): void {
    const { graphics, width, height, kind } = this;
    graphics.clear();
    const light = state === 'ahead' ? 'off' : 'on';
    drawPicture(graphics, `ui/resonatearena/storey_${kind}_${light}.png`, 0, 0, width, height);
    this.render.show(state);
  }
}
