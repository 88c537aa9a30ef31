import { ItemView } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, Ease, measureTextWidth, Tween } from '@/engine';
import { Item } from '@/model/meta/item/Item';
import { SpeedUtil } from '@/utils/SpeedUtil';

const [CELL, ICON, HEIGHT] = [74, 58, 92];
const PLATE = { y: 64, height: 26, rim: 8 };
const NAME = { font: 'body', size: 18, align: 'center', valign: 'middle' } as const;
const FADE_MS = 320;

/** A prop that can be used at once, on a disc, with its name. A tap raises "ITEM_CLICK" with it and this cell. */
export class MazePropItemView extends ItemView {
  private wasEmpty = true;

  constructor() {
    super(CELL, ICON);
    this.size(CELL, HEIGHT);
    this.showToolTip = false;
  }

  override onClick(): void {
    if (this.item) Dispatcher.dispatch(this, 'ITEM_CLICK', this.item, this);
  }

  override drawCell(): void {
    const { graphics } = this.cellView;
    graphics.clear();
    drawPicture(graphics, skinUrl('featureRound'), 0, 0, CELL, CELL);
    if (this.item && this.wasEmpty) {
      this.itemView.alpha = 0;
      Tween.to(this.itemView, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    }
    this.wasEmpty = !this.item;
  }

  override drawName(): void {
    const { graphics } = this.textView;
    graphics.clear();
    const { item } = this;
    if (!(item instanceof Item)) return;
    const template = item.getTemplate();
    const width = Math.min(CELL + 8, measureTextWidth(template.name, NAME.size) + 2 * PLATE.rim);
    const [x, y] = [CELL / 2, PLATE.y + PLATE.height / 2];
    drawPicture(graphics, skinUrl('cellTag'), x - width / 2, PLATE.y, width, PLATE.height, {
      grid: skinGrid('cellTag'),
    });
    graphics.fillText(template.name, x, y, { ...NAME, color: template.getHexColor() });
    const count = { font: 'body', size: 20, bold: true, color: onDark.text, stroke: ink[900] } as const;
    graphics.fillText(`x${item.num}`, CELL - 2, PLATE.y, { ...count, align: 'right', valign: 'bottom' });
  }
}
