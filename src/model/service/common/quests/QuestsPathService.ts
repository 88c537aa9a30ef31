import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { PveSceneTemplate } from '@/conf/pve/pve';
import { order, Service } from '@/core/mvc';
import { AlertContext, AlertView, GuideView, TipsView } from '@/core/ui';
import { type Callback, runCallback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ScenePoint } from '@/model/meta/pve/ScenePoint';
import { idsOf } from '@/model/meta/quests/idsOf';
import type { Quests } from '@/model/meta/quests/Quests';
import type { PathTarget } from '@/model/meta/quests/QuestsData';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { GameResource } from '@/utils/GameResource';
import { QuestsService } from './QuestsService';
import { forgetWay } from './stage';

/** Ways to the screens of a limited hero event, with their kinds. The target is its theme. */
const EVENT_SCREENS: Record<string, number | undefined> = {
  warriorUpLottery: 1,
  warriorUpQuests: 3,
  warriorUpBoss: 4,
  warriorUpShop: 5,
};

const RUMOUR = 'guRumor';
/** Kinds of path that an effect accompanies while the role walks. */
const WALKS = ['npc', 'pveScene', 'sceneRole', 'openMinePath'];

declare module '@/core/mvc' {
  interface Notifications {
    /** The template of the demon. */
    PATH_DEMON_ON_WORLD: number;
    PATH_GUIDE_UPDATE: undefined;
    PATH_SCENE_ON_WORLD: PveSceneTemplate | null | undefined;
    PATH_STOP: undefined;
    PATH_WARRIOR_UP: { theme: number; kind: number };
    PATH_TO_POINT: ScenePoint;
    /** The id of the role to walk to. */
    PVE_PATH_NPC: number;
    QUESTS_PATH_LOCK: undefined;
  }
}

/** The role finds its way by itself: to quests, people, places and screens. */
export class QuestsPathService extends Service {
  /** How each kind of path is walked; all others lead to a feature. */
  private readonly steps: Record<string, (ids: number[], target: PathTarget | null) => void> = {
    npc: ([id]) => this.pathToNpc(id),
    sceneRole: ([scene, id]) => this.pathToRole(scene, id),
    guRumor: ([scene, id]) => this.pathToRole(scene, id),
    pveScene: (_, scene) => this.pathToScene(String(scene)),
    point: (_, point) => (point instanceof ScenePoint ? this.pathToPoint(point) : this.stopPath()),
    openMinePath: ([id]) => this.pathToMine(id),
    demon: ([id]) => this.pathToDemon(id),
  };

  override onRegister() {
    super.onRegister();
    this.onNotify('GUIDE_STOP_PATH', () => this.stopPath());
    this.onNotify('RECONNECTED', () => this.removePathEffect());
  }

  /** Sends the player on his way to whatever the quest asks for now. */
  pathQuests(templateId: number): void {
    const { questsDic, dialogue } = GameData.questsData;
    const quests = questsDic?.[templateId];
    if (!quests) return;
    quests.takeUp();
    // Whoever talks about it has arrived.
    if (dialogue?.quests === quests) return;
    const way = quests.getPath();
    if (way) this.startPath(way.path, way.target, quests);
    else this.getService(QuestsService).handFree(quests);
  }

  /** The role is on its way to what the quest asks for now. */
  isWalkingFor(quests: Quests): boolean {
    const { pathQuests, pathType, pathTarget } = GameData.questsData;
    const way = quests.getPath();
    const isSame = pathQuests === quests && way?.path === pathType && way?.target === pathTarget;
    return isSame && !!GameData.pveData.currScene?.role?.path;
  }

  /** The player has chosen a quest in a list: it is the one that he follows from now on. */
  followQuests(templateId: number): void {
    const { questsData } = GameData;
    const quests = questsData.questsDic?.[templateId];
    if (!quests) return;
    questsData.lastQuests = quests;
    this.showWalk(quests.getPath()?.path);
    this.pathQuests(templateId);
  }

  /** The player asks to be led somewhere. */
  goTo(pathType: string, pathTarget: PathTarget | null = null): void {
    this.showWalk(pathType);
    this.startPath(pathType, pathTarget);
  }

