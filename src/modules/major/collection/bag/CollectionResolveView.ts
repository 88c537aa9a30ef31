import { ResolveView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { ANTIQUE_STONE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

const ANTIQUES = 12;
const FRAGMENT = 1201;

/** The tab on which fragments become the stones that repairs take. */
export class CollectionResolveView extends ResolveView {
  constructor() {
    const source = GameData.itemData.getItemPack(ANTIQUES);
    super({ source, colors: [3, 4, 5], yields: ANTIQUE_STONE, counter: '種', emptyText: '沒有古董碎片' });
  }

  protected listItems(): Item[] {
    const items = GameData.itemData.getItemPack(ANTIQUES).getItemList();
    return items
      .filter(({ template }) => template.category === FRAGMENT)
      .sort((a, b) => a.template.color - b.template.color || a.templateId - b.templateId);
  }

  protected worthOf({ template, num }: Item): number {
    return (GameConfig.getCollectionFragmentTemplate(template.color)?.stoneNum ?? 0) * num;
  }
}
