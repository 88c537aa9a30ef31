import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/Feature';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './DecorateChangeView.layout';
import { FEATURE } from './SettingView';

export const HEADS = 900101;
export const FRAMES = 900102;

export interface DecorateChangeView extends Named<typeof layout> {}

/** What the player wears about his head, a page a kind. */
export class DecorateChangeView extends AbstractPopup {
  tabData: ButtonTabDataList<Feature> | null = null;
  private feature: Feature | null = null;

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
  }

  setFeature(feature: Feature): void {
    this.feature?.offUpdate(this, this.drawTabs);
    this.feature = feature;
    feature.onUpdate(this, this.drawTabs);
    this.drawTabs();
  }

  override destroy(destroyChildren = true): void {
    this.feature?.offUpdate(this, this.drawTabs);
    super.destroy(destroyChildren);
  }

  private drawTabs(): void {
    // The other features beside these two are buttons of the settings.
    const { openChildren } = GameData.featureData.getFeature(FEATURE);
    const pages = openChildren.filter(({ id }) => id === HEADS || id === FRAMES);
    const tabs = pages.map((feature) => {
      const tab = new ButtonTabData(feature.getTemplate()?.name ?? '', feature);
      return tab.setTipNum(feature.displayTipNum);
    });
    this.tabData = new ButtonTabDataList(tabs, 133, this.tabList.height);
    if (this.feature) this.tabData.selectByData(this.feature);
    this.tabList.array = tabs;
  }
}
