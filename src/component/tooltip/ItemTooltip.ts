import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { ItemView } from '../item/ItemView';
import { type ItemLike, templateOf } from '../item/shown';
import { CardTooltip } from './CardTooltip';
import { sourcesText } from './sourcesText';

/** What an item is, what it adds to who wears it, and how many the player holds. */
export class ItemTooltip extends CardTooltip {
  protected readonly cell = new ItemView();

  override setTooltipData(item: ItemLike): void {
    super.setTooltipData(item);
    const template = templateOf(item);
    if (!template) return;
    this.itemColor = template.color;
    this.cell.showNum = false;
    this.cell.dataSource = item;
    const held = GameResource.getLongNumber(GameData.itemData.getItemNum(template.id));
    this.drawCard({
      name: template.name,
      color: template.getHexColor(),
      kind: `${template.getItemCategoryTemplate().name}　持有 ${held}`,
      text: this.describe(item, template).filter(Boolean).join('<br>'),
    });
  }

  /** Its lines below the head. */
  protected describe(item: ItemLike, template: ItemTemplate): string[] {
    const attributes = item instanceof Item ? item.getAttributes() : {};
    const gains = PropertyConstants.getValueDescList(attributes, Object.keys(attributes));
    return [...gains, template.getDesc(), sourcesText(template.path)];
  }
}
