import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractPopup } from '@/view';
import type layout from './DecorateChangeView.layout';
import { getDecorationFeatures } from './features';

export interface DecorateChangeView extends Named<typeof layout> {}

/** What the player wears about his head, a page a kind. */
export class DecorateChangeView extends AbstractPopup {
  private readonly tabs = new ButtonTabDataList(
    getDecorationFeatures().map((feature) => new ButtonTabData(feature.getTemplate()!.staticDesc, feature)),
  );

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    for (const { data } of this.tabs.itemList) data.onUpdate(this, this.drawTips);
    this.drawTips();
  }

  setFeature(feature: Feature): void {
    this.tabs.selectByData(feature);
  }

  private drawTips(): void {
    for (const tab of this.tabs.itemList) tab.setTipNum(tab.data.displayTipNum);
  }
}
