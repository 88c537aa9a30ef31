import { ItemView_88_80 } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Button, Dispatcher, drawPicture, Rect, Sprite, View } from '@/engine';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type { FavorGift } from './FavorGift';

const SIZE = 88;
/** A press that lasts until the tooltip shows reads what the gift is, and picks none. */
const READING_MS = 320;
const ABOVE = 5;
const MINUS = 34;
const STRIP = 28;

/** A gift to pick from. A short tap raises "ADD_NUM", its minus "SUB_NUM", both with the gift. */
export class FavorGiftView extends View {
  private readonly itemView = this.addChild(new ItemView_88_80());
  private readonly countView = this.addChild(new Sprite());
  private readonly minusBtn = this.addChild(new Button(skinUrl('minus')));

  constructor() {
    super();
    const { itemView, minusBtn } = this;
    this.size(SIZE, SIZE);
    itemView.tooltipDelay = READING_MS;
    itemView.tooltipLayout = ABOVE;
    itemView.on('ITEM_CLICK', this, () => Dispatcher.dispatch(this, 'ADD_NUM', this.dataSource));
    this.countView.mouseEnabled = false;
    minusBtn.size(MINUS, MINUS).pos(SIZE - MINUS + 8, -8);
    minusBtn.hitArea = new Rect(-6, -6, MINUS + 12, MINUS + 12);
    minusBtn.clickHandler = () => Dispatcher.dispatch(this, 'SUB_NUM', this.dataSource);
  }

  override get dataSource(): FavorGift | null {
    return super.dataSource;
  }

  override set dataSource(gift: FavorGift | null) {
    super.dataSource = gift;
    follow(this, [gift, gift?.item], this.draw);
    this.draw();
  }

  private draw(): void {
    const { dataSource: gift, itemView, countView, minusBtn } = this;
    const num = gift?.num ?? 0;
    this.name = gift ? `gift${gift.item.templateId}` : '';
    itemView.showNum = num === 0;
    itemView.dataSource = gift?.item ?? null;
    minusBtn.visible = num > 0;
    countView.graphics.clear();
    if (!gift || !num) return;
    const text = GameResource.fill('{0}/{1}', ...[num, gift.item.num].map(GameResource.getLongNumber));
    drawPicture(countView.graphics, 'ui/custom/shadow_bg.png', 3, SIZE - STRIP - 3, SIZE - 6, STRIP);
    countView.graphics.fillText(text, SIZE / 2, SIZE - STRIP / 2 - 3, {
      font: 'body',
      size: 20,
      bold: true,
      color: onDark.text,
      align: 'center',
      valign: 'middle',
    });
  }
}
