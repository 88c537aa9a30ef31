import type { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnIncome, InnPoint, InnRoleType } from '@/conf/inn/InnConstants';
import type { Notice } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { InnNpc, NPC_POINTS, NpcType } from '@/model/meta/inn/InnNpc';
import { InnRole } from '@/model/meta/inn/InnRole';
import type { RoleData } from '@/model/meta/look/RoleData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { TrainService } from '@/model/service/common/career/TrainService';
import { ClanService } from '@/model/service/common/clan/ClanService';
import { InnGratuityService } from '@/model/service/common/inn/InnGratuityService';
import { InnGuestService } from '@/model/service/common/inn/InnGuestService';
import { InnTillService } from '@/model/service/common/inn/InnTillService';
import { InnTroubleService } from '@/model/service/common/inn/InnTroubleService';
import { FESTIVAL_SHOP } from '@/model/service/common/inn/InnVisitorService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { FestivalShopCmd } from '@/modules/activity/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { type InnErrand, InnOfflineCmd, InnShopGroupCmd, InnYaoHeCmd } from '../commands';
import { InnSceneEffects } from './InnSceneEffects';
import { FEATURE_POINTS } from './InnView';

const [CLAN, MAZE] = [7001, 7002];
const [GUIDE_CLAN, GUIDE_CLAN_BUTTON] = [14801, 14802];
const CLICK_FEATURE = 1;
/** The room stands before anything opens over it. */
const ERRAND_DELAY_MS = 100;

/** Guides that lead to a visitor, and those that lead to the gu. */
const VISITOR_GUIDES: Record<number, number> = {
  1005001: NpcType.MERCHANT,
  1004001: NpcType.MAZE,
  1012001: NpcType.FESTIVAL,
};
const GU_GUIDES = [25101, 25102, 25201, 25202, 25301, 25302, 25401, 25402, 25501, 25502, 27601, 27602];

/** The player in his inn, which stands in the place of the scene: coming, going, and what his taps do. */
export class InnViewMediator extends InnSceneEffects {
  /** As any scene, it gives way only to the next one. */
  override closeWhenFullPopup = false;
  override closeWhenNavigateSelect = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override hideWhenShowFight = true;
  override showSceneWhenClose = true;

  /** The tracker, the prompts and the chat stay; the inn has buttons of its own. */
  override hideSurface = false;
  override hideHead = false;
  override hideNavigator = false;
  override hideQuests = false;
  override hidePrompt = false;
  override hideChat = false;
  override hidePopupFeature = false;
  override hidePveSceneContent = false;
  override hideTopChat = true;
  override hidePlotArea = true;
  override hideNoticeFeature = true;
  override hideFeatureForeshow = true;
  override hideActivityPrompt = true;

  /** A guide has moved the room. None does so again, or the player couldn't look where he likes. */
  private easeToNpc = false;
  /** The trouble that the button has led to last. */
  private shownTrouble = 0;

