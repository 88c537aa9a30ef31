import { ItemContext, ItemTooltip, TooltipBox } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { INN_EXP } from '@/conf/inn/InnConstants';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { drawPicture, drawRichText, measureRichText, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

const USUAL = { width: 100, height: 36 };
const ICON_SHARE = 1.45;

const [GAIN, LOSS] = ['#71FF45', '#FF4A4A'];
/** The count shows its change three times. */
const FLASH = { ms: 150, steps: 6 };
const FLOAT_MS = 600;

/**
 * An item with its count, as the inn's screens show it. When what the player holds changes, the count flashes and the
 * difference floats up. In `desc`, a lone "{0}" is the count; beside "{1}" it is the name.
 */
export class InnInfoItemWithTex extends TooltipBox {
  contentWidth = 0;
  contentHeight = 0;
  /** The count that was last seen. */
  private targetNum = 0;
  private frame = 0;
  private textX = 0;

  constructor(readonly context = new ItemContext()) {
    super();
    this.tooltipClass = ItemTooltip;
    this.size(context.width || USUAL.width, context.height || USUAL.height);
  }

  override get dataSource(): Item | ConsumeItem | null {
    return super.dataSource;
  }

  override set dataSource(item: Item | ConsumeItem | null) {
    super.dataSource = item;
    this.tooltipData = item;
    const { innData, itemData } = GameData;
    const counted =
      item instanceof Item ? item : item && (item.id === INN_EXP ? innData.inn : itemData.getDefaultItem(item.id));
    follow(this, counted, this.onItemUpdate);
    this.clearTimer(this, this.flash);
    this.targetNum = this.held;
    this.draw();
  }

  /** `color`: of the count, while it flashes. */
  draw(color = ''): void {
    const { context, graphics } = this;
    const { fontSize: size, textureSpace, iconOnRight, borderColor } = context;
    graphics.clear();
    this.contentWidth = this.contentHeight = 0;
    if (!this.dataSource) return;
    const colors = context.colorMap ?? TextUtil.colorDarkMap;
    const style: TextStyle = {
      font: 'body',
      size,
      bold: true,
      color: context.nameColor || colors.c,
      stroke: borderColor || null,
      valign: 'middle',
    };
    const markup = TextUtil.parse(this.write(color), null, colors);
    const textWidth = Math.ceil(measureRichText(markup, style).width);
    const icon = Math.round(size * ICON_SHARE);
    const left = iconOnRight ? 0 : icon + textureSpace;
    this.textX = left + textWidth;
    this.contentWidth = textWidth + textureSpace + icon;
    this.contentHeight = icon;
    const middle = this.height / 2;
    const iconX = iconOnRight ? textWidth + textureSpace : 0;
    drawPicture(graphics, UIUtil.getSmallItemUrl(this.itemId), iconX, middle - icon / 2, icon, icon);
    drawRichText(graphics, markup, left, middle, style);
  }

  onItemUpdate(): void {
    const { onlyShowNeed, inComeForm, fontSize: size, colorMap } = this.context;
    if (onlyShowNeed || inComeForm) {
      this.draw();
      return;
    }
    const change = this.held - this.targetNum;
    if (!change) return;
    const color = change < 0 ? LOSS : GAIN;
    this.targetNum += change;
    this.frame = 0;
    this.timerLoop(FLASH.ms, this, this.flash, [color]);
    this.flash(color);
    TipsView.showFadeTip(change < 0 ? String(change) : `+${change}`, this.textX, this.height / 2, {
      size,
      color,
      colorMap: colorMap ?? undefined,
      halign: 'right',
      container: this,
      distanceTime: FLOAT_MS,
      fadeOutDelay: FLOAT_MS,
    });
  }

  private get itemId(): number {
    const item = this.dataSource;
    return item instanceof Item ? item.templateId : (item?.id ?? 0);
  }

  private get held(): number {
    const { itemId } = this;
    if (!itemId) return 0;
    return itemId === INN_EXP ? GameData.innData.inn.exp : GameData.itemData.getItemNum(itemId);
  }

  private flash(color: string): void {
    this.frame++;
    this.draw(this.frame % 2 ? color : '');
    if (this.frame >= FLASH.steps) this.clearTimer(this, this.flash);
  }

  private write(flashColor: string): string {
    const { desc, showNeed, onlyShowNeed, inComeForm, enoughColor, notEnoughColor, hasColor } = this.context;
    const { held } = this;
    const given = this.dataSource!.getNum();
    const [own, named] = [held, given].map((num) => GameResource.getLongNumber(num));
    const isShort = (showNeed || onlyShowNeed) && held < given;
    const color = flashColor || (isShort ? notEnoughColor || LOSS : enoughColor);
    const first = inComeForm ? `+${named}` : onlyShowNeed ? named : own;
    const count = colored(first, color) + (showNeed && !onlyShowNeed ? colored(`/${named}`, hasColor) : '');
    if (!desc.includes('{1}')) return GameResource.fill(desc, count);
    return GameResource.fill(desc, GameConfig.getItemTemplate(this.itemId)?.name ?? '', count);
  }
}

const colored = (text: string, color: string) => (color ? `<${color}>${text}<#n>` : text);
