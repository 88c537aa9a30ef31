import { EffectView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import type { Standing } from '@/component/scene';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, drawPicture, Ease, measureTextWidth, Rect, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const ICON = 36;
const TEXT_SIZE = 18;
/** The plate with the name. */
const PLATE = { y: 14, height: 26, rim: 6 };
/** From this quality on it glows. */
const PRECIOUS = 5;
const GLOWS = ['orange', 'red', 'gold', 'colour'];
const GLOW_SCALE = 0.7;

/** It springs from so far above its place, and so much higher. */
const [FROM, LEAP] = [100, 30];
const SPRING_MS = 200;

/** Something that a beaten guard has left on the ground. "E_PICK" with a tap. */
export class MazeDropItemRenderer extends Sprite implements Standing {
  layer = 2;
  group = 0;
  index = 0;
  readonly body = null;
  private readonly content = new Sprite();

  constructor(
    readonly awardItem: AwardItem,
    private readonly centerPoint: { x: number; y: number },
  ) {
    super();
    const { color } = awardItem.getTemplate();
    if (color >= PRECIOUS) {
      const key = `${GLOWS[Math.min(color - PRECIOUS, GLOWS.length - 1)]}_item_effect`;
      this.addChild(EffectView.create().setData(key, true, true, { scale: GLOW_SCALE }));
    }
    this.addChild(this.content);
    this.mouseEnabled = true;
    this.draw(false);
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_PICK'));
  }

  /** It springs to its place, and then says what it is. */
  show(x: number, y: number): void {
    this.pos(this.centerPoint.x, this.centerPoint.y - FROM);
    Tween.to(this, { x }, 2 * SPRING_MS, Ease.sineIn);
    Tween.to(this, { y: this.y - LEAP }, SPRING_MS, Ease.sineIn, () =>
      Tween.to(this, { y }, SPRING_MS, Ease.sineIn, () => this.draw(true)),
    );
  }

  private draw(showName: boolean): void {
    const { awardItem, content } = this;
    const { graphics } = content;
    graphics.clear();
    drawPicture(graphics, AssetsUtil.getItemUrl(awardItem.id), -ICON / 2, -ICON / 2, ICON, ICON);
    if (!showName) return;
    const template = awardItem.getTemplate();
    const text = awardItem.num > 1 ? `${template.name}x${awardItem.num}` : template.name;
    const width = measureTextWidth(text, TEXT_SIZE) + 2 * PLATE.rim;
    drawPicture(graphics, skinUrl('cellTag'), -width / 2, PLATE.y, width, PLATE.height, { grid: skinGrid('cellTag') });
    const color = template.getHexColor();
    const style = { font: 'body', size: TEXT_SIZE, color, align: 'center', valign: 'middle' } as const;
    graphics.fillText(text, 0, PLATE.y + PLATE.height / 2, style);
    this.hitArea = new Rect(-width / 2, -ICON / 2, width, ICON + PLATE.height);
  }
}
