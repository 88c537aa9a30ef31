import type { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint, InnRoleType } from '@/conf/inn/InnConstants';
import { Command, type Notice } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { InnNpc } from '@/model/meta/inn/InnNpc';
import { InnRole } from '@/model/meta/inn/InnRole';
import type { RoleData } from '@/model/meta/look/RoleData';
import { UIStatus } from '@/model/meta/UIStatus';
import { TrainService } from '@/model/service/common/career/TrainService';
import { ClanWelfareService } from '@/model/service/common/clan/ClanWelfareService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { InnGuestService } from '@/model/service/common/inn/InnGuestService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopupMediator } from '@/view';
import { type InnCmd, type InnErrand, InnOfflineCmd, InnYaoHeCmd } from '../commands';
import { InnFurnishing } from './InnFurnishing';
import { InnTill } from './InnTill';
import { InnTroubles } from './InnTroubles';
import { FEATURE_POINTS, type InnView } from './InnView';
import { InnVisitors } from './InnVisitors';

const CLICK_FEATURE = 1;
/** The room stands before anything opens over it. */
const ERRAND_DELAY_MS = 100;

declare module '@/core/mvc' {
  interface Notifications {
    /** The hawking time that was added, in ms. */
    INN_SHOW_YAOHE_EFF: number;
  }
}

/** The player in his inn, which stands in the place of the scene: coming, going, and what his taps do. */
export class InnViewMediator extends AbstractFullPopupMediator<InnView, InnCmd> {
  /** As any scene, it gives way only to the next one. */
  override closeWhenFullPopup = false;
  override closeWhenNavigateSelect = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override hideWhenShowFight = true;
  override showSceneWhenClose = true;

  /** The tracker, the prompts, the chat and the entries at the right stay; the inn has buttons of its own, too. */
  override hideSurface = false;
  override hideHead = false;
  override hideNavigator = false;
  override hideQuests = false;
  override hidePrompt = false;
  override hideChat = false;
  override hideRightFeature = false;
  override hidePveSceneContent = false;
  override hideTopChat = true;
  override hidePlotArea = true;
  override hideNoticeFeature = true;
  override hideFeatureForeshow = true;
  override hideActivityPrompt = true;

  readonly till = new InnTill(this);
  readonly troubles = new InnTroubles(this);
  readonly furnishing = new InnFurnishing(this);
  readonly visitors = new InnVisitors(this);

