import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { AlertContext, AlertView, CommonRuleView, LoadingView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { MazeData } from '@/model/meta/maze/MazeData';
import type { MazeGear } from '@/model/meta/maze/MazeGear';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { DialogueCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { screens } from '@/view';
import { MazeNextLevelCmd } from '../../commands';
import { askToWaive, giveUpColor, WAIVES } from '../waives';
import { PROPS } from './MazeActions';
import { MazeTarget } from './MazeSceneView';
import { MazeTools } from './MazeTools';
import { MazeSceneNameView } from './panels/MazeSceneNameView';

const { BOX, COLLECT, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
/** Those whom the hero fights or opens. */
const FOUGHT = BOX | COLLECT | MONSTER | BOSS | BOSS_SWITCH;

const IN_MAZE = 3;
const RULE = 1401;

/** The hero finds the exit from so far away, and has come to it from so near. */
const [EXIT_SIGHT, EXIT_REACH] = [600, 150];
/** Whoever has something to say says it when the hero is so near, and not every second. */
const [BUBBLE_REACH, BUBBLE_SECONDS] = [700, 5];
const MAZE_BUBBLE = 6;
const HUD_DELAY_MS = 600;
/** The name of the level stands above the hero. */
const BANNER_AT = 0.32;
const RIDE = 'ride';
const PATH_EFFECT = 'auto_path';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player looks at the level again. */
    MAZE_SHOE_SCENE_NAME: undefined;
  }
}

/** Runs a level of a maze: what the hero finds there, and his ways out. */
export class MazeSceneViewMediator extends MazeTools {
  override sceneType = 1;
  override hideNavigator = true;
  override hideQuests = true;
  override hideGuaji = true;
  override hideMap = true;
  override hidePlotArea = true;
  override hideFeatureForeshow = true;
  override hideBranchQuest = true;
  override hideRightFeature = true;
  override hideLeftFeature = true;
  override hideNoticeFeature = true;
  override hideActivityPrompt = true;
  override hideChat = true;
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  override closeWhenNavigateSelect = false;
  override hidePveSceneContent = false;
  override hideWhenShowFight = false;

  private seconds = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { mazeData, profile, uiStatus } = GameData;
    if (mazeData.reconnet) view.panels.showMainUI(false);
    view.panels.setItemPack(GameData.itemData.getItemPack(PROPS));
    view.setData(mazeData);
    this.listenToView();
    this.getService(QuestsPathService).stopPath();
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    profile.sceneType = IN_MAZE;
    uiStatus.onUpdate(this, this.onUIStatusUpdate);
    uiStatus.refresh();
    this.getService(AchieveService).checkAchieveList();
    TipsView.checkShowAchieve();
    DateUtil.onTimer(this, this.onTimer);
    this.getService(SettingService).playDefaultMusic();
    if (!mazeData.reconnet) this.enterTip();
    mazeData.reconnet = uiStatus.innOfflineViewOpen = false;
    if (screens.isAny('lockMazePoint')) this.pointPause();
    LoadingView.hide();
  }

  private listenToView(): void {
    const { view } = this;
    const { mazeData } = GameData;
    view.on('POINT_CLICK', this, this.onPointClick);
    view.on('STATUS_CLICK', this, this.onPointClick);
    view.on('TRIGGER_FIGHT', this, this.onTriggerFight);
    view.on('E_PICK', this, this.onPick);
    view.on('ROLE_MOVE', this, this.onRoleMove);
    view.on('ROLE_MOVE_END', this, this.onRoleMoveEnd);
    view.panels.exitBtn.on('click', this, this.onExit);
    view.panels.finishBtn.on('click', this, this.finishMaze);
    view.panels.waiveBtn.on('click', this, this.onDefeated);
    view.panels.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    mazeData.on('RIDE_START', this, () => this.lockOperate(RIDE));
    mazeData.on('RIDE_END', this, this.onRideEnd);
  }

  override listNotify(): void {
    super.listNotify();
    const on = this.hear.bind(this);
    this.onNotify('MAZE_SCENE_REMOVE', () => this.removeMediator(this));
    on('MAZE_SCENE_LEFT', () => this.onLeft());
    on('MAZE_ADD_POINT_UPDATE', () => this.view.level.initPoints());
    on('MAZE_LOCK_POINT', () => this.pointPause());
    on('MAZE_UNLOCK_POINT', () => this.pointResume());
    on('MAZE_AVOID_MONSTER_UPDATE', () => this.checkAvoidMonsterUpdate());
    on('UNLOCK_MAZE', () => this.unlockOperate());
    on('MAZE_SHOE_SCENE_NAME', () => this.showSceneName());
  }

  override onRemove(): void {
    const { uiStatus, mazeData } = GameData;
    mazeData.offAllCaller(this);
    this.view.panels.setItemPack(null);
    this.view.setData(null);
    uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    uiStatus.refresh();
    TipsView.removeLoopEffect(PATH_EFFECT);
    super.onRemove();
  }

  private onLeft(): void {
    this.hasLeft = this.view.level.pause = true;
    this.view.level.contentLayer.mouseEnabled = this.view.panels.mainUI.mouseEnabled = false;
  }

  private onUIStatusUpdate(): void {
    const { uiStatus } = GameData;
    if (this.isGone) return;
    this.view.panels.setTalking(uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE));
    if (!this.isCovered) this.view.level.showContent(uiStatus.pveSceneContentFlag.visible);
  }

  /** The panels come when the clouds have gone. */
  private enterTip(): void {
    const { view } = this;
    view.timerOnce(SpeedUtil.transformTime(HUD_DELAY_MS), this, () => {
      view.panels.showMainUI();
      this.showSceneName();
    });
  }

  private showSceneName(): void {
    const { view } = this;
    const { templateId, level } = GameData.mazeData;
    const banner = view.addChild(new MazeSceneNameView()).pos(view.width / 2, view.height * BANNER_AT);
    banner.setLevel(templateId, level);
  }

  private onPointClick(point: MazePoint): void {
    const { hero, view } = this;
    if (this.isGone || !hero || hero.locked) return;
    view.pathNpcRole(point, true);
    if (hero.path) view.pathTarget = point;
  }

  private onRoleMove(): void {
    const { mazeData } = GameData;
    const room = mazeData.checkRoom();
    if (room && this.hero) this.maze.enterRoom(room.templateId, this.hero);
    this.checkEntry();
  }

  private onRoleMoveEnd(): void {
    const { hero, view } = this;
    if (!hero || this.isGone) return;
    if (hero.speedable && !SpeedUtil.roleSpeedEnable) hero.removeSpeedStatus();
    if (hero.isPaused) return;
    const { pathTarget, pathTargetType } = hero;
    const { pointMap, gearList } = view.level.mazeData!;
    if (pathTargetType === MazeTarget.POINT && pointMap[pathTarget]) {
      const point = pointMap[pathTarget];
      view.level.role!.changeAction('stand', RoleTemplate.getDirection(hero.x, hero.y, point.x, point.y));
      this.handleMazePoint(point);
    } else if (pathTargetType === MazeTarget.GEAR) this.checkGear(hero, gearList[pathTarget]);
    else if (pathTargetType === MazeTarget.GEAR_IN_WAY) this.checkGearDir(hero, gearList[pathTarget]);
    TipsView.removeLoopEffect(PATH_EFFECT);
  }

  /** The hero has come to somebody or something, or as near as he gets. */
  private handleMazePoint(point: MazePoint): void {
    this.view.pathTarget = null;
    if (point.isExit()) this.checkExit(point);
    else if (point.type & FOUGHT) this.onTriggerFight(point);
    else if (point.isTask()) this.talk(point);
    else this.onMeet(point);
  }

  private talk(point: MazePoint): void {
    const { dialogue } = point.getPointTemplate();
    const end = (context: DialogueContext) => this.finishNpcDialogue(point, context);
    if (dialogue.length) DialogueCmd.start(DialogueContext.create(dialogue, end));
  }

  /** He takes the quest that was offered, or goes where he can hand it in. */
  private finishNpcDialogue(point: MazePoint, { params, quests }: DialogueContext): void {
    if (params?.type === 'accept') this.quests.accept(Number(params.value));
    if (quests?.status === Quests.STATUS_COMPASSABLE && quests.getTemplate().handNpc === point.templateId) {
      this.getService(QuestsPathService).pathQuests(quests.templateId);
    }
  }

  private checkGear(hero: RoleData, gear: MazeGear | undefined): void {
    gear?.trigger(hero, this.view.level.mazeData!);
  }

  /** He looks at the platform that would take him there. */
  private checkGearDir(hero: RoleData, gear: MazeGear | undefined): void {
    if (gear) this.view.level.role!.changeAction('stand', RoleTemplate.getDirection(hero.x, hero.y, gear.x, gear.y));
    TipsView.showAlert('沒有能直達的道路，在附近找找線索吧');
  }

  private onRideEnd(): void {
    this.unlockOperate(RIDE);
    this.onRoleMove();
  }

  /** The hero sees the exit for the first time: the camera goes there. On the last level he knows where it is. */
  private checkEntry(): void {
    const { hero, view } = this;
    const { mazeData } = GameData;
    const exit = mazeData.getExit();
    if (!hero || !exit || exit.hasFlag(MazePoint.FLAG_FOUND) || hero.locked) return;
    const isLast = !mazeData.getNextMazeLevelTemplate();
    if (!isLast && Astar.distance(hero.x, hero.y, exit.x, exit.y) > EXIT_SIGHT) return;
    exit.addFlag(MazePoint.FLAG_FOUND);
    this.rpc('mazeRO', 'findPoint', [exit.id]);
    if (isLast) return;
    hero.setPath(null);
    view.mouseUpSotpMove();
    this.lockPick();
    hero.lockFight = view.level.lockCenter = true;
    view.level.easeToCenter(exit.x, exit.y, () => this.showFindExitDialogue(exit), true);
  }

  private showFindExitDialogue(exit: MazePoint): void {
    const [first = 0] = exit.getPointTemplate().dialogue;
    if (this.isFighting) this.breakOffDialogue();
    else this.say(first, () => this.onEaseToExitEnd(), true);
  }

  /** A fight has come before the words. */
  private breakOffDialogue(): void {
    if (this.hero) this.hero.lockFight = false;
    this.view.level.lockCenter = false;
    this.unlockPick();
  }

  private onEaseToExitEnd(): void {
    const { hero, view } = this;
    if (this.isGone || !hero) return;
    view.level.easeToCenter(hero.x, hero.y, () => {
      hero.lockFight = view.level.lockCenter = false;
      this.unlockPick();
    });
  }

  /** He stands before the exit. */
  private checkExit(exit: MazePoint): void {
    const { hero } = this;
    const { mazeData } = GameData;
    if (!hero || Astar.distance(hero.x, hero.y, exit.x, exit.y) > EXIT_REACH) return;
    if (mazeData.checkOpenExit()) MazeNextLevelCmd.start({ yesHandler: () => this.leaveLevel() });
    else TipsView.showAlert(mazeData.bossIsAlive() ? '擊敗首領後解封' : '傳送陣尚未解封');
  }

  private leaveLevel(): boolean {
    const { mazeData } = GameData;
    if (this.isGone) return true;
    if (mazeData.getNextMazeLevelTemplate()) {
      // The server lets him go on from the room of the exit, where he stands.
      if (mazeData.currentScene) this.maze.enterRoom(mazeData.currentScene.templateId, this.hero!);
      this.maze.enter(mazeData.level + 1);
    } else this.mazeExit(false);
    return true;
  }

  private onTimer(): void {
    if (this.isGone) return;
    this.checkEntry();
    if (++this.seconds % BUBBLE_SECONDS === 0) this.checkBubble();
  }

  /** Those near the hero say something. */
  private checkBubble(): void {
    const { hero, view } = this;
    for (const figure of view.level.pointViewList) {
      const { point } = figure;
      if (!hero || !point.isPoint() || point.hasFlag(MazePoint.FLAG_DONE)) continue;
      if (Astar.distance(hero.x, hero.y, point.x, point.y) >= BUBBLE_REACH) continue;
      const bubble = point.getPointTemplate().getRandomBubble();
      if (bubble) figure.drawSceneDialogues(0, bubble, MAZE_BUBBLE);
    }
  }

  private get walkers() {
    const walks = ({ point }: (typeof this.view.level.pointViewList)[0]) =>
      (point.isPoint() && point.pathList.length > 0) || point.hasFlag(MazePoint.FLAG_MONSTER);
    return this.view.level.pointViewList.filter(walks);
  }

  /** A screen is open behind which nobody may be attacked. */
  private pointPause(): void {
    for (const { point } of this.walkers) point.hold();
    this.view.pathTarget = null;
  }

  private pointResume(): void {
    for (const figure of this.walkers) {
      figure.point.letGo();
      figure.followNeedCheck = true;
    }
  }

  private checkAvoidMonsterUpdate(): void {
    for (const figure of this.walkers) if (figure.following) figure.stopFollow();
  }

  private onExit(): void {
    const { mazeData, profile } = GameData;
    const leave = () => this.exitMaze();
    // The run has ended, but the way home has failed.
    if (!mazeData.getOpenMaze()) {
      leave();
      return;
    }
    if (mazeData.getMazeTemplate()?.novice || mazeData.hasFlag(MazeData.FLAG_NO_WAIVE)) {
      AlertView.confirm(
        Object.assign(new AlertContext('離開後可隨時返回迷宮', leave, null, 'center'), { wordWrap: false }),
      );
      return;
    }
    const left = profile.getCd(WAIVES).getValue();
    const text = '請選擇離開迷宮的方式<br>（今日可放棄：<{0}>{1}<#n>次）';
    const context = new AlertContext(
      GameResource.getResource(text, giveUpColor(left), left),
      () => this.waiveMaze(),
      leave,
      'center',
    );
    const labels = { yesLabel: '放棄迷宮', cancelLabel: '暫離迷宮' };
    AlertView.confirm(Object.assign(context, labels, { closeRunCancel: false, leading: 10, wordWrap: false }));
  }

  private waiveMaze(): void {
    askToWaive(() => this.mazeExit(true));
  }

  /** Nobody can fight any more. */
  private onDefeated(): void {
    if (GameData.mazeData.hasFlag(MazeData.FLAG_NO_WAIVE)) this.finishMaze();
    else this.waiveMaze();
  }

  private finishMaze(): void {
    const context = new AlertContext('是否立即結束當前迷宮？', () => this.mazeExit(false), null, 'center');
    AlertView.confirm(context);
  }

  /** Goes home. The run stays open. */
  private exitMaze(): void {
    if (this.isFighting) TipsView.showAlert('當前正在戰鬥，無法退出');
    else this.getService(PveService).enterPveScene();
  }

  private mazeExit(waive: boolean): void {
    if (this.isFighting) TipsView.showAlert('當前正在戰鬥，無法退出');
    else this.maze.leaveAndExit(waive);
  }
}
