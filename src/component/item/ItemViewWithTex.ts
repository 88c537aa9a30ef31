import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { drawPicture, drawRichText, measureRichText, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import type { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { ItemTooltip } from '../tooltip/ItemTooltip';
import { TooltipBox } from '../tooltip/TooltipBox';
import { ItemContext } from './ItemContext';
import { type ItemLike, templateOf } from './shown';

const PADDING = 12;
/** Icons stand out a little over their text. */
const ICON_SHARE = 1.45;

/**
 * An item and its count in a line: what the player holds, gets, or has to pay. It follows the bag, so that a price turns red
 * as soon as it can't be paid any more. Without a width of its own it is as wide as what it shows.
 */
export class ItemViewWithTex extends TooltipBox {
  /** Of icon and texts, without the ground. */
  contentWidth = 0;
  private followed: Updater | null = null;

  constructor(public context = new ItemContext()) {
    super();
    this.tooltipClass = ItemTooltip;
  }

  override get dataSource(): ItemLike | null {
    return super.dataSource;
  }

  override set dataSource(item: ItemLike | null) {
    super.dataSource = item;
    this.tooltipData = item;
    this.follow(item instanceof ConsumeItem ? GameData.itemData.getDefaultItem(item.id) : item);
    this.draw();
  }

  /** To be called when the context has changed. */
  draw(): void {
    const { context, graphics, dataSource: item } = this;
    graphics.clear();
    const { bgTex, sizeGrid, fontSize, borderColor, iconX } = context;
    const colors = context.colorMap ?? TextUtil.colorDarkMap;
    const style: TextStyle = {
      font: 'body',
      size: fontSize,
      bold: true,
      color: colors.c,
      stroke: borderColor || null,
      valign: 'middle',
    };
    const markup = item ? TextUtil.parse(this.write(item, !iconX), null, colors) : '';
    this.contentWidth = item ? Math.ceil(measureRichText(markup, style).width) : 0;
    const padding = bgTex ? PADDING : 0;
    const width = context.width || this.contentWidth + 2 * padding;
    const height = context.height || Math.ceil(fontSize * ICON_SHARE);
    if (bgTex) drawPicture(graphics, bgTex, 0, 0, width, height, { grid: sizeGrid });
    if (item && iconX) {
      const size = this.iconSize;
      drawPicture(graphics, this.iconOf(item), iconX, (height - size) / 2, size, size);
    }
    if (item) drawRichText(graphics, markup, (width - this.contentWidth) / 2, height / 2, style);
    this.size(width, height);
  }

  private get iconSize(): number {
    return Math.round(this.context.fontSize * ICON_SHARE);
  }

  private iconOf(item: ItemLike): string {
    return this.context.iconTex || UIUtil.getSmallItemUrl(templateOf(item)?.id ?? 0);
  }

  /** The whole line as a tagged text. */
  private write(item: ItemLike, withIcon: boolean): string {
    const { context, iconSize } = this;
    const { textureSpace, iconOnRight, leftDesc, rightDesc, leftColor, rightColor } = context;
    const icon = withIcon
      ? TextUtil.createImageText(this.iconOf(item), '', iconSize, iconSize, 0, 0, iconOnRight ? 0 : textureSpace)
      : '';
    const text = this.nameText(item) + GameResource.fill(context.desc, this.countText(item));
    const line = iconOnRight ? text + icon : icon + text;
    return colored(leftDesc, leftColor) + line + colored(rightDesc, rightColor);
  }

  private nameText(item: ItemLike): string {
    const { showName, showNameFormat, name, nameColor } = this.context;
    const template = templateOf(item);
    if (!showName || !template) return '';
    const text = GameResource.fill(showNameFormat, TextUtil.escape(name || template.name));
    const isOnPaper = this.context.colorMap === TextUtil.colorBrightMap;
    return colored(text, nameColor || (isOnPaper ? template.getHexColorInBright() : template.getHexColor()));
  }

  private countText(item: ItemLike): string {
    const { showNeed, onlyShowNeed, inComeForm, enoughColor, notEnoughColor, hasColor, colorMap } = this.context;
    const colors = colorMap ?? TextUtil.colorDarkMap;
    const num = 'getNum' in item ? item.getNum() : 0;
    const count = (inComeForm ? '+' : '') + GameResource.getLongNumber(num);
    if (!(item instanceof ConsumeItem)) return colored(count, enoughColor);
    const held = GameData.itemData.getItemNum(item.id);
    const color = held >= num ? enoughColor || colors.g : notEnoughColor || colors.r;
    if (!showNeed || onlyShowNeed) return colored(count, color);
    return colored(GameResource.getLongNumber(held), color) + colored(`/${count}`, hasColor);
  }

  private follow(item: Updater | ItemLike | null): void {
    this.followed?.offUpdate(this, this.draw);
    this.followed = item instanceof Item ? item : null;
    this.followed?.onUpdate(this, this.draw);
  }
}

function colored(text: string, color: string): string {
  return text && color ? `<${color}>${text}<#n>` : text;
}
