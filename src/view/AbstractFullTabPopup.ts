import { FeatureCommonTab } from '@/component/feature/FeatureCommonTab';
import type { List, Sprite, View } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from './AbstractFullPopup';

/** More tabs than these scroll. */
const MOST_SEEN = 6;
const TAB_WIDTH = 88;

/** A tab that shows more than a feature: for a warrior's features, the feature and the warrior. */
interface FeatureTabData {
  feature: Feature;
}

const featureOf = (tab: Feature | FeatureTabData): Feature => ('feature' in tab ? tab.feature : tab);

/** A screen with a tab for each open child of its feature, and one page. */
export abstract class AbstractFullTabPopup extends AbstractFullPopup {
  declare tabList: List;
  /** Holds the page of the chosen tab. */
  declare infoView: View;

  private isFilled = false;

  /** `feature` shows first; without it, or when it has no tab, the first tab does. */
  constructor(
    public currentFeature: Feature | null = null,
    easing = false,
  ) {
    super(easing);
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender ??= FeatureCommonTab;
  }

  /** The feature whose children are the tabs. */
  abstract get featureId(): number;

  /** The tabs: features, or objects that hold one as `feature`. */
  getFeatureList(): any[] {
    return GameData.featureData.getFeature(this.featureId).openChildren;
  }

  get tabFeatures(): Feature[] {
    return this.getFeatureList().map(featureOf);
  }

  /** Fills the tabs again. The page that shows stays, even when its tab has gone. */
  updateFeatureList(): void {
    const { tabList } = this;
    const tabs = [...this.getFeatureList()].sort((a, b) => featureOf(a).order - featureOf(b).order);
    const features = tabs.map(featureOf);
    if (!this.currentFeature || (!this.isFilled && !features.includes(this.currentFeature))) {
      this.currentFeature = features[0] ?? null;
    }
    this.isFilled = true;
    const gap = tabList.spaceX;
    tabList.width = Math.max(0, Math.min(tabs.length, MOST_SEEN) * (TAB_WIDTH + gap) - gap);
    if (Number.isNaN(tabList.centerX)) tabList.centerX = 0;
    if (tabs.length > MOST_SEEN) tabList.hScrollBarSkin = '';
    tabList.array = tabs;
  }

  setFeature(feature: Feature): void {
    this.currentFeature = feature;
    this.updateFeatureList();
  }

  /** The tab of a feature, for guides. Null when there is none. */
  getFeatureTab(tabList: List, featureId: number): Sprite | null {
    return tabList.getCell(indexOf(tabList, featureId));
  }

  /** Moves the tabs so far that the feature's one is seen. */
  scrollTo(feature: Feature): void {
    const index = indexOf(this.tabList, feature.id);
    if (index >= 0) this.tabList.tweenTo(index);
  }
}

const indexOf = (tabList: List, featureId: number) => tabList.array.findIndex((tab) => featureOf(tab).id === featureId);
