import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { ContestRankAwardView } from './ContestRankAwardView';
import { ContestRankListView } from './ContestRankListView';
import type layout from './ContestRankView.layout';

const pages = { 310040501: ContestRankListView, 310040502: ContestRankAwardView };
type PageId = keyof typeof pages;

export interface ContestRankView extends Named<typeof layout> {}

/** Who leads the contest, and what the ranks bring: a tab each. A page shows the contest as it is when its tab is chosen. */
export class ContestRankView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    [...GameData.featureData.getFeature(FeatureId.CONTEST_RANKS).openChildren]
      .sort((a, b) => a.order - b.order)
      .map((feature) => new ButtonTabData(feature.getTemplate()!.name, feature.id as PageId)),
  );

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.select(this.tabs.itemList[0]);
  }

  select(tab: ButtonTabData<PageId> | undefined): void {
    if (!tab) return;
    this.tabs.select(tab);
    for (const page of [...this.infoView.children]) page.destroy();
    this.infoView.addChild(new pages[tab.data]());
  }
}
