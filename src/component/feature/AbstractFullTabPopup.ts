import { type List, type Sprite, stopwatch, type View } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view/AbstractFullPopup';
import { FeatureCommonTab } from './FeatureCommonTab';
import { TabArrow } from './TabArrow';

/** Six tabs of the usual width. */
const ROOM = 588;
/** The chosen tab stands out above the others, and a list that scrolls cuts off what leaves it. */
const HEADROOM = 16;
const SCROLL_MS = 200;

/** A tab that shows more than a feature: for a warrior's features, the feature and the warrior. */
interface FeatureTabData {
  feature: Feature;
}

const featureOf = (tab: Feature | FeatureTabData): Feature => ('feature' in tab ? tab.feature : tab);

/**
 * A screen with a tab for each open child of its feature, and one page. Tabs of another look or size are the `itemRender`
 * of `tabList`; those that don't fit into `tabRoom` scroll, between arrows.
 */
export abstract class AbstractFullTabPopup extends AbstractFullPopup {
  declare tabList: List;
  /** Holds the page of the chosen tab. */
  declare infoView: View;

  /** The painting behind the pages, or one for each tab by its feature. A page waits for its own. */
  readonly ground: string | Readonly<Record<number, string>> = '';

  /** How wide the row of tabs may get. */
  protected tabRoom = ROOM;
  protected scrollMs = SCROLL_MS;

  /** When its building began. */
  readonly madeAt = stopwatch();
  private isFilled = false;
  private readonly tabArrows: TabArrow[] = [];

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

  /** The features that have a tab. */
  getFeatureList(): Feature[] {
    return GameData.featureData.getFeature(this.featureId).openChildren;
  }

  /** The tabs from left to right. The list is the caller's own. */
  sortFeature(features: Feature[]): Feature[] {
    return features.sort((a, b) => a.order - b.order);
  }

  /** What the cell of a feature's tab is given. */
  protected tabOf(feature: Feature): Feature | FeatureTabData {
    return feature;
  }

  get tabFeatures(): Feature[] {
    return this.getFeatureList();
  }

  /** Fills the tabs again. The page that shows stays, even when its tab has gone. */
  updateFeatureList(): void {
    const { tabList } = this;
    const features = this.sortFeature([...this.getFeatureList()]);
    const tabs = features.map((feature) => this.tabOf(feature));
    if (!this.currentFeature || (!this.isFilled && !features.includes(this.currentFeature))) {
      this.currentFeature = features[0] ?? null;
    }
    this.isFilled = true;
    tabList.array = tabs;
    const { cellWidth, spaceX } = tabList;
    const fitting = Math.floor((this.tabRoom + spaceX) / cellWidth);
    tabList.width = Math.max(0, Math.min(tabs.length, fitting) * cellWidth - spaceX);
    if (Number.isNaN(tabList.centerX) && !tabList.x) tabList.centerX = 0;
    if (tabs.length > fitting && !tabList.hScrollBar) this.letTabsScroll();
    if (!this.tabArrows.length) return;
    this.refreshArrows();
    for (const feature of features) {
      feature.onUpdate(this, this.refreshArrows);
      feature.onFlagChange(this, this.refreshArrows);
    }
  }

  /** The tab of a feature. Null when there is none. */
  getFeatureTab(tabList: List, featureId: number): Sprite | null {
    return tabList.getCell(indexOf(tabList, featureId));
  }

  /** The same for a guide, which has nothing to point at once the page shows. */
  getTabToOpen(featureId: number): Sprite | null {
    return this.currentFeature?.id === featureId ? null : this.getFeatureTab(this.tabList, featureId);
  }

  /** Moves the feature's tab towards the middle, so that its neighbours are seen, too. */
  scrollTo(feature: Feature, atOnce = false): void {
    const { tabList } = this;
    const bar = tabList.hScrollBar;
    const index = indexOf(tabList, feature.id);
    if (!bar || index < 0) return;
    tabList.refresh();
    // Only whole tabs are seen.
    const before = Math.round((tabList.width / tabList.cellWidth - 1) / 2);
    const place = (index - before) * tabList.cellWidth;
    if (atOnce) bar.value = place;
    else bar.tweenTo(place, SpeedUtil.transformTime(this.scrollMs));
  }

  private letTabsScroll(): void {
    const { tabList } = this;
    tabList.margin = `${HEADROOM},0,0,0`;
    tabList.y -= HEADROOM;
    tabList.height += HEADROOM;
    tabList.hScrollBarSkin = '';
    const { bottom, y, parent } = tabList;
    for (const side of ['left', 'right'] as const) {
      const arrow = new TabArrow(tabList, side);
      if (Number.isNaN(bottom)) arrow.y = y + HEADROOM;
      else arrow.bottom = bottom;
      parent?.addChild(arrow);
      this.tabArrows.push(arrow);
    }
  }

  private refreshArrows(): void {
    for (const arrow of this.tabArrows) arrow.refresh();
  }
}

const indexOf = (tabList: List, featureId: number) => tabList.array.findIndex((tab) => featureOf(tab).id === featureId);
