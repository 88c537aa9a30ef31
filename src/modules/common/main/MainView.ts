import { AREA_NAVIGATION, FeatureLayoutUtil } from '@/component/feature/FeatureLayoutUtil';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { type Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { InnData } from '@/model/meta/inn/InnData';
import { ResonateData } from '@/model/meta/warrior/ResonateData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { WarriorData } from '@/model/meta/warrior/WarriorData';
import { AbstractPopup, GameApp } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { ResListView } from './ResListView';

const NAVIGATION_HEIGHT = 106;
const CENTERED = 1;

/** Steps of the guides that may point at a button of the navigation bar. */
const GUIDES = [
  11001, 11101, 11301, 11401, 11501, 12401, 11701, 16201, 11801, 12001, 11901, 16301, 12201, 12101, 12601, 12701, 13101,
  13001, 12801, 12901, 13401, 13601, 13701, 13801, 16207, 14201, 14301, 14601, 14701, 14801, 14901, 14911, 15301, 15201,
  11507, 11601, 15401, 15601, 15701, 15801, 15901, 1013001, 1014001, 1016001, 1015001, 12301, 16501, 16801, 16901,
  1017001, 17001, 19001, 17101, 17301, 17201, 23001, 22001, 24001, 25101, 25201, 27001, 27101, 27201, 27301, 27401,
  25002, 25301, 25501, 25401, 27501, 27601,
];

/** The steps that lead the player back to his quest from wherever he is: while it waits, and when it is reached. */
const [BACK_TO_WORK, BACK_FROM_WORK] = [11001, 11101];
export const WAYS_BACK = [BACK_TO_WORK, BACK_FROM_WORK];

const hasArtifacts = () => GameData.featureData.isFeatureOpen(FeatureId.ARTIFACTS);

/** Guides that begin only when there is something to do at their end. */
const OCCASIONS: Record<number, (heroes: WarriorData) => boolean> = {
  11301: ({ recruitedList }) => recruitedList.some((warrior) => warrior.showsFlag(Warrior.FLAG_TALENT_UPGRADE)),
  11401: ({ unrecruitedList }) => unrecruitedList.some((warrior) => warrior.canRecruit()),
  11501: ({ recruitedList }) => recruitedList.some((warrior) => warrior.hasFlag(Warrior.FLAG_STAR_UPGRADE)),
  11701: ({ recruitedList }) => recruitedList.some((warrior) => warrior.showsFlag(Warrior.FLAG_LEVEL_UPGRADE)),
  11801: (heroes) => heroes.getMajorWarrior().gear.hasAllEquipFlag(),
  23001: () => GameData.resonateData.isWaiting(ResonateData.TIP_LEVEL),
  24001: () => GameData.resonateData.isWaiting(ResonateData.TIP_FORMATION),
  13101: () => GameData.innData.hasFlag(InnData.FLAG_CAN_UNLOCK),
  13701: () => GameData.lotteryData.canMakeFirstDraw(),
  12401: ({ recruitedList }) => recruitedList.some((warrior) => warrior.showsFlag(Warrior.FLAG_EQUIP_STRENGTHEN)),
  14901: (heroes) => heroes.majorCanEquipDevilStone(),
  15601: () =>
    hasArtifacts() &&
    GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS).getValue() > 0 &&
    GameData.demonData.bossList.some((boss) => boss.dropsMissingPart()),
  15701: () => hasArtifacts() && GameData.artifactData.getCanEquipCategory() > 0,
  15801: () => hasArtifacts() && !!GameData.artifactData.getCanActivateSuitPart(),
  16501: ({ recruitedList }) => recruitedList.some((warrior) => warrior.showsFlag(Warrior.FLAG_CHAIN_SKILL)),
};

/** Whoever is where his quest has sent him has work to do there. */
function isWantedBack(guideId: number): boolean {
  const { featureData, fightData } = GameData;
  const { majorQuests } = GameData.questsData;
  // The way back from a line-up would give the fight up.
  if (!GuideView.isPlayerStill || !majorQuests || fightData.fight) return false;
  if (guideId === BACK_FROM_WORK) return majorQuests.isCompassable();
  const way = majorQuests.isAccepted() && GameConfig.getQuestsPathTemplate(majorQuests.getPath()?.path ?? '');
  return !!way && !(way.feature && featureData.areTogether(way.feature, featureData.lastOpened));
}

/** The bars that stay while the player plays: his head and currencies at the top, the navigation at the foot. */
export class MainView extends Sprite implements GuideClient {
  readonly navigateArea = this.addChild(new Sprite());
  readonly resView = this.addChild(new ResListView('center'));
  private readonly ground = this.navigateArea.addChild(new Sprite());

  constructor() {
    super();
    // Between the bars the scene or the screen below takes the taps.
    this.mouseThrough = true;
    this.ground.mouseEnabled = true;
  }

  layout(): void {
    const { width, height } = ClientConfig;
    const { navigateArea, resView } = this;
    this.size(width, height);
    navigateArea.size(width, NAVIGATION_HEIGHT).pos(0, height - NAVIGATION_HEIGHT);
    resView.align = GameData.uiStatus.resViewLayout === CENTERED ? 'center' : 'right';
    resView.layout();
    resView.pos(width - resView.width, 0);
    this.drawNavigateArea();
    FeatureLayoutUtil.layoutFeatureList(AREA_NAVIGATION, navigateArea);
  }

  /** Shows the parts that no open screen hides. */
  checkLayout(): void {
    const { mainFlag, navigatorFlag, resFlag } = GameData.uiStatus;
    this.visible = mainFlag.visible;
    this.navigateArea.visible = navigatorFlag.visible;
    this.resView.visible = resFlag.visible;
    this.resView.checkLayout();
  }

  /** The way back to what he has left unfinished comes after all that is new. */
  getGuideList(): number[] {
    return [...GUIDES.filter((id) => id !== BACK_TO_WORK), BACK_TO_WORK];
  }

  /** Who is led to his quest would arrive there before he has followed the hand. */
  getGuideTarget(guideId: number): Sprite | null {
    if (GameData.questsData.isLed) return null;
    if (WAYS_BACK.includes(guideId)) return isWantedBack(guideId) ? this.getWayBack() : null;
    if (OCCASIONS[guideId]?.(GameData.warriorData) === false) return null;
    const feature = GameConfig.getGuideTemplate(guideId)?.feature;
    return feature ? this.getFeatureGuideTarget(feature) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  /** The feature's button, unless the player is there already. */
  getFeatureGuideTarget(featureId: number): Sprite | null {
    if (featureId === GameData.featureData.selectedNavigate) return null;
    const button = FeatureLayoutUtil.featureMap[featureId];
    return button?.feature.open && button.feature.display ? button : null;
  }

  /** Leads to the scene, where his quest goes on. A page that hides the bar has a button of its own. */
  private getWayBack(): Sprite | null {
    if (GameData.uiStatus.navigatorFlag.visible) return this.getFeatureGuideTarget(FeatureId.SCENE);
    const app = GameApp.getInstance();
    const views = Facade.getMediators().map(({ viewComponent }) => viewComponent);
    const isPage = (view: Sprite): view is AbstractPopup => view instanceof AbstractPopup && app.isPopup(view);
    return views.filter(isPage).at(-1)?.backBtn ?? null;
  }

  private drawNavigateArea(): void {
    const { graphics } = this.ground;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'lacquerBottom', 0, 0, ClientConfig.width, NAVIGATION_HEIGHT);
  }
}
