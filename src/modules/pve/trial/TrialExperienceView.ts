import { ButtonTab, ButtonTabData, ButtonTabDataList, drift } from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { TRIAL_PLACES, TRIAL_TYPES } from '@/model/meta/trial/trialPlaces';
import { AbstractFullPopup } from '@/view';
import { footOf, SLOTS } from './slots';
import type layout from './TrialExperienceView.layout';
import { TrialExperienceViewItem } from './TrialExperienceViewItem';

/** They leave free where a hand comes down to 主角 in the bar below. */
const TAB = { width: 112, height: 62 };
const DOTS = 16;

export interface TrialExperienceView extends Named<typeof layout> {}

/** The map: five rocks in the mist, with a trial on each as far as the chosen tab has some. */
export class TrialExperienceView extends AbstractFullPopup {
  /** 0 stands for all. */
  trialType = TRIAL_TYPES[0].type;
  private readonly tabData = new ButtonTabDataList(
    TRIAL_TYPES.map(({ name, type }) => new ButtonTabData(name, type)),
    TAB.width,
    TAB.height,
  );
  private readonly items = new Map<number, TrialExperienceViewItem>();
  /** One of the two arenas. It doesn't change under the player's eyes. */
  private readonly hiddenId = GameData.trialData.hiddenArena;

  override createChildren(): void {
    super.createChildren();
    const { tabList, tabData } = this;
    tabList.itemRender = ButtonTab;
    tabList.array = tabData.itemList;
    tabList.width = tabData.itemList.length * (TAB.width + tabList.spaceX) - tabList.spaceX;
    drift(this.farCloud, 0.2);
    drift(this.nearCloud, -0.3);
  }

  override layout(): void {
    super.layout();
    for (const item of this.items.values()) item.reLocation();
    this.drawTrail();
  }

  /** `isTween`: the places slide in. */
  draw(isTween: boolean): void {
    this.tabData.selectByData(this.trialType);
    for (const item of this.items.values()) item.visible = false;
    for (const feature of this.filterFeature(GameData.trialData.placeFeatures)) {
      const item = this.items.get(feature.id) ?? this.addItem(feature);
      item.visible = feature.id !== this.hiddenId;
      item.tweenFeatureItem(isTween);
    }
  }

  /** Those of the chosen tab. The slots that they leave get a feature that is only their number, and so a bare rock. */
  filterFeature(features: Feature[]): Feature[] {
    if (!this.trialType) return features;
    const kept = features.filter(({ id }) => TRIAL_PLACES[id]?.type === this.trialType);
    const free = Array.from({ length: Math.max(0, SLOTS - kept.length) }, (_, i) => new Feature(kept.length + i + 1));
    return [...kept, ...free];
  }

  checkTipNum(): void {
    const { trialData } = GameData;
    for (const tab of this.tabData.itemList) tab.setTipNum(Math.min(1, trialData.getFeatureListByTrialType(tab.data)));
  }

  private addItem(feature: Feature): TrialExperienceViewItem {
    const item = this.itemView.addChild(new TrialExperienceViewItem(feature));
    this.items.set(feature.id, item);
    return item;
  }

  /** Stepping stones from each rock to the next. */
  private drawTrail(): void {
    const { graphics } = this.trailView;
    graphics.clear();
    for (let slot = 1; slot < SLOTS; slot++) {
      const [from, to] = [footOf(slot), footOf(slot + 1)];
      for (let i = 1; i < DOTS; i++) {
        const share = i / DOTS;
        const bend = share * share * (3 - 2 * share);
        graphics.drawCircle(from.x + (to.x - from.x) * bend, from.y + (to.y - from.y) * share, 4, gold[700]);
      }
    }
  }
}