  override onRegister(): void {
    const { view } = this;
    const { innData, featureData, uiStatus } = GameData;
    const quests = this.getService(QuestsService);
    // The scene in which he walked is about to close.
    quests.stopPath();
    super.onRegister();
    view.setData(innData.scene);
    view.setInn(innData.inn);
    view.setFeatureData(featureData);
    view.initPanel();
    featureData.setSelectedNavigate(InnFeature.INN);

    view.on('OPEN_FEATURE', this, this.onOpenFeature);
    view.on('POINT_CLICK', this, this.onStatusClick);
    view.on('STATUS_CLICK', this, this.onStatusClick);
    view.on('PROFIT_POINT_CLICK', this, this.onProfitClick);
    view.on('PLAYER_MOVE_END', this, this.onPlayerMoveEnd);

    this.askForShops();
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_INN);
    this.getService(SettingService).playDefaultMusic();
    uiStatus.onUpdate(view, view.checkLayout);
    DateUtil.onTimer(this, this.onTimer);
    this.getService(ClanService).checkDonateTips();
    quests.clientCheck('innOpen');
    view.timerOnce(ERRAND_DELAY_MS, this, this.openChildFeature, [this.command.context]);
    this.getService(TrainService).checkTrainRed();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HIDE_INN', () => this.showInn(false));
    this.onNotify('SHOW_INN', () => this.showInn(true));
    this.onNotify('PATH_GUIDE_UPDATE', this.checkGuideNpc);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override preLoadAssets(): void {
    for (const { bodyAssets, pointType } of GameData.innData.scene?.playerList ?? []) {
      const url = GameConfig.getAssetsTemplate(bodyAssets)?.url;
      const isStaff = pointType === InnRoleType.WAITER || pointType === InnRoleType.MANAGER;
      const load = isStaff ? AssetsUtil.preLoadRoleAssets : AssetsUtil.preLoadInnRoleAssets;
      if (url) for (const action of ['stand', 'run']) load(url, action, this.view);
    }
  }

  override onStartAgain(errand?: InnErrand): void {
    GameData.featureData.setSelectedNavigate(InnFeature.INN);
    this.openChildFeature(errand);
  }

  override onReconnected(): void {
    this.askForShops();
  }