  override onRegister(): void {
    // The scene in which he walked is about to close.
    this.getService(QuestsPathService).stopPath();
    super.onRegister();
    GameData.featureData.setSelectedNavigate(InnFeature.INN);
    GameData.uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_INN);
    this.getService(SettingService).playDefaultMusic();
    this.getService(QuestsService).clientCheck('innOpen');
    this.view.setInn(GameData.innData.inn);
    // That has taken long enough to be felt. The room is furnished before it first shows.
    this.view.callLater(this, this.furnish);
  }

  private furnish(): void {
    const { view } = this;
    const { innData, featureData, uiStatus } = GameData;
    view.setData(innData.scene);
    view.setFeatureData(featureData);
    view.initPanel();

    view.on('OPEN_FEATURE', this, this.onOpenFeature);
    view.on('POINT_CLICK', this, this.onStatusClick);
    view.on('STATUS_CLICK', this, this.onStatusClick);
    view.on('PLAYER_MOVE_END', this, this.onPlayerMoveEnd);

    uiStatus.onUpdate(view, view.checkLayout);
    DateUtil.onTimer(this, this.onTimer);
    view.timerOnce(ERRAND_DELAY_MS, this, this.begin);
  }

  private begin(): void {
    this.visitors.askForShops();
    this.getService(ClanWelfareService).checkDonateTips();
    this.getService(TrainService).checkTrainRed();
    this.openChildFeature(this.command.context);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HIDE_INN', () => this.showInn(false));
    this.onNotify('SHOW_INN', () => this.showInn(true));
    this.onNotify('INN_SHOW_YAOHE_EFF', ({ data }) => this.view.showYaoHeEffect(data));
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override preLoadAssets(): void {
    for (const { bodyAssets } of GameData.innData.scene?.playerList ?? []) {
      const url = GameConfig.getAssetsTemplate(bodyAssets)?.url;
      if (url) for (const action of ['stand', 'run']) AssetsUtil.preLoadRoleAssets(url, action, this.view);
    }
  }

  override onStartAgain(errand?: InnErrand): void {
    GameData.featureData.setSelectedNavigate(InnFeature.INN);
    this.openChildFeature(errand);
  }

  override onRemove(): void {
    GameData.uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_INN);
    this.getService(SettingService).playDefaultMusic();
    GuideView.finishPathGuide();
    super.onRemove();
  }

  openFeature(id: number): void {
    this.getService(FeatureService).openFeature(id);
  }

  /** The empty room stays as the ground of what hides the inn. */
  private showInn(shows: boolean): void {
    this.view.dynamicLayer.visible = this.view.airLayer.visible = shows;
  }

  /** He isn't let out into the scene, so he is still here. */
  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object !== 'pveRO' || method !== 'enter') return;
    this.getService(QuestsPathService).stopPath();
    GameData.featureData.setSelectedNavigate(InnFeature.INN);
  }

  private openChildFeature({ featureId, npcType }: InnErrand = {}): void {
    const visitor = npcType && GameData.innData.getNpcByType(npcType);
    if (featureId === InnFeature.TROUBLE) this.troubles.showNext();
    else if (featureId) InnYaoHeCmd.start();
    else if (visitor) this.view.easeTo(visitor.x, visitor.y, () => this.visitors.receive(visitor));
    else this.onTimer();
  }

  private onTimer(): void {
    const { innData, uiStatus } = GameData;
    const award = innData.offlineAward;
    const isAlone = () =>
      this.view.dynamicLayer.isSeen && uiStatus.navigatorFlag.visible && uiStatus.surfaceFlag.visible;
    const isDue = () => !award?.show && isAlone();
    if (award && isDue()) {
      Command.offer(
        () => InnOfflineCmd.start(award),
        (show) => isDue() && show(),
      );
    }
    this.visitors.checkGuideNpc();
  }

  private onOpenFeature({ id, open }: Feature): void {
    const profiles = this.getService(ProfileService);
    this.getService(FeatureService).openFeature(id);
    if (open) profiles.logProfileClick(CLICK_FEATURE, id, GameConfig.getFeatureTemplate(id)?.name);
  }

  private onStatusClick(role: RoleData): void {
    const tip = GameData.innData.gratuityMap[role.id];
    if (role instanceof InnNpc) this.visitors.receive(role);
    else if (role instanceof InnRole) this.getService(InnGuestService).takeOrder(role);
    else if (tip) this.till.takeTips(tip.templateId);
    else if (role.id === InnPoint.TILL) this.till.collect();
    else if (FEATURE_POINTS[role.id]) this.openFeature(FEATURE_POINTS[role.id]);
    else this.onFurnitureClick(role.id);
  }

  private onFurnitureClick(pointId: number): void {
    const furniture = GameData.innData.getFurnitureByPoint(pointId);
    if (!furniture) return;
    if (furniture.troubleId) this.troubles.solve(furniture.templateId);
    else if (!this.till.takeTips(furniture.templateId)) this.openFeature(InnFeature.FURNITURE);
  }

  private onPlayerMoveEnd({ roleData }: RoleView): void {
    if (!(roleData instanceof InnRole)) return;
    if (roleData.pointType === InnRoleType.WAITER) this.getService(InnGuestService).checkWait(roleData);
    else if (roleData.pointType === InnRoleType.GUEST) this.getService(InnGuestService).checkGuestStatus();
  }
}
