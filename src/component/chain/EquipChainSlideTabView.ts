import { Dispatcher, View } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { ButtonTab } from '../tab/ButtonTab';
import { ButtonTabData } from '../tab/ButtonTabData';
import { ButtonTabDataList } from '../tab/ButtonTabDataList';

const TAB = { width: 176, height: 62, gap: 6 };

class EquipChainSlideTab extends ButtonTab {
  protected override readonly tapEvent = 'GROUP_SELECTED';
}

/** The tabs of a chain frame. Another choice raises "REFRESH_SELECTED" with its feature. */
export class EquipChainSlideTabView extends View {
  private readonly tabs: ButtonTabDataList<Feature>;

  constructor(features: readonly Feature[]) {
    super();
    const tabs = features.map((feature) => new ButtonTabData(feature.getTemplate()?.name ?? '', feature));
    this.tabs = new ButtonTabDataList(tabs, TAB.width, TAB.height);
    tabs.forEach((tab, i) => {
      this.addChild(new EquipChainSlideTab()).pos(i * (TAB.width + TAB.gap), 0).dataSource = tab;
    });
    this.size(tabs.length * (TAB.width + TAB.gap) - TAB.gap, TAB.height);
    this.on('GROUP_SELECTED', this, (tab: ButtonTabData<Feature>) => this.onGroupSelected(tab.data.id));
  }

  /** As a tap on the feature's tab. */
  onGroupSelected(featureId: number): void {
    const tab = this.tabOf(featureId);
    if (!tab || tab.isSelected()) return;
    this.tabs.select(tab);
    Dispatcher.dispatch(this, 'REFRESH_SELECTED', tab.data);
  }

  showDot(featureId: number, shows: boolean): void {
    this.tabOf(featureId)?.setTipNum(Number(shows));
  }

  private tabOf(featureId: number) {
    return this.tabs.itemList.find(({ data }) => data.id === featureId);
  }
}
