import { Stamp } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import type { ElementPointTemplate } from '@/conf/trial/trial';
import { Dispatcher, Image, Rect, Sprite, stamp, View } from '@/engine';

const SIZE = 176;
const PLATE = { y: 52, width: 100, height: 38 };

/** One of the five guards of a tier. A tap raises "E_ATTACK" with his template while he stands. */
export class ElementPointViewPoint extends View {
  template: ElementPointTemplate | null = null;
  private readonly portrait = this.addChild(new Image());
  private readonly plate = this.addChild(new Sprite());
  private readonly mark = this.addChild(new Stamp(true));
  private isPassed = false;

  constructor() {
    super();
    this.portrait.pos(-SIZE / 2, -SIZE / 2);
    this.hitArea = new Rect(-SIZE / 2, -SIZE / 2, SIZE, SIZE);
    this.on('mousedown', this, () => stamp(this.portrait));
    this.on('click', this, () => {
      if (!this.isPassed) Dispatcher.dispatch(this, 'E_ATTACK', this.template);
    });
  }

  setData(template: ElementPointTemplate, isPassed: boolean): void {
    const { portrait, plate, mark } = this;
    if (template !== this.template) mark.reset();
    this.template = template;
    this.isPassed = isPassed;
    this.name = `guard${template.id}`;
    portrait.skin = `ui/elementpoint/guard_${template.characterId}.png`;
    portrait.gray = isPassed;
    mark.show(isPassed ? '已擊敗' : '');
    const { y, width, height } = PLATE;
    plate.graphics.clear();
    TextureUtil.drawSkin(plate.graphics, 'plate', -width / 2, y, width, height);
    plate.graphics.fillText(template.name, 0, y + height / 2 - 1, {
      font: 'title',
      size: 23,
      align: 'center',
      valign: 'middle',
      color: isPassed ? onDark.soft : gold[100],
    });
  }
}
