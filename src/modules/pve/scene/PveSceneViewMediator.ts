import type { RoleView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightTypeTemplate } from '@/conf/fight/FightTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { GuideView, LoadingView, TipsView } from '@/core/ui';
import { Stage } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { ScenePoint } from '@/model/meta/pve/ScenePoint';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { ClanCmd } from '@/modules/clan/commands';
import { DialogueCmd } from '@/modules/common/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { page } from '@/utils/page';
import { SoundUtil } from '@/utils/SoundUtil';
import { GameApp } from '@/view';
import { resumeGames } from '@/view/scene/resumeGames';
import { SceneFights } from './SceneFights';

const SCENE = 1001;
const PVE_SCENE = 1;
/** Fights that the scene opens and sees end: against monsters, against people, and against boxes. */
const [POINT_FIGHT, NPC_FIGHT, BOX_FIGHT] = [1, 5, 31];

const CLAN = 70010404;
const CLAN_SOUND = 2001;

/** The quest tracker waits for this drama, and so does the name of the scene. */
const FIRST_DRAMA = 10000030;
const SCENE_NAME_DELAY_MS = 100;

const FIRST_FOLLOW = 'LOCAL_FIRST_LOGIN_FOLLOW';
const FOLLOW_DISTANCE = 50;
/** So often the server hears how long somebody has followed for fun. */
const FOLLOW_REPORT_MS = 30_000;
/** Who stands so near to an exit steps off it. */
const IN_EXIT = 20;
const BEFORE_END = 10;
const WALK_IN = 'walkIn';

declare module '@/core/mvc' {
  interface Notifications {
    PVE_SCENE_VIEW_REGISTER: undefined;
    DIALOGUE_BUBBLE_SHOW: [roleName: string, bubbleId: number, handler: () => void];
    FESTIVAL_WALK_PATH: undefined;
    PVE_SCENE_ALL_KILLED: undefined;
    PVE_SCENE_ROLE_LOCK: undefined;
  }
}

/** Runs the world of the story: what happens when the player comes, and what the scene does when others speak to it. */
export class PveSceneViewMediator extends SceneFights {
  override sceneType = 1;
  override isPveScene = true;
  /** The story plays in it. */
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  /** A scene gives way only to the next one: the screens of the navigation bar cover it, and may fail to open. */
  override closeWhenNavigateSelect = false;
  override hidePopupFeature = false;
  override hideWhenShowFight = false;
  override hidePveSceneAward = false;
  override hideTopChat = true;
  override hideCircleTreasure = false;
  override hidePveSceneContent = false;
  override hideSurface = false;

  override onRegister(): void {
    const { view } = this;
    const { pveData, questsData } = GameData;
    this.closeExcepts = [pveData.pveScenePopupFeature, ...questsData.pathScreens];
    super.onRegister();
    this.listenToView();
    view.setData(pveData.currScene);
    view.setPveData(pveData);
    // Before the walk into the scene, which it would cut short.
    view.resetPushBox();
    this.checkPointsLocked();
    this.registerFights();

    const { showDialogue } = view.context;
    if (showDialogue > 0) {
      view.visible = false;
      // Also when the dialogue can't be had.
      const end = () => this.showInitDialgueEnd();
      const context = DialogueContext.create([showDialogue], end, true, null, null, null, null, 0, true);
      GameData.questsData.dialogue = context;
      DialogueCmd.start(context);
    } else this.showInitDialgueEnd();
    this.getService(MazeService).showResult();
    this.gatherFollowers();
    LoadingView.hide();
    if (!ClientConfig.isZkAliGame() || GameData.reportGamePlay) return;
    GameData.reportGamePlay = true;
    page.reportGamePlay?.();
  }

