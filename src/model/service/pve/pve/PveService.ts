import { GameConfig } from '@/conf/GameConfig';
import { PveSceneTemplate } from '@/conf/pve/pve';
import { Facade, Service } from '@/core/mvc';
import { bringRest } from '@/core/mvc/scripts';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { clock, reportFault } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { Astar } from '@/model/meta/pve/Astar';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import type { SceneProgress } from '@/model/meta/pve/PveData';
import type { RoleRecord } from '@/model/meta/pve/PveScene';
import { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { FollowerService } from '@/model/service/common/quests/FollowerService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { DialogueCmd } from '@/modules/common/commands';
import { PveSceneCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { Vector2f } from '@/utils/Vector2f';
import { PveFindsService } from './PveFindsService';
import { PveSceneService } from './PveSceneService';

const FIRST_SCENE = 1001;
/** Kinds of scenes in which the player can be when he comes back. */
const [PVE, MAZE, CLAN_FOREST, HANG_UP] = [1, 3, 5, 6];

const EXIT = 7;
/** Actions of quests that keep the player in a place, and out of one. */
const [STAY_IN, KEEP_OUT] = [10, 11];

const RETURNS_WITHIN = 15_000;
const NO_SCENE = '進入場景失敗，請重試！';

type Place = { x: number; y: number };

/** The scene that the server has let the player into. */
interface EnterAnswer extends Omit<SceneProgress, 'playerList'> {
  playerList: RoleRecord[];
  /** Where the player walks from the exit that he has come through. */
  targetPos?: Place | null;
  showDialogue?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    2101: EnterAnswer; // the scene that was asked for
  }
  interface Notifications {
    PVE_RECONNECTED: undefined;
    /** The player is on his way to another scene, until it comes or the server refuses it. */
    PVE_SCENE_ASKED: undefined;
    PVE_SCENE_ENTER_SUCC: undefined;
    PVE_SCENE_LEFT: undefined;
    PVE_SCENE_UPDATE_RECONNECTED: undefined;
    WORLD_NOT_OPENED: undefined;
  }
}

/** The way into the scenes: which one, who may enter, and what comes with the answer. */
export class PveService extends Service {
  /** The scene of a login was asked for: the player must stand somewhere in the end. */
  private returning = 0;
  /** The request by which he gets back into another place than a scene of the story. */
  private elsewhere = '';
  /** The way there, while the services of that place are still to come. */
  private wayElsewhere: (() => void) | null = null;
  /** The player has come back, and the scene has not been told yet. */
  private reconnected = false;
  /** Until then the server sees the role walk. */
  private walksUntil = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(2101, this.setEnterScene);
    this.onNotify('REQUEST_REFUSED', ({ data }) => this.onRefused(data));
    this.onNotify('WORLD_NOT_OPENED', this.crossWithoutMap);
    this.onNotify('PVE_SCENE_LEFT', this.forgetElsewhere);
    this.onNotify('SERVICES_HERE', this.goElsewhere);
    // The next login finds the way anew.
    this.onNotify('SOCKET_CLOSE', () => (this.wayElsewhere = null));
    this.onNotify('PVE_SCENE_VIEW_REGISTER', () => this.tellReconnected());
  }

  override onUninitialize() {
    super.onUninitialize();
    clock.clear(null, this, this.onNoAnswer);
  }

  /** Sends the player to where he last stood. */
  checkEnterScene(reconnect: boolean): void {
    if (!reconnect) SoundUtil.stopMusic();
    // He asks for his scene when he leaves the inn.
    if (reconnect && GameData.uiStatus.isInInn) return;
    this.reconnected = GameData.pveData.isReconnect = reconnect;
    this.wayElsewhere = this.findElsewhere();
    if (!this.wayElsewhere) this.returnToStory();
    else if (Service.areAllHere) this.goElsewhere();
    else bringRest();
  }

  /** The way back into a place of another kind, which the story's services and sheets know nothing of. */
  private findElsewhere(): (() => void) | null {
    const { profile, mazeData, clanData } = GameData;
    if (profile.sceneType === MAZE) {
      mazeData.reconnected = this.reconnected;
      return () => this.getService(MazeService).enter(0, true);
    }
    const { sceneId } = profile.getSceneType(HANG_UP);
    if (profile.sceneType === HANG_UP && this.reconnected && GameConfig.getPveSceneTemplate(sceneId)?.hangUp) {
      return () => this.askElsewhere('pveRO', 'enterHangUpScene', [sceneId, true]);
    }
    const forest = profile.clanId > 0 && clanData.clan?.clanForest;
    // Once its run has ended nobody is let in any more.
    if (profile.sceneType === CLAN_FOREST && forest && forest.templateId && !forest.forestStatus) {
      return () => this.askElsewhere('clanRO', 'enterForest', []);
    }
    return null;
  }

  private goElsewhere() {
    const go = this.wayElsewhere;
    this.wayElsewhere = null;
    go?.();
  }

  /** If that place is closed by now, the scene where he last stood has to do. */
  private askElsewhere(remote: string, method: string, args: unknown[]) {
    this.elsewhere = method;
    this.rpcOnce(remote, method, args, null);
  }

  private forgetElsewhere() {
    this.forgetAsked(this.elsewhere);
    this.elsewhere = '';
  }

  private returnToStory() {
    this.returning = GameData.profile.getSceneTemplate()?.id ?? FIRST_SCENE;
    clock.once(null, RETURNS_WITHIN, this, this.onNoAnswer);
    if (!this.enterPveScene(0, 0, true)) this.returnToFirst();
  }

  /** Enters the scene in which the player last was. */
  enterPveScene(pointId = 0, popupFeatureId = 0, force = false): boolean {
    const scene = GameData.profile.getSceneTemplate();
    return scene ? this.enter(scene.id, pointId, popupFeatureId, force) : this.enter(FIRST_SCENE);
  }

  /** He walks in a scene of the story, and not in his inn, in a maze or where he idles. */
  get isInScene(): boolean {
    return GameData.profile.sceneType === PVE && !GameData.uiStatus.isInInn;
  }

  standsIn(sceneId: number): boolean {
    return this.isInScene && GameData.pveData.currScene?.templateId === sceneId;
  }

  /** Asks for a scene. False when the player may not go there, which he has been told then. */
  enter(sceneId: number, entryId = 0, popupFeatureId = 0, force = false, world = false): boolean {
    const { pveData, profile, questsData } = GameData;
    pveData.pveScenePopupFeature = 0;
    const template = GameConfig.getPveSceneTemplate(sceneId);
    if (!template) return false;
    if (GameData.globalInfo.isBeyondVersion(template)) return refuse('場景未開放');
    if (template.level > profile.level) {
      return refuse(GameResource.fill('等級不足，{0}級可進入', template.level));
    }
    if (template.pre > 0 && !pveData.isScenePass(template.pre)) return this.stop('前置場景未通關');

    const current = pveData.currScene;
    const isSamePlace = current?.getTemplate().place === template.place;
    // From the idle scene or the forest he comes back to where the story has him, and nothing in it may shut him out.
    const isReturn = template === profile.getSceneTemplate();
    const { isInInn } = GameData.uiStatus;
    if (world && current && isSamePlace && !isInInn) {
      if (GameConfig.getQuestsPathTemplate(questsData.pathType ?? '')) this.getService(QuestsPathService).checkPath();
      else this.notify('PVE_SCENE_ENTER_SUCC');
      return true;
    }
    const isFarther = !!current && !isSamePlace && !isReturn;
    if (isFarther && !pveData.getScene(sceneId)!.isPassLimitQuest()) return this.stop('前置任務未完成');
    if (!force && this.standsIn(sceneId)) {
      if (!template.hasSceneFlag(PveSceneTemplate.FLAG_DIRECT)) this.notify('PVE_SCENE_ENTER_SUCC');
      return false;
    }
    if (isFarther && !this.checkAction(sceneId)) return this.stop();
    pveData.pveScenePopupFeature = popupFeatureId;
    const args = [sceneId, entryId || findOpenEntry(template), force];
    // Each goes out. Its own subject only brings word when no answer comes.
    this.rpcOnce('pveRO', 'enter', args, args);
    this.notify('PVE_SCENE_ASKED');
    return true;
  }

  /** Enters a scene that was picked on the world map, by the way that leads there from here. */
  enterFromWorld(sceneId: number): void {
    const current = GameData.pveData.currScene;
    let entry = 0;
    if (current) {
      const direct = exitsOf(sceneId).find((exit) => exit.getPre()?.scene === current.templateId);
      const last = GameData.pveData.findScenePath(current.templateId, sceneId).at(-1)?.getPre();
      entry = direct?.id ?? (last?.scene === sceneId ? last.id : 0);
      if (!this.checkAction(sceneId)) {
        this.stop();
        return;
      }
    }
    this.enter(sceneId, entry, 0, false, true);
  }

  /** The automatic way leads to another place, and there is no map to walk there on. */
  private crossWithoutMap() {
    const { pathType, pathTarget } = GameData.questsData;
    if (pathType === 'demon') {
      this.stop();
      return;
    }
    const [first] = [pathTarget].flat();
    const id = typeof first === 'object' ? (first?.scene ?? 0) : Number(first);
    const scene = pathType === 'npc' ? (GameConfig.getPvePointTemplate(id)?.scene ?? 0) : id;
    if (scene > 0) this.enterFromWorld(scene);
  }

  /** Whether the story lets the player leave the place for that scene. If not, he is told why. */
  checkAction(sceneId: number): boolean {
    const from = GameData.pveData.currScene?.getTemplate();
    const to = GameConfig.getPveSceneTemplate(sceneId);
    if (!from || !to || from.place === to.place) return true;
    return hearOut(findPlaceLock(from, to) || findEntryLock(from, to));
  }

  /** Whether the story lets the player leave his place at all. If not, he is told why. */
  mayLeavePlace(): boolean {
    const from = GameData.pveData.currScene?.getTemplate();
    return !from || hearOut(findPlaceLock(from, null));
  }

  /** Reports where the player is walking. His role gets its path from whoever sends it. */
  move(path: readonly Place[]): void {
    const role = GameData.pveData.currScene?.role;
    if (path.length < 2 || !role) return;
    this.walksUntil = DateUtil.now() + role.getWalkTime(Astar.lengthOf(path));
    this.rpc('pveRO', 'move', [path.map(round)]);
  }

  /** Stops the player's role, and tells the server when that was before it had arrived. */
  stopMove(): void {
    const role = GameData.pveData.currScene?.role;
    if (!role?.halt() || DateUtil.now() >= this.walksUntil) return;
    this.walksUntil = 0;
    this.rpc('pveRO', 'stopMove', [round(role)]);
  }

  private setEnterScene({ playerList, targetPos, showDialogue = 0, entered, ...progress }: EnterAnswer) {
    const { pveData, profile } = GameData;
    this.forgetAsked('enter');
    const scene = pveData.getScene(progress.templateId);
    if (!scene) {
      reportFault(new Error(`no scene ${progress.templateId}`), 'the way into a scene');
      return;
    }
    const isShown = Facade.getMediators().some(({ command }) => command instanceof PveSceneCmd);
    const stays = isShown && this.reconnected && pveData.currScene === scene;
    this.returning = this.walksUntil = 0;
    clock.clear(null, this, this.onNoAnswer);

    profile.getSceneType(PVE).sceneId = scene.templateId;
    scene.setUpdate(progress);
    scene.initPoints(stays);
    scene.setPlayerList(playerList, profile.id);
    scene.role?.takeSpeed();
    pveData.pveSceneDic[scene.templateId] = scene;
    if (!stays) this.notify('PVE_SCENE_LEFT');
    pveData.currScene = scene;
    this.getService(FollowerService).refreshFollowAssets();
    this.getService(PveSceneService).checkNpcQuests();
    this.getService(PveFindsService).checkSceneBoxAssets();
    scene.updateMines();

    if (stays) {
      this.tellReconnected();
      this.notify('PVE_SCENE_UPDATE_RECONNECTED');
      pveData.isReconnect = false;
      return;
    }
    const context = new PveSceneContext();
    context.showDialogue = showDialogue;
    context.targetPos = targetPos ? new Vector2f(targetPos.x, targetPos.y) : null;
    PveSceneCmd.start(context);
    this.notify('PVE_SCENE_ENTER_SUCC');
  }

  /** Once after each return, when the scene stands again. */
  tellReconnected(): void {
    if (!this.reconnected) return;
    this.reconnected = false;
    this.notify('PVE_RECONNECTED');
  }

  /** What went down with the line is asked for again by the next login. */
  private onRefused({ object, method, text }: { object: string; method: string; text: string }) {
    if (method === this.elsewhere && Service.isConnected()) {
      this.forgetElsewhere();
      this.returnToStory();
    }
    if (!text) return;
    if (object !== 'pveRO' || method !== 'enter' || !this.returning) return;
    if (this.returning === FIRST_SCENE) this.askAgain();
    else this.returnToFirst();
  }

  private onNoAnswer() {
    if (this.returning && Service.isConnected()) this.askAgain();
  }

  private askAgain() {
    this.returning = 0;
    AlertView.alert(AlertContext.onlyWay(NO_SCENE, () => this.checkEnterScene(this.reconnected), '重試'));
  }

  /** Nobody is left without a scene. */
  private returnToFirst() {
    const wasFirst = this.returning === FIRST_SCENE;
    this.returning = wasFirst ? 0 : FIRST_SCENE;
    if (!wasFirst) this.rpc('pveRO', 'enter', [FIRST_SCENE, 0, true]);
  }

  /** The automatic way ends here. */
  private stop(text = ''): false {
    if (text) TipsView.showAlert(text);
    this.getService(QuestsPathService).stopPath();
    return false;
  }
}

