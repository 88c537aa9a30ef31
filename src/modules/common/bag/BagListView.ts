import { BagGrid } from '@/component';
import type { Named } from '@/component/layout';
import type { Item } from '@/model/meta/item/Item';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { AbstractFullPopup } from '@/view';
import type layout from './BagListView.layout';

export interface BagListView extends Named<typeof layout> {}

/** The things of one tab. A tap on one raises "ITEM_CLICK". */
export class BagListView extends AbstractFullPopup {
  readonly grid = new BagGrid({ names: true, emptyText: '這裡還是空的', redDot: (item) => item.isShowTip() });
  private packs: readonly ItemPack[] = [];

  constructor(readonly packIndexes: readonly number[]) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
  }

  /** Follows the packs from now on. */
  setData(packs: readonly ItemPack[]): void {
    this.packs = packs;
    for (const pack of packs) pack.onUpdate(this, this.refresh);
    this.grid.setData(this.items, true);
  }

  /** One answer may change several packs; the list is filled once. */
  refresh(): void {
    this.callLater(this, this.refill);
  }

  private refill(): void {
    this.grid.setData(this.items);
  }

  private get items(): Item[] {
    return this.packs.flatMap((pack) => pack.getItemList()).sort(sortItems);
  }
}

/** What waits to be used comes first, then what can be used, each from its best quality down. */
function sortItems(a: Item, b: Item): number {
  const urgency = (item: Item) => (item.isShowTip() ? 2 : Number(item.template.usable));
  return urgency(b) - urgency(a) || b.template.color - a.template.color || a.templateId - b.templateId || a.id - b.id;
}
