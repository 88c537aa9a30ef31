import { ActivityId, AreaActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { GameData } from '@/model/meta/GameData';
import { ADD_HOME_RECEIVED } from '@/model/meta/platform/addHome';
import { Gift } from '@/model/meta/shop/Gift';
import { Updater } from '@/model/meta/Updater';
import { Feature } from './Feature';

const CAREER_CONTESTS = [AreaActivityId.FISH_CONTEST, AreaActivityId.HUNT_CONTEST, AreaActivityId.FARM_CONTEST];

/** Entries that are there only while something is on offer. */
const offers: Record<number, () => boolean> = {
  5025: () => ClientConfig.isZkAliGame() && GameData.profile.simpleData.alipayAddHome !== ADD_HOME_RECEIVED,
  5026: () => GameData.giftData.isPlatformGiftLeft(Gift.SIDE_BAR),
  5027: () => GameData.giftData.isPlatformGiftLeft(Gift.COLLECT_HW),
  5028: () => GameData.giftData.isPlatformGiftLeft(Gift.COLLECT_WX),
  5029: () => !!GameData.commonActivityData.weChatTemplate,
  10001: () => GameData.giftData.hasFirstRechargeLeft(),
  10002: () => !!GameData.giftData.afterRechargeGift,
  10003: () => !!GameData.giftData.limitTotalRecharge,
  10004: () => GameData.zeroGiftData.giftList.some((gift) => !gift.isDone()),
  14001: () => GameData.profile.activityData.sevenDayLogin.sevenDayLoginReceived.length < 7,
  16001: () => GameData.deliveryGiftData.getShowGiftList().length > 0,
  17001: () => GameData.profile.activityData.sevenDaysType > 0,
  24001: hasBank,
  28001: () => GameData.pveData.getNextPveSceneAward() !== null,
  30001: () => GameData.profile.activityData.getTodayFirstRechargeList().some(({ received }) => !received),
  31002: () => !GameData.profile.activityData.questionnaire.questionnaireReceived,
  31004: () => CAREER_CONTESTS.some((id) => GameData.areaActivityData.isActivityRunning(id)),
  31013: ClientConfig.hasGameClub,
  500801: () => !GameData.profile.simpleData.warriorNewClosed,
  1010103: () => GameData.profile.commonData.openRebateMoney > 0,
};

/** Whoever has bought at the bank keeps its entry until everything is paid out. */
function hasBank(): boolean {
  const { bank } = GameData.profile.activityData;
  if (bank.isBuyBankGift()) return !bank.bankGiftList.length || bank.bankGiftList.some(({ received }) => !received);
  return GameData.activityData.isActivityRunning(ActivityId.BANK);
}

/** A change of a feature may make the hubs around it come or go. */
const outermostHub = (feature: Feature): Feature =>
  feature.parent?.getTemplate()?.hub ? outermostHub(feature.parent) : feature;

/** The tree of features: what is open, what is shown, and where red dots lead. Event: "FEATURE_UPDATE". */
export class FeatureData extends Updater {
  featureDic: Record<number, Feature> = {};
  /** Features that the server has switched off. */
  disabledFeatures: number[] = [];
  /** The chosen button of the navigation bar: 1001 scene, 1002 inn, 1003 protagonist, 1004 partners, 1005 trials. */
  selectedNavigate = 0;
  /** The feature that the player has opened last. */
  lastOpened = 0;

  private grownAt = 0;

  /** The same object for ever, also before the player's data has arrived. */
  getFeature(id: number): Feature {
    return (this.featureDic[id] ??= new Feature(id));
  }

  isFeatureOpen(id: number): boolean {
    return this.featureDic[id]?.open ?? false;
  }

  /** What is still missing before it opens; empty when it is open, or for none. */
  getLockDesc(id: number): string {
    return !id || this.isFeatureOpen(id) ? '' : this.getFeature(id).getLockDesc();
  }

  /** Both belong to the same one of the main screen. */
  areTogether(...ids: [number, number]): boolean {
    const [one, other] = ids.map((id) => {
      let feature = this.getFeature(id);
      while (feature.parent) feature = feature.parent;
      return feature;
    });
    return one === other;
  }

  setSelectedNavigate(id: number): void {
    this.selectedNavigate = id;
    this.update();
  }

  /** The screen of a chosen button has gone: what lies under all screens shows again, the scene or the inn. */
  leaveNavigate(id: number): void {
    if (this.selectedNavigate === id) this.selectGround();
  }

  /** Where the player is while no page lies over it: in the inn or in the scene. */
  get ground(): number {
    return GameData.uiStatus.isInInn ? InnFeature.INN : FeatureId.SCENE;
  }

  selectGround(): void {
    this.setSelectedNavigate(this.ground);
  }

  /**
   * Finds out anew what is open and shown, for all features or for one and what lies below it. To be called whenever the
   * list of the server, the level, the day or an activity has changed.
   */
  openFeatureList(id?: number): void {
    this.growTree();
    const listed = new Set(GameData.profile.features);
    const state = (feature: Feature) => {
      const display = this.isDisplayed(feature);
      return { display, open: display && listed.has(feature.id) && this.canOpen(feature) };
    };
    const tops = id
      ? [outermostHub(this.getFeature(id))]
      : Object.values(this.featureDic).filter((feature) => !feature.parent);
    for (const feature of tops) {
      feature.refresh(state);
      feature.parent?.climb();
    }
    this.event('FEATURE_UPDATE');
  }

  override dropData(): void {
    this.disabledFeatures = [];
    this.selectedNavigate = 0;
    for (const feature of Object.values(this.featureDic)) feature.dropData();
  }

  /** Two more digits make a child, and one makes a small part: 1002 → 100203, 50182001 → 501820011. A row may name others. */
  private growTree(): void {
    if (this.grownAt === GameConfig.loads) return;
    this.grownAt = GameConfig.loads;
    for (const feature of Object.values(this.featureDic)) feature.parent = null;
    const families = new Map<Feature, Feature[]>();
    const templates = GameConfig.getSheetList('feature', 'id');
    const named = new Set(templates.flatMap(({ children }) => children));
    for (const { id, order, children } of templates) {
      const feature = this.getFeature(id);
      feature.order = order;
      families.set(
        feature,
        children.map((child) => this.getFeature(child)),
      );
      const above =
        GameConfig.getFeatureTemplate(Math.floor(id / 10)) ?? GameConfig.getFeatureTemplate(Math.floor(id / 100));
      if (above && !above.children.length && !named.has(id)) families.get(this.getFeature(above.id))!.push(feature);
    }
    for (const [feature, children] of families) feature.setChildren(children);
  }

  private isDisplayed(feature: Feature): boolean {
    return (!feature.parent || feature.parent.display) && this.isThere(feature);
  }

  /** Whether it would show, whatever stands above it. */
  private isThere(feature: Feature): boolean {
    const template = feature.getTemplate();
    if (!template || this.disabledFeatures.includes(feature.id)) return false;
    if (GameData.profile.level < template.displayLevel) return false;
    if (this.hasEnded(feature) || offers[feature.id]?.() === false) return false;
    return !template.hub || feature.children.some((child) => this.isThere(this.getFeature(child)));
  }

  /** The activity isn't on without which there is nothing to do there. */
  private hasEnded(feature: Feature): boolean {
    const { activity = 0, areaActivity = 0, regionActivity = 0 } = feature.getTemplate() ?? {};
    const { activityData, areaActivityData, regionActivityData } = GameData;
    return (
      (activity > 0 && !activityData.isActivityRunning(activity)) ||
      (areaActivity > 0 && !areaActivityData.isActivityRunning(areaActivity)) ||
      (regionActivity > 0 && !regionActivityData.isActivityRunning(regionActivity))
    );
  }

  /** A quest that opens a feature is the server's to judge: it lists the feature then. */
  private canOpen(feature: Feature): boolean {
    const { level, openDay, released } = feature.getTemplate()!;
    if (!released && !ClientConfig.debug) return false;
    if (GameData.profile.level < level) return false;
    if (openDay > 0 && GameData.globalInfo.getOpenDay() < openDay) return false;
    return !feature.parent || feature.parent.open;
  }
}
