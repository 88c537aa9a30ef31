import { BagGrid, showDue } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { CollectionBagListViewItem } from './CollectionBagListViewItem';
import type layout from './CollectionBagView.layout';

const ANTIQUES = 12;
/** What can be pieced together: of one antique, or of unknown ones. */
const FRAGMENTS = [1201, 708];

export interface CollectionBagView extends Named<typeof layout> {}

/** Antiques, their fragments, and pieces of unknown ones. A tap raises "ITEM_CLICK". */
export class CollectionBagView extends AbstractFullPopup {
  readonly grid = new BagGrid({
    cell: CollectionBagListViewItem,
    names: true,
    emptyText: '還沒有古董',
    redDot: (item) => FRAGMENTS.includes(item.template.category) && item.isShowTip(),
  });
  private readonly pack = GameData.itemData.getItemPack(ANTIQUES);

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
    this.pack.onUpdate(this, () => this.callLater(this, this.refill));
    GameData.featureData.getFeature(FeatureId.COLLECTION_RECYCLE).onUpdate(this, this.drawButton);
    this.fill(true);
    this.drawButton();
  }

  private refill(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    const items = this.pack.getItemList().sort((a, b) => {
      const [first, second] = [a.template, b.template];
      return first.category - second.category || second.color - first.color || a.templateId - b.templateId;
    });
    this.grid.setData(items, anew);
  }

  private drawButton(): void {
    const { open, displayTipNum } = GameData.featureData.getFeature(FeatureId.COLLECTION_RECYCLE);
    this.recycleBtn.visible = open;
    showDue(this.recycleBtn, displayTipNum > 0);
  }
}
