import { onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { ItemTemplate } from '@/conf/template/ItemTemplate';
import type { RichText } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/Item';
import { ItemView } from '../item/ItemView';
import { type ItemLike, templateOf } from '../item/shown';
import { BaseTooltip } from './BaseTooltip';

const WIDTH = 440;
const MARGIN = 22;
const CELL = 88;
const HEAD = MARGIN + CELL + 16;

/** What an item is, what it adds to who wears it, and how many the player holds. */
export class ItemTooltip extends BaseTooltip {
  private cell: ItemView | null = null;
  private text: RichText | null = null;

  override setTooltipData(item: ItemLike): void {
    super.setTooltipData(item);
    const template = templateOf(item);
    if (!template) return;
    this.itemColor = template.color;
    this.drawHead(item, template);
    const width = this.fixWidth || WIDTH;
    this.text = this.createHtmlText(this.text, MARGIN, HEAD, width - 2 * MARGIN, this.describe(item, template));
    this.size(width, HEAD + Math.ceil(this.text.contextHeight) + MARGIN);
  }

  private drawHead(item: ItemLike, template: ItemTemplate): void {
    this.cell ??= this.addChild(new ItemView(CELL, CELL - 8)).pos(MARGIN, MARGIN);
    this.cell.showNum = false;
    this.cell.dataSource = item;
    const { graphics } = this.content;
    const x = MARGIN + CELL + 16;
    graphics.fillText(template.name, x, MARGIN + 4, { font: 'title', size: 28, color: template.getHexColor() });
    const held = GameData.itemData.getItemNum(template.id);
    graphics.fillText(`${template.getItemCategoryTemplate().name}　持有 ${held}`, x, MARGIN + 50, {
      font: 'body',
      size: 20,
      color: onDark.soft,
    });
  }

  private describe(item: ItemLike, template: ItemTemplate): string {
    const attributes = item instanceof Item ? item.getAttributes() : {};
    const lines = PropertyConstants.getValueDescList(attributes, Object.keys(attributes));
    return [...lines, template.getDesc()].filter(Boolean).join('<br>');
  }
}
