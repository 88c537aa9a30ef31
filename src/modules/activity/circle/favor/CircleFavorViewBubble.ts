import { hover, ItemView_88_80 } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import { chance, Ease, Image, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZE = { width: 154, height: 146 };
const FADE_MS = 600;

/** Something that a partner's boxes hold, in a bubble that floats. */
export class CircleFavorViewBubble extends Sprite {
  private readonly float = this.addChild(new Sprite());
  private readonly item = new ItemView_88_80();

  constructor() {
    super();
    this.float.addChildren(new Image('ui/circleactivity/favor_bubble.png'), this.item.pos(33, 29));
    this.size(SIZE.width, SIZE.height);
  }

  setData(itemId: number, scale: number): void {
    this.scale(scale);
    this.item.dataSource = AwardItem.createBy(itemId, 1);
    hover(this.float, { x: 0, y: 10 + 8 * chance(), ms: 3400 + 1600 * chance(), phase: chance() });
  }

  changeData(itemId: number): void {
    const { item } = this;
    const ms = SpeedUtil.transformTime(FADE_MS);
    Tween.to(item, { alpha: 0 }, ms, Ease.sineIn, () => {
      item.dataSource = AwardItem.createBy(itemId, 1);
      Tween.to(item, { alpha: 1 }, ms, Ease.sineIn);
    });
  }
}
