import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth, Sprite, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Item } from '@/model/meta/item/Item';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const HEIGHT = 54;
const BAR_HEIGHT = 38;
const ICON = 46;
const TEXT_LEFT = 42;
const TEXT_SIZE = 21;
const SMALLEST_TEXT = 18;
const LONG_COUNT = 100_000;

/** A currency and how much of it the player has. Raises "E_CLICK" with the item. */
export class ResListViewItem extends Sprite {
  item: Item | null = null;
  /** Shows that a tap leads to where one gets more. */
  hasMore = false;

  constructor() {
    super();
    this.size(0, HEIGHT);
    this.on('mousedown', null, () => stamp(this));
    this.on('click', null, () => Dispatcher.dispatch(this, 'E_CLICK', { item: this.item }));
  }

  setItem(item: Item): void {
    this.item = item;
    follow(this, item, this.refresh);
  }

  draw(): void {
    const { graphics, width, item } = this;
    graphics.clear();
    if (!item) return;
    const middle = HEIGHT / 2;
    TextureUtil.drawSkin(graphics, 'resourceBar', 0, middle - BAR_HEIGHT / 2, width, BAR_HEIGHT);
    drawPicture(graphics, AssetsUtil.getItemUrl(item.templateId), 18 - ICON / 2, middle - ICON / 2, ICON, ICON);
    if (this.hasMore) drawPicture(graphics, skinUrl('plus'), width - 30, middle - 13);
    this.drawCount(item.num, width - TEXT_LEFT - (this.hasMore ? 32 : 12));
  }

  private refresh(): void {
    this.callLater(this, this.draw);
  }

  /** What is too long gets smaller, and then loses its decimals. */
  private drawCount(count: number, room: number): void {
    const widthOf = (text: string, size: number) => measureTextWidth(text, size, 'body', true);
    let text = GameResource.getLongNumber(count, LONG_COUNT);
    const size = widthOf(text, TEXT_SIZE) > room ? SMALLEST_TEXT : TEXT_SIZE;
    if (widthOf(text, size) > room) text = text.replace(/\.\d+/, '');
    const style = { font: 'body', size, bold: true, color: onDark.text, valign: 'middle' } as const;
    this.graphics.fillText(text, TEXT_LEFT, HEIGHT / 2, style);
  }
}
