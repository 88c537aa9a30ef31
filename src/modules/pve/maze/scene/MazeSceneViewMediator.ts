import { LoadingView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import type { MazeRole } from '@/model/meta/maze/MazeRole';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveNewsService } from '@/model/service/common/achieve/AchieveNewsService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullScreenMediator } from '@/view';
import { MazeBoxes } from './MazeBoxes';
import { MazeCamera } from './MazeCamera';
import { MazeExits } from './MazeExits';
import { MazeFights } from './MazeFights';
import { MazeGears } from './MazeGears';
import { MazeGuards } from './MazeGuards';
import { type MazePart, PROPS } from './MazePart';
import { MazePeople } from './MazePeople';
import type { MazeSceneView } from './MazeSceneView';
import { MazeSpoils } from './MazeSpoils';
import { MazeTools } from './MazeTools';
import { MazeWalk } from './MazeWalk';
import { MazeSceneNameView } from './panels/MazeSceneNameView';

const IN_MAZE = 3;
const HUD_DELAY_MS = 600;
/** The name of the level stands above the hero. */
const BANNER_AT = 0.32;

declare module '@/core/mvc' {
  interface Notifications {
    /** The player looks at the level again. */
    MAZE_SHOE_SCENE_NAME: undefined;
  }
}

/** A level of a maze. The mediator has the hero, and whatever holds him; all trades are its parts. */
export class MazeSceneViewMediator extends AbstractFullScreenMediator<MazeSceneView> {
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

  readonly walk = new MazeWalk(this);
  readonly camera = new MazeCamera(this);
  readonly exits = new MazeExits(this);
  readonly people = new MazePeople(this);
  readonly guards = new MazeGuards(this);
  readonly fights = new MazeFights(this);
  readonly spoils = new MazeSpoils(this);
  readonly boxes = new MazeBoxes(this);
  readonly gears = new MazeGears(this);
  readonly tools = new MazeTools(this);

  /** Another level or scene is on its way. Until it shows, this one stays as a picture. */
  hasLeft = false;
  /** The guard or the box that the hero has met. Until that is over he meets no other. */
  met: MazePoint | null = null;
  private readonly holders = new Set<MazePart>();

  get hero(): MazeRole | null {
    return this.view.level.mazeData?.role ?? null;
  }

  get isGone(): boolean {
    return this.removed || this.hasLeft || this.view.destroyed || !this.view.level.mazeData;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { mazeData, profile, uiStatus } = GameData;
    if (mazeData.reconnected) view.panels.showMainUI(false);
    view.panels.setItemPack(GameData.itemData.getItemPack(PROPS));
    view.setData(mazeData);
    this.getService(QuestsPathService).stopPath();
    uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    profile.sceneType = IN_MAZE;
    uiStatus.onUpdate(this, this.showContent);
    uiStatus.refresh();
    this.getService(AchieveNewsService).checkAchieveList();
    this.getService(SettingService).playDefaultMusic();
    if (!mazeData.reconnected) this.arrive();
    mazeData.reconnected = false;
    this.guards.checkRest();
    LoadingView.hide();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAZE_SCENE_REMOVE', () => this.removeMediator(this));
    this.onNotify('MAZE_SCENE_LEFT', this.onLeft);
    this.onNotify('MAZE_ADD_POINT_UPDATE', () => this.isGone || this.view.level.initPoints());
    this.onNotify('MAZE_SHOE_SCENE_NAME', () => this.isGone || this.showName());
  }

  override onRemove(): void {
    const { uiStatus } = GameData;
    this.view.panels.setItemPack(null);
    this.view.setData(null);
    uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_MAZE);
    uiStatus.refresh();
    this.walk.stopEffect();
    super.onRemove();
    this.fights.passOn();
  }

  private onLeft(): void {
    this.hasLeft = this.view.level.pause = true;
    this.view.level.contentLayer.mouseEnabled = this.view.panels.mainUI.mouseEnabled = false;
  }

  /** The hero takes no orders until all who hold him have let go. */
  hold(part: MazePart): void {
    this.holders.add(part);
    this.updateLock();
  }

  free(part: MazePart): void {
    this.holders.delete(part);
    this.updateLock();
  }

  private updateLock(): void {
    const { hero, view } = this;
    if (hero) hero.locked = this.holders.size > 0;
    if (!view.destroyed) view.level.contentLayer.mouseEnabled = !this.holders.size;
  }

  private showContent(): void {
    const { uiStatus } = GameData;
    if (this.isGone) return;
    this.view.panels.setTalking(uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE));
    if (!this.fights.isCovered) this.view.level.showContent(uiStatus.pveSceneContentFlag.visible);
  }

  /** The panels come when the clouds have gone. */
  private arrive(): void {
    const { view } = this;
    view.timerOnce(SpeedUtil.transformTime(HUD_DELAY_MS), this, () => {
      view.panels.showMainUI();
      this.showName();
    });
  }

  private showName(): void {
    const { view } = this;
    const { templateId, level } = GameData.mazeData;
    const banner = view.addChild(new MazeSceneNameView()).pos(view.width / 2, view.height * BANNER_AT);
    banner.setLevel(templateId, level);
  }
}