function refuse(text: string): false {
  TipsView.showAlert(text);
  return false;
}

const round = ({ x, y }: Place): Place => ({ x: Math.round(x), y: Math.round(y) });

const exitsOf = (sceneId: number) =>
  GameConfig.getGroup('pvePoint', 'scene', sceneId).filter((point) => point.isEntry());

/** Another way in when the usual one is locked; 0: the usual one. */
function findOpenEntry({ id, entry }: PveSceneTemplate): number {
  const { simpleData } = GameData.profile;
  const exits = exitsOf(id);
  const lockOf = (exit: number) => simpleData.getEntryLockedDialogue(GameConfig.getPvePointTemplate(exit)?.pre ?? 0);
  if (exits.length < 2 || lockOf(entry) <= 0) return 0;
  return exits.find((exit) => lockOf(exit.id) < 0)?.id ?? 0;
}

/** Says why the player may not go there. True when nothing speaks against it. */
function hearOut(dialogue: number): boolean {
  if (dialogue) DialogueCmd.start(DialogueContext.create([dialogue]));
  return !dialogue;
}

/** What is said to whoever may not leave his place, or may not enter the other one. Without `to` he goes anywhere. */
function findPlaceLock(from: PveSceneTemplate, to: PveSceneTemplate | null): number {
  const { simpleData } = GameData.profile;
  const [here, there] = [from.place, to?.place ?? 0];
  for (const id of Object.keys(simpleData.placeStatus).map(Number)) {
    const { action, target } = GameConfig.getQuestsActionTemplate(id) ?? {};
    const place = GameConfig.getPvePlaceTemplate(Number(target))?.id;
    const isLocked =
      (action === STAY_IN && here === place && there !== place) || (action === KEEP_OUT && there === place);
    const dialogue = isLocked ? simpleData.getPlaceLockedDialogue(id) : 0;
    if (dialogue > 0) return dialogue;
  }
  return 0;
}

/** What is said at a locked exit that leads to that place: best at one of this scene, else at the last one. */
function findEntryLock(from: PveSceneTemplate, to: PveSceneTemplate): number {
  const { simpleData } = GameData.profile;
  let found = 0;
  for (const id of Object.keys(simpleData.entriesStatus).map(Number)) {
    const exit = GameConfig.getPvePointTemplate(id);
    const placeOf = (scene = 0) => GameConfig.getPveSceneTemplate(scene)?.place;
    const behind = placeOf(exit?.getPre()?.scene);
    if (exit?.type !== EXIT || behind !== to.place || placeOf(exit.scene) === behind) continue;
    const dialogue = simpleData.getEntryLockedDialogue(id);
    if (dialogue <= 0) continue;
    found = dialogue;
    if (exit.scene === from.id) break;
  }
  return found;
}
