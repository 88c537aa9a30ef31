import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './ElementPointAwardView.layout';
import { ElementPointAwardViewItem } from './ElementPointAwardViewItem';

export interface ElementPointAwardView extends Named<typeof layout> {}

/** What everybody gets for each tier that somebody has passed. */
export class ElementPointAwardView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = ElementPointAwardViewItem;
    this.onUpdate();
    const first = this.recordList.array.findIndex(({ id }) => !isReceived(id));
    this.recordList.scrollTo(first < 0 ? this.recordList.array.length - 1 : 0);
  }

  onUpdate(): void {
    const tiers = GameConfig.getSheetList('elementTier', 'id');
    this.nothingView.visible = !tiers.length;
    this.recordList.array = tiers.sort((a, b) => Number(isReceived(a.id)) - Number(isReceived(b.id)) || a.id - b.id);
  }
}

const isReceived = (tier: number) => GameData.profile.commonData.elementTierAwards.includes(tier);