  override onRemove(): void {
    GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_INN);
    this.getService(SettingService).playDefaultMusic();
    GuideView.finishPathGuide();
    super.onRemove();
  }

  private askForShops(): void {
    const { innData, activityData, festivalShopData } = GameData;
    if (innData.innMagicShop?.isAlive()) this.getService(ShopService).getShopInfo(innData.innMagicShop.type);
    if (activityData.isActivityRunning(FESTIVAL_SHOP) && !festivalShopData.festivalShopActivityList.length) {
      this.getService(FestivalService).getFestivalShopList();
    }
  }

  /** The empty room stays as the ground of what hides the inn. */
  private showInn(shows: boolean): void {
    this.view.dynamicLayer.visible = this.view.airLayer.visible = shows;
  }

  /** He isn't let out into the scene, so he is still here. */
  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object !== 'pveRO' || method !== 'enter') return;
    this.getService(QuestsService).stopPath();
    GameData.featureData.setSelectedNavigate(InnFeature.INN);
  }

  private openChildFeature({ featureId, npcType }: InnErrand = {}): void {
    const visitor = npcType && GameData.innData.getNpcByType(npcType);
    if (featureId === InnFeature.TROUBLE) this.showNextTrouble();
    else if (featureId) InnYaoHeCmd.start();
    else if (visitor) this.view.easeTo(visitor.x, visitor.y, () => this.onVisitorClick(visitor));
    else this.onTimer();
  }

  private onTimer(): void {
    const { innData, uiStatus } = GameData;
    const award = innData.offlineAward;
    const isAlone = this.view.dynamicLayer.isSeen && uiStatus.navigatorFlag.visible && uiStatus.surfaceFlag.visible;
    if (award && !award.show && isAlone) InnOfflineCmd.start(award);
    this.checkGuideNpc();
  }

  private checkGuideNpc(): void {
    if (this.easeToNpc) return;
    const guide = GuideView.pathGuideTemplateId > 0 ? GuideView.pathGuideTemplateId : (GuideView.current()?.id ?? 0);
    const type = VISITOR_GUIDES[guide];
    const point = GU_GUIDES.includes(guide) ? InnPoint.GU : NPC_POINTS[type];
    if (!point) return;
    const target =
      this.view.getRoleView(GameData.innData.getNpcByType(type)?.id ?? 0) ?? GameConfig.getPvePointTemplate(point);
    if (target) this.view.easeTo(target.x, target.y);
    this.easeToNpc = true;
  }

  private onOpenFeature({ id, open }: Feature): void {
    const profiles = this.getService(ProfileService);
    profiles.openFeature(id);
    if (id === CLAN && !isGuideDone(GUIDE_CLAN)) profiles.finishGuide(GUIDE_CLAN_BUTTON);
    if (open) profiles.logProfileClick(CLICK_FEATURE, id, GameConfig.getFeatureTemplate(id)?.name);
  }

  private onStatusClick(role: RoleData): void {
    const tip = GameData.innData.gratuityMap[role.id];
    if (role instanceof InnNpc) this.onVisitorClick(role);
    else if (role instanceof InnRole) this.getService(InnGuestService).takeOrder(role);
    else if (tip) this.getService(InnGratuityService).receiveGratuity(tip.templateId);
    else if (role.id === InnPoint.TILL) this.onProfitClick();
    else if (FEATURE_POINTS[role.id]) this.openFeature(FEATURE_POINTS[role.id]);
    else this.onFurnitureClick(role.id);
  }

  private onFurnitureClick(pointId: number): void {
    const furniture = GameData.innData.getFurnitureByPoint(pointId);
    if (!furniture) return;
    if (furniture.troubleId) this.getService(InnTroubleService).solveTrouble(furniture.templateId);
    else if (!this.getService(InnGratuityService).receiveGratuity(furniture.templateId))
      this.openFeature(InnFeature.FURNITURE);
  }

  private onProfitClick(): void {
    if (GameData.innData.inn.getCurrentMaxCurreny() > 0)
      this.getService(InnTillService).receiveFurnitureAward(InnIncome.COPPER);
    else TipsView.showAlert('暫無可領取的收益');
  }

  private onVisitorClick(npc: InnNpc): void {
    if (!npc.isAvailable()) return;
    if (npc.npcType === NpcType.MAZE) this.openFeature(MAZE);
    else if (npc.npcType === NpcType.MERCHANT) InnShopGroupCmd.start(0);
    else if (npc.npcType === NpcType.FESTIVAL) FestivalShopCmd.start();
    else if (npc.npcType === NpcType.FEAST) this.openFeature(InnFeature.FEAST);
    else if (npc.makesTrouble) this.troubleDialogue(npc);
  }

  /** One who can be talked to is dealt with when the talk has ended. */
  private troubleDialogue(npc: InnNpc): void {
    const dialogue = npc.getTrouletemplate()?.randomDialogue() ?? 0;
    const solve = () => this.getService(InnTroubleService).solveTrouble(npc.id);
    if (dialogue <= 0) solve();
    else if (!GameData.questsData.dialogue)
      this.getService(QuestsService).startDialogue(DialogueContext.create([dialogue], solve));
  }

  private showNextTrouble(): void {
    const { furnitureList, innNpcList, inn } = GameData.innData;
    const broken = furnitureList.filter(({ troubleId }) => troubleId > 0);
    const troubles = [
      ...broken.flatMap((furniture) => furniture.getTemplate().getPointTemplate(inn.skin) ?? []),
      ...innNpcList.filter((npc) => npc.makesTrouble),
    ];
    const next = troubles[troubles.findIndex(({ id }) => id === this.shownTrouble) + 1] ?? troubles[0];
    if (!next) {
      TipsView.showAlert('客棧裡一切安好');
      return;
    }
    this.shownTrouble = next.id;
    this.view.easeTo(next.x, next.y);
  }

  private onPlayerMoveEnd({ roleData }: RoleView): void {
    if (!(roleData instanceof InnRole)) return;
    if (roleData.pointType === InnRoleType.WAITER) this.getService(InnGuestService).checkWait(roleData);
    else if (roleData.pointType === InnRoleType.GUEST) this.getService(InnGuestService).checkGuestStatus();
  }

  private openFeature(id: number): void {
    this.getService(ProfileService).openFeature(id);
  }
}

function isGuideDone(id: number): boolean {
  const steps = GameData.profile.simpleData.guide[id];
  return steps !== undefined && steps >= (GameConfig.getGuideTemplate(id)?.count ?? 0);
}