  private listenToView(): void {
    const { view } = this;
    const { miniMapView } = view;
    view.on('IGNORED_CLICK', this, () => GuideView.check());
    view.on('ROLE_MOVE_START', this, ({ roleData: hero }: RoleView) => {
      // A drama tells the way at its end.
      if (!hero?.dramaMoving) this.pve.move(hero?.path ?? []);
    });
    view.on('ROLE_MOVE', this, this.onRoleMove);
    view.on('ROLE_MOVE_END', this, this.onRoleMoveEnd);
    view.on('ROLE_MOVE_CLICK', this, this.onRoleMoveClick);
    view.on('ROLE_POS_CHANGE', this, () => this.checkBubble());
    view.on('POINT_CLICK', this, this.onPointClick);
    view.on('STATUS_CLICK', this, this.onPointClick);
    view.on('DYNA_CLICK', this, this.onFigureClick);
    view.on('TRIGGER_FIGHT', this, this.onConfirmFight);
    view.on('MAP_CLICK', this, this.onMapClick);
    view.on('ENTRY_MAP', this, (sceneId: number) => this.pve.enter(sceneId));
    view.on('E_STAY_TIME', this, this.onSceneStayAchieve);
    miniMapView.mapBtn.on('click', this, this.onWorld);
    miniMapView.miniMapBtn.on('click', this, this.onMapClick);
  }

  private showInitDialgueEnd(): void {
    const { view, hero } = this;
    if (this.isGone) return;
    const { context } = view;
    view.visible = true;
    if (!GameData.pveData.isReconnect && GameData.dramaData.finished[FIRST_DRAMA]) {
      view.timerOnce(SCENE_NAME_DELAY_MS, view, view.showSceneName);
    }
    const { targetPos } = context;
    const path = targetPos && hero && view.scene!.map?.findPath(hero.x, hero.y, targetPos.x, targetPos.y);
    if (!path || !Astar.cutPath(path, BEFORE_END)) {
      this.moveToEnterEnd();
      return;
    }
    this.lockOperate(WALK_IN);
    hero.setPath(path);
  }

  private get isWalkingIn(): boolean {
    return !!this.view.context.targetPos && this.view.visible;
  }

  moveToEnterEnd(): void {
    const { profile, uiStatus, featureData, pveData } = GameData;
    const scene = this.view.scene!;
    this.unlockOperate(WALK_IN);
    this.view.context.targetPos = null;

    profile.sceneType = PVE_SCENE;
    profile.onUpdate(this, this.onProfileUpdate);
    uiStatus.onUpdate(this, this.onUiStatusUpdate);
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_PVE);
    uiStatus.refresh();
    this.onProfileUpdate();
    this.checkBubble();
    this.view.timerLoop(FOLLOW_REPORT_MS, this.pve, this.pve.checkEggFollowTime);
    this.logFirstScene();

    featureData.setSelectedNavigate(SCENE);
    const music = this.openPopupFeature(pveData.pveScenePopupFeature) ?? scene.getTemplate().sound;
    this.notify('PVE_SCENE_VIEW_REGISTER');
    SoundUtil.playMusicTemplate(music);
    resumeGames();

