/*
 * Holds the tabs of the trial frame and the feature chosen among them. `refreshTab` builds the
 * tabs from the features it is given, while the mediator selects one and puts its page into
 * `infoView`. It has to run before a tab is selected, because `tabData` is empty until then.
 */
import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullPopup } from '@/view';
import type layout from './TrialView.layout';

const TAB = { width: 152, height: 62 };
/** More tabs scroll. */
const MOST_TABS = 4;

export interface TrialView extends Named<typeof layout> {}

/** The screen behind 試煉 in the navigation bar: a frame for the pages of that feature. */
export class TrialView extends AbstractFullPopup {
  tabData = new ButtonTabDataList<Feature>([]);

  constructor(public currentFeature: Feature) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** A single page needs no tab. */
  refreshTab(features: readonly Feature[]): void {
    const { tabList } = this;
    const tabs = features.map((feature) => new ButtonTabData(feature.getTemplate()?.name ?? '', feature).setTipNum(1));
    this.tabData = new ButtonTabDataList(tabs, TAB.width, TAB.height);
    tabList.array = tabs;
    tabList.visible = tabs.length > 1;
    // Wide enough for four tabs at most: with six, it is 4 × 152 plus the three gaps between them.
    tabList.width = Math.min(tabs.length, MOST_TABS) * (TAB.width + tabList.spaceX) - tabList.spaceX;
    if (tabs.length > MOST_TABS) tabList.hScrollBarSkin = '';
  }
}
