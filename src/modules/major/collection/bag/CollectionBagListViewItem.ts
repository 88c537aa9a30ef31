import { ItemView_104_96 } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';

const ANTIQUE = 704;

/** A thing in the bag of antiques. One whose like is in the collection says so. */
export class CollectionBagListViewItem extends ItemView_104_96 {
  override drawName(): void {
    super.drawName();
    const { item } = this;
    if (!(item instanceof Item) || item.template.category !== ANTIQUE) return;
    const id = item.template.target || item.templateId;
    if (GameData.collectionData.collectionItemMap[id]?.active) this.drawTag(this.textView.graphics, '已啟動');
  }
}