  /** He has to see himself walk, so the screens over the scene close. They stay when he isn't let go. */
  private showWalk(pathType = ''): void {
    const isHeld = GameData.pveData.currScene?.role?.locked || GameData.questsData.isPathLock();
    if (pathType in this.steps && !isHeld) this.notify('NAVIGATE_CLICK', FeatureId.SCENE);
  }

  /**
   * Sends the player somewhere; false when he can't go. The handler runs when his target has been dealt with. The screens of
   * `pathScreens` stay open above the scenes on the way.
   */
  startPath(
    pathType: string,
    pathTarget: PathTarget | null = null,
    pathQuests: Quests | null = null,
    handler: Callback = null,
    pathScreens: readonly number[] = [],
  ) {
    const { questsData, pveData } = GameData;
    const role = pveData.currScene?.role;
    if (role?.locked) return false;
    if (questsData.isPathLock()) {
      this.stopPath();
      this.notify('QUESTS_PATH_LOCK');
      return false;
    }
    forgetWay();
    this.removePathEffect();
    if (WALKS.includes(pathType)) {
      const isMajor = pathQuests?.getTemplate().isMajor();
      questsData.pathEffect = pathQuests ? (isMajor ? 'plot_path' : 'quests_path') : 'auto_path';
      TipsView.addLoopEffect(questsData.pathEffect);
    } else if (pathType === RUMOUR) TipsView.showBlackAlertAlways('正在前往蠱母傳聞地點');
    questsData.setPath(pathType, pathTarget, pathQuests, handler, pathScreens);
    this.checkPath();
    return true;
  }

  /** The role stands still, too; during a drama only when the drama itself wants it. */
  stopPath(needNotify = true, isDrama = false): void {
    const { questsData, dramaData } = GameData;
    this.removePathEffect();
    questsData.clearPath();
    if (needNotify) this.notify('PATH_STOP');
    if (!dramaData.drama || isDrama) this.getService(PveService).stopMove();
    // It points at the quest only while nobody is on his way.
    GuideView.check(false);
  }

  removePathEffect(): void {
    const { questsData } = GameData;
    if (questsData.pathType === RUMOUR) TipsView.hideBlackAlertAlways();
    if (questsData.pathEffect) TipsView.removeLoopEffect(questsData.pathEffect);
    questsData.pathEffect = null;
  }

  /** The next step. Each ends in a notification to the scene or the world map, which call again when it is done. */
  checkPath(): void {
    const { questsData } = GameData;
    const { pathType, pathTarget } = questsData;
    const template = GameConfig.getQuestsPathTemplate(pathType ?? '');
    if (questsData.isPathLock() || !template || (!template.feature && !pathTarget)) {
      this.stopPath();
      return;
    }
    GuideView.pathGuideTemplateId = template.guide;
    GuideView.check(false);
    this.notify('PATH_GUIDE_UPDATE');
    const step = this.steps[pathType!];
    if (step) {
      step(idsOf(pathTarget), pathTarget);
      return;
    }
    this.stopPath();
    const kind = EVENT_SCREENS[pathType!];
    if (kind) order('PATH_WARRIOR_UP', { theme: idsOf(pathTarget)[0], kind });
    else this.getService(FeatureService).openFeature(template.feature, pathTarget ?? undefined);
  }

  pathToNpc(pointId: number): void {
    const point = GameConfig.getPvePointTemplate(pointId);
    if (point) this.pathToRole(point.scene, pointId);
    else this.stopPath();
  }

  pathToRole(sceneId: number, roleId: number): void {
    if (!this.isInScene()) return;
    if (GameData.pveData.currScene?.templateId !== sceneId) {
      this.pathToScene(sceneId);
      return;
    }
    this.closeWorld();
    this.notify('PVE_PATH_NPC', roleId);
  }