    this.quests.clientCheck('pveScene', [scene.templateId]);
    this.quests.checkQuestsAndDrama(false);
    this.quests.checkPath();
    this.pve.checkPveShine();
    DateUtil.onTimer(this, () => this.pve.checkPveShine());
    this.pve.checkFollowSurprise();
    scene.onUpdate(this, this.checkSceneBoxLockEffect);
    pveData.isReconnect = false;
    this.pve.checkSceneList();
    this.getService(AchieveService).checkAchieveList();
    TipsView.checkShowAchieve();
    this.checkShowCircleTreasureUseView();
  }

  /** The scenes outlive each other's handlers: each first asks whether its view is still there. */
  private registerFights(): void {
    const { fights } = this;
    fights.registerFightEnd(POINT_FIGHT, (record: FightRecord) => this.fightEnd(record));
    fights.registerFightEnd(NPC_FIGHT, (record: FightRecord) => this.attackNpcfightEnd(record));
    fights.registerFightEnd(BOX_FIGHT, (record: FightRecord) => this.fightEnd(record));
    for (const type of [POINT_FIGHT, NPC_FIGHT, BOX_FIGHT]) {
      fights.registerFightGiveUp(type, (record: FightRecord) => this.fightGiveUp(record));
    }
    const resume = (record: FightRecord) => this.fightPointResume(record);
    fights.registerFightEnd(FightTypeTemplate.FIGHT_TYPE_ALL, resume);
    fights.registerFightGiveUp(FightTypeTemplate.FIGHT_TYPE_ALL, resume);
  }

  /** Opens the screen for which the player came. Gives the music that belongs to it. */
  private openPopupFeature(feature: number): number | null {
    if (feature === CLAN) {
      ClanCmd.start(CLAN);
      const { fairySound } = GameData.profile.simpleData;
      return GameConfig.getFairySoundTemplate(fairySound[CLAN_SOUND])?.sound ?? null;
    }
    if (feature > 0) this.profiles.openFeature(feature, null, false);
    return null;
  }

  private logFirstScene(): void {
    if (GameData.profile.level === 1) page.postAccessLog?.('onEnterFirstScene', `fps=${Stage.frameRate}`);
  }

  /** After a login those who follow stand where they were last; once a day they come to the player. */
  private gatherFollowers(): void {
    if (!GameData.checkLocalTipTime(FIRST_FOLLOW)) return;
    for (let role = this.hero; role?.followRole; role = role.followRole) {
      this.view.stand(role.followRole, this.findFollowPoint(role, -FOLLOW_DISTANCE));
    }
    GameData.setLocalTipTime(FIRST_FOLLOW);
  }

  /** A free place beside a role, at best behind it. */
  private findFollowPoint({ x, y, dir }: RoleData, distance: number): { x: number; y: number } {
    const map = this.view.scene?.map;
    const places = [
      RoleTemplate.getPointDirectionTo(x, y, dir, distance),
      ...[1, 2, 3, 4, 5, 6, 7, 8].map((side) => RoleTemplate.getPointDirectionTo(x, y, side, distance)),
    ];
    return places.find((place) => map?.findPoint(place)) ?? { x, y };
  }

  override listNotify(): void {
    super.listNotify();
    const on = this.hear.bind(this);

    on('PVE_MAP_NAVIGATE', (content) => this.onMapNavigateClick(content));
    on('PVE_PATH_NPC', (id) => this.onPvePathNpc(id));
    on('PATH_TO_POINT', (point) => this.onPathToPoint(point));
    on('PATH_STOP', () => this.onPvePathStop());
    on('PVE_SCENE_ENTER_SUCC', () => this.onPveEnterSceneSucc());
    on('PVE_SCENE_LEFT', () => this.onLeft());
    this.onNotify('PVE_SCENE_REMOVE', () => this.removeMediator(this));

    on('PVE_SCENE_FIGHT', (record) => this.onPveSceneFight(record));
    on('FIGHT_ERROR', () => this.setFightError());
    on('TOWER_POINT_ATTACK_END', () => this.fightGuPointResume());
    on('GU_TOWER_FORMATION_RETURN', () => this.fightGuPointResume());
    on('LOCK_FIGHT_PVE_POINT', () => this.fightPointPause());
    on('LOCK_PVE_POINT', () => this.pointPause());
    on('UNLOCK_PVE_POINT', () => this.pointResume());
    on('PVE_SCENE_ALL_KILLED', () => this.checkSceneBoxLockEffect());

    on('DRAMA_CHECK', () => this.checkDrama());
    on('PROFILE_LEVEL_UP', () => this.onShowLevelUp());
    on('PVE_UPDATE_ROLE_ASSETS', (looks) => this.onUpdateRoleAssets(looks));
    on('NPC_OPTION_SELECT', ({ npcTemplateId, templateId, pathHandler }) =>
      this.onSelectOption(npcTemplateId, templateId, pathHandler),
    );
    for (const name of [
      'INN_TAKEOUT_QUESTS_UPDATE',
      'INN_TAKEOUT_QUESTS_ACCEPT',
      'SURPRISE_FINISH',
      'SURPRISE_UPDATE',
    ] as const) {
      on(name, (changed) => this.checkBubble(changed));
    }
    on('QUESTS_COLLECT_TIP', (text) => this.onShowTipNotif(text));
    on('DIALOGUE_LEFT', ({ dialogues }) => {
      const { visible, context } = this.view;
      if (!visible && dialogues[0] === context.showDialogue) this.showInitDialgueEnd();
    });
    on('DIALOGUE_BUBBLE_SHOW', ([name, bubbleId, handler]) => this.showDialogueBubble(name, bubbleId, handler));

    on('PVE_SCENE_ROLE_LOCK', () => this.lockOperate());
    on('PVE_SCENE_ROLE_UNLOCK', () => this.unLockRole());
    on('PVE_SHINE_SHAN_SHUO', (id) => (GameData.pveData.shineMap[id].shanShuoing = true));

    on('PVE_CLEARANCE_DISAPPEAR', () => this.onClearanceFly());
    on('FESTIVAL_WALK_PATH', () => this.onWorld());

    on('REQUEST_REFUSED', ({ object, method }) => {
      if (object === 'pveRO' && method === 'enter') this.onEnterRefused();
    });
    on('PVE_SCENE_UPDATE_RECONNECTED', () => this.onSceneReconnected());
  }

  private onLeft(): void {
    const { view } = this;
    this.hasLeft = view.pause = true;
    view.contentLayer.mouseEnabled = false;
  }

  /** The scene's data have come anew, while its screen stayed. */
  private onSceneReconnected(): void {
    if (this.isGone) return;
    this.forgetLeaving();
    this.view.setData(this.view.scene);
    this.breakOff();
    this.checkPointsLocked();
    if (!GameData.fightData.fight && !this.coming) this.setFightError();
    // The walk into the scene has ended with the connection.
    if (this.isWalkingIn) this.moveToEnterEnd();
    else if (GameData.questsData.pathType) this.quests.checkPath();
  }

  /** The automatic path leads to a place of this scene. */
  private onPathToPoint({ x, y, id, type }: ScenePoint): void {
    this.view.pathPlace(x, y, id, type);
  }

  private onPvePathStop(): void {
    this.hero?.halt();
    this.view.pathTarget = null;
  }

  /** The player has asked for the scene that he is in. */
  private onPveEnterSceneSucc(): void {
    const { hero, view } = this;
    if (this.isGone || !hero || view.context.targetPos) return;
    const entry = view.scene!.pointList.find(
      (point) => point.getTemplate().isEntry() && Astar.distance(point.x, point.y, hero.x, hero.y) <= IN_EXIT,
    );
    const template = entry?.getTemplate();
    if (template) view.pathPointTo(template.getOffsetExtraX(), template.getOffsetExtraY());
    else view.updateNextFrame();
  }

  /** Loads the new looks, so that nobody is invisible while he changes. */
  private onUpdateRoleAssets(looks: { npcAssets?: Record<number, number>; profileBody?: number }): void {
    for (const bodyAssets of [looks.profileBody ?? 0, ...Object.values(looks.npcAssets ?? {})]) {
      if (bodyAssets > 0) AssetsUtil.preLoadRole({ bodyAssets });
    }
  }

  private onShowLevelUp(): void {
    this.view.role?.addEffect('level_up');
  }

  private onSceneStayAchieve(minutes: number): void {
    const major = GameData.warriorData.getMajorWarrior();
    const scene = this.view.scene;
    if (!major || !scene) return;
    this.getService(AchieveService).clientCheck('formInMapTime', minutes, [major.formId, scene.templateId]);
  }

  /** The player's name, titles and clothes. */
  private onProfileUpdate(): void {
    const { hero } = this;
    if (!hero) return;
    const { name, title, titleColor } = GameData.profile.getRoleData();
    Object.assign(hero, { name, title, titleColor });
    hero.update();
  }

  onUiStatusUpdate(): void {
    if (this.isGone) return;
    const { view, fightMode } = this;
    const { pveSceneContentFlag, mapFlag } = GameData.uiStatus;
    const shows = !fightMode && pveSceneContentFlag.visible;
    view.showContent(shows);
    for (const offer of view.offers) offer.visible = shows;
    view.featureLayer.visible = fightMode;
    view.weatherView.visible = pveSceneContentFlag.visible;
    view.miniMapView.visible = mapFlag.visible;
  }

  protected get popupLayer() {
    return GameApp.getInstance().popupLayer;
  }

  override onRemove(): void {
    const { uiStatus } = GameData;
    // He may have gone to the inn in the middle of something, and quests must still be able to send him.
    if (!this.hasLeft) this.unLockRole();
    this.view.setData(null);
    this.view.setPveData(null);
    uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_PVE);
    uiStatus.refresh();
    super.onRemove();
  }
}
