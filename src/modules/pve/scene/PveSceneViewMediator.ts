import { ClientConfig } from '@/conf/ClientConfig';
import { LoadingView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { page } from '@/platform/page';
import { AbstractFullScreenMediator } from '@/view';
import type { PveSceneView } from './PveSceneView';
import { SceneArrival } from './SceneArrival';
import { SceneBoxes } from './SceneBoxes';
import { SceneBubbles } from './SceneBubbles';
import { SceneDramas } from './SceneDramas';
import { SceneEvents } from './SceneEvents';
import { SceneExits } from './SceneExits';
import { SceneFights } from './SceneFights';
import { SceneFollowers } from './SceneFollowers';
import { SceneGathering } from './SceneGathering';
import { SceneGears } from './SceneGears';
import { SceneGround } from './SceneGround';
import { SceneGuards } from './SceneGuards';
import { SceneMaps } from './SceneMaps';
import type { ScenePart } from './ScenePart';
import { ScenePeople } from './ScenePeople';
import { SceneQuests } from './SceneQuests';
import { SceneStones } from './SceneStones';
import { SceneTreasures } from './SceneTreasures';
import { SceneWalk } from './SceneWalk';

/** The world of the story. The mediator has the player's role and whatever holds it; all trades are its parts. */
export class PveSceneViewMediator extends AbstractFullScreenMediator<PveSceneView> {
  override sceneType = 1;
  override isPveScene = true;
  /** The story plays in it. */
  override closeWhenDramaCreate = false;
  override closeWhenDialogueCreate = false;
  /** A scene gives way only to the next one: the screens of the navigation bar cover it, and may fail to open. */
  override closeWhenNavigateSelect = false;
  override hideWhenShowFight = false;
  override hidePveSceneAward = false;
  override hideTopChat = true;
  override hideCircleTreasure = false;
  override hidePveSceneContent = false;
  override hideSurface = false;

  readonly arrival = new SceneArrival(this);
  readonly walk = new SceneWalk(this);
  readonly exits = new SceneExits(this);
  readonly people = new ScenePeople(this);
  readonly quests = new SceneQuests(this);
  readonly dramas = new SceneDramas(this);
  readonly bubbles = new SceneBubbles(this);
  readonly followers = new SceneFollowers(this);
  readonly fights = new SceneFights(this);
  readonly guards = new SceneGuards(this);
  readonly gears = new SceneGears(this);
  readonly boxes = new SceneBoxes(this);
  readonly stones = new SceneStones(this);
  readonly gathering = new SceneGathering(this);
  readonly treasures = new SceneTreasures(this);
  readonly events = new SceneEvents(this);
  readonly maps = new SceneMaps(this);
  readonly ground = new SceneGround(this);

  /** The player stands in another scene, which is still loading; until it shows, this one stays as a picture. */
  hasLeft = false;
  private readonly holders = new Set<ScenePart>();

  /** The player's role as it stands in the scene. */
  get hero(): RoleData | null {
    return this.view.role?.roleData ?? null;
  }

  get isGone(): boolean {
    return this.removed || this.hasLeft || this.view.destroyed || !this.view.scene;
  }

  /** A drama plays, or somebody talks. */
  get isTold(): boolean {
    return !!GameData.dramaData.drama || !!GameData.questsData.dialogue;
  }

  override onRegister(): void {
    const { view } = this;
    const { pveData, questsData } = GameData;
    this.closeExcepts = [pveData.pveScenePopupFeature, ...questsData.pathScreens];
    super.onRegister();
    view.setData(pveData.currScene);
    // Before the walk into the scene, which it would cut short.
    view.resetPushBox();
    this.guards.checkRest();
    this.fights.register();
    this.followers.gather();
    this.arrival.begin();
    this.getService(MazeService).showResult();
    LoadingView.hide();
    if (!ClientConfig.isZkAliGame() || GameData.reportGamePlay) return;
    GameData.reportGamePlay = true;
    page.reportGamePlay?.();
  }

  override listNotify(): void {
    super.listNotify();
    this.view.on('E_STAY_TIME', this, this.onStay);
    this.onNotify('PVE_SCENE_LEFT', this.onLeft);
    this.onNotify('PVE_SCENE_REMOVE', () => this.removeMediator(this));
    this.onNotify('PVE_SCENE_UPDATE_RECONNECTED', this.onDataAnew);
    this.onNotify('PVE_SCENE_ROLE_UNLOCK', () => this.hasLeft || this.freeHero());
    this.onNotify('PROFILE_LEVEL_UP', () => this.hasLeft || this.view.role?.addEffect('level_up'));
    this.onNotify('PVE_UPDATE_ROLE_ASSETS', ({ data: looks }) => {
      // Nobody is invisible while he changes.
      for (const bodyAssets of [looks.profileBody ?? 0, ...Object.values(looks.npcAssets ?? {})]) {
        if (bodyAssets > 0) AssetsUtil.preLoadRole({ bodyAssets });
      }
    });
    this.onNotify('PVE_SHINE_SHAN_SHUO', ({ data: id }) => (GameData.pveData.shineMap[id].shanShuoing = true));
  }

  /** The role takes no orders until all who hold it have let go. */
  hold(part: ScenePart): void {
    this.holders.add(part);
    this.updateLock();
  }

  free(part: ScenePart): void {
    this.holders.delete(part);
    this.updateLock();
  }

  /** Whatever the role was busy with is over. */
  private freeHero(): void {
    this.stones.releaseHero();
    this.holders.clear();
    this.updateLock();
  }

  private updateLock(): void {
    if (this.hero) this.hero.locked = this.holders.size > 0;
  }

  /** The next step of the one thing that the hero does. */
  after(ms: number, step: () => void): void {
    this.view.timerOnce(ms, this, this.takeStep, [step]);
  }

  private takeStep(step: () => void): void {
    if (!this.isGone) step();
  }

  private onLeft(): void {
    const { view } = this;
    this.hasLeft = view.pause = true;
    view.contentLayer.mouseEnabled = false;
  }

  /** The scene's data have come anew, while its screen stayed: what the hero was in the middle of is over. */
  private onDataAnew(): void {
    const { view, arrival, fights } = this;
    if (this.isGone) return;
    view.setData(view.scene);
    for (const part of [this.exits, this.boxes, this.stones, this.gears]) part.breakOff();
    view.clearTimer(this, this.takeStep);
    this.updateLock();
    this.guards.checkRest();
    if (!GameData.fightData.fight && !fights.coming) fights.onRefused();
    // The walk into the scene has ended with the connection.
    if (arrival.isWalkingIn) arrival.end();
    else if (GameData.questsData.pathType) this.getService(QuestsPathService).checkPath();
  }

  private onStay(minutes: number): void {
    const major = GameData.warriorData.getMajorWarrior();
    const { scene } = this.view;
    if (!major || !scene) return;
    this.getService(AchieveService).clientCheck('formInMapTime', minutes, [major.formId, scene.templateId]);
  }

  /** From now on the scene shows the player as he is, and gives way to what covers it. */
  followPlayer(): void {
    GameData.profile.onUpdate(this, this.drawPlayer);
    GameData.uiStatus.onUpdate(this, this.showContent);
    this.drawPlayer();
  }

  /** The player's name, titles and clothes. */
  private drawPlayer(): void {
    const { hero } = this;
    if (!hero) return;
    const { name, title, titleColor } = GameData.profile.getRoleData();
    Object.assign(hero, { name, title, titleColor });
    hero.update();
  }

  showContent(): void {
    if (this.isGone) return;
    const { view, fights } = this;
    const { pveSceneContentFlag, mapFlag } = GameData.uiStatus;
    const shows = !fights.isOn && pveSceneContentFlag.visible;
    view.showContent(shows);
    for (const offer of view.offers) offer.visible = shows;
    view.featureLayer.visible = fights.isOn;
    view.weatherView.visible = pveSceneContentFlag.visible;
    view.miniMapView.visible = mapFlag.visible;
  }

  override onRemove(): void {
    const { uiStatus } = GameData;
    // He may have gone to the inn in the middle of something, and quests must still be able to send him.
    if (!this.hasLeft) this.freeHero();
    this.view.setData(null);
    uiStatus.removeSceneFlag(UIStatus.SCENE_FLAG_PVE);
    uiStatus.refresh();
    super.onRemove();
    this.fights.passOn();
  }
}