  pathToScene(sceneId: number | string): void {
    const id = Number.parseInt(String(sceneId), 10);
    const template = GameConfig.getPveSceneTemplate(id);
    const { pveData, questsData, profile } = GameData;
    if (template && template.level > profile.level) {
      this.refuse(GameResource.fill('等級不足，{0}級可進入', template.level));
      return;
    }
    if (!template || !pveData.getScene(id)?.open) {
      this.refuse('場景未開放');
      return;
    }
    if (GameData.globalInfo.isBeyondVersion(template)) {
      TipsView.showAlert('場景未開放');
      return;
    }
    if (!this.isInScene()) return;
    const current = pveData.currScene;
    if (current?.templateId === id) {
      if (questsData.pathType === 'pveScene') this.arriveInScene(id);
      else this.checkPath();
      return;
    }
    AssetsUtil.preLoadScene(id);
    const place = current?.getTemplate().place;
    if (!current || template.hasSceneFlag(PveSceneTemplate.FLAG_DIRECT)) this.getService(PveService).enter(id);
    else if (place !== template.place) this.crossWorld(template);
    else if (this.isWorldOpen() && !questsData.pathWorld) {
      this.notify('PATH_SCENE_ON_WORLD', template);
      questsData.pathWorld = true;
    } else this.walkToScene(current.templateId, id);
  }

  pathToPoint(point: ScenePoint): void {
    const { questsData, pveData } = GameData;
    if (!this.isInScene()) return;
    if (pveData.currScene?.templateId !== point.scene) {
      this.pathToScene(point.scene);
      return;
    }
    const opensScene = this.isWorldOpen() && !questsData.pathWorld;
    questsData.pathWorld = opensScene;
    if (opensScene) this.notify('PATH_SCENE_ON_WORLD', GameConfig.getPveSceneTemplate(point.scene));
    else {
      this.closeWorld();
      this.notify('PATH_TO_POINT', point);
    }
  }

  pathToMine(mineId: number): void {
    const { mineObject, mineRecordObject } = GameData.openWeaponData;
    const mine = mineObject[mineId];
    if (GameData.profile.getCd(CounterId.MINE_DIGS).getValue() <= 0) this.refuse('今日開採次數不足');
    else if (!mine) this.refuse('礦石資訊已過期！');
    else if (mineRecordObject[mineId]) this.refuse('不可重複開採，換個地方看看吧');
    else if (mine.isOverTime()) this.refuse('礦石資訊已過期！');
    else {
      const { scene, x, y } = mine.getPointTemplate();
      this.pathToPoint(ScenePoint.createScenePoint(scene, x, y, mineId, ScenePoint.TYPE_MINE));
    }
  }

  /** Why the way ends here. */
  private refuse(text: string) {
    TipsView.showAlert(text);
    this.stopPath();
  }

  /** Brings the player back to the scene where he is not there; the scene then asks for the next step. */
  private isInScene(): boolean {
    if (this.getService(PveService).isInScene) return true;
    this.getService(FeatureService).openFeature(FeatureId.SCENE);
    return false;
  }

  private isWorldOpen(): boolean {
    return GameData.uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_WORLD);
  }

  /** The way goes on in the scene. Under the map he would walk and talk unseen. */
  private closeWorld() {
    if (this.isWorldOpen()) this.notify('PATH_SCENE_ON_WORLD');
  }

  private arriveInScene(sceneId: number) {
    const { pathHandler } = GameData.questsData;
    this.closeWorld();
    this.stopPath();
    this.getService(QuestsService).clientCheck('pveScene', [sceneId]);
    runCallback(pathHandler);
  }

  private crossWorld(template: PveSceneTemplate) {
    if (this.isWorldOpen()) this.notify('PATH_SCENE_ON_WORLD', template);
    else this.getService(FeatureService).openFeature(FeatureId.WORLD_MAP);
  }

  private pathToDemon(demonId: number) {
    if (this.isWorldOpen()) this.notify('PATH_DEMON_ON_WORLD', demonId);
    else this.getService(FeatureService).openFeature(FeatureId.WORLD_MAP);
  }

  /** A scene next door that the player has never seen is walked to in any case. */
  private walkToScene(from: number, to: number) {
    const { pveData, questsData } = GameData;
    const isNew = GameConfig.getPveSceneTemplate(from)?.nexts.includes(to) && !pveData.getPveScene(to);
    const service = this.getService(PveService);
    if (questsData.fastPath() && !isNew) {
      service.enter(to);
      return;
    }
    const [exit] = pveData.findScenePath(from, to);
    this.closeWorld();
    if (exit) this.notify('PVE_PATH_NPC', exit.id);
    else if (ClientConfig.debug) {
      AlertView.alert(new AlertContext(`跨场景寻路出错,path为空，scene:${from},target:${to}`));
    } else service.enter(to);
  }
}
