import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { ItemView } from '../item/ItemView';
import { heldText, type ItemLike, templateOf } from '../item/shown';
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
    this.drawCard({
      name: template.name,
      color: template.getHexColor(),
      kind: [template.getItemCategoryTemplate().name, heldText(item)].filter(Boolean).join('　'),
      text: this.describe(item, template).filter(Boolean).join('<br>'),
    });
  }

  /** Its lines below the head. */
  protected describe(item: ItemLike, template: ItemTemplate): string[] {
    const attributes = item instanceof Item ? item.getAttributes() : {};
    const gains = PropertyConstants.getValueDescList(attributes, Object.keys(attributes));
    return [...gains, GameData.itemData.getDesc(template), sourcesText(template.path)];
  }
}
