import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { VivoAchieveTemplate } from '@/conf/platform/VivoAchieveTemplate';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { type Answers, Command, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { type Callback, reportFault } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { SceneProgress } from '@/model/meta/pve/PveData';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import type { PveScene, RoleRecord } from '@/model/meta/pve/PveScene';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveClearanceCmd } from '@/modules/pve/commands';
import { ZkQdUtil } from '@/platform/ZkQdUtil';
import { DateUtil } from '@/utils/DateUtil';

/** A fight against a person, not a monster; and one of a line of quests. */
const [NPC_FIGHT, BRANCH_FIGHT] = [5, 14];

/** Actions of quests that lock an exit, keep the player in a place, and end that. */
const [LOCK_EXIT, LOCK_PLACE, UNLOCK_PLACE] = [8, 10, 12];

/** Fishing, hunting and the contest of the careers: whoever stands for them comes into the scene. */
const CAREERS = [10030601, 10030602, 31004];
const VIVO_POINT = 1;

interface NpcStatus {
  showNpcs?: number[];
  hideNpcs?: number[];
  profileBody?: number;
  weaponAssets?: number;
}

interface Looks {
  /** Point → its figure; 0: its own. */
  npcAssets?: Record<number, number>;
  profileBody?: number;
  profileWeapon?: number;
}

/** A lock that a quest has put on an exit or a place, or has taken away. */
interface Lock {
  type: number;
  entryTemplateId: number;
  dialogueTemplateId: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1581: { account: string; score: number }[]; // the ten best
    2102: SceneProgress; // how far the player has come in a scene
    2103: [number, { x: number; y: number }[]]; // a player and the way that he walks
    2104: number; // the player who has left the scene
    2105: RoleRecord;
    2109: NpcStatus; // who comes or goes in the scenes, by their points
    2110: Looks;
    2111: Lock;
    2114: Lock;
    4803: { id: number; x: number; y: number };
    21101: number[]; // the places that are free of clouds
  }
  interface Notifications {
    PVE_UPDATE_ROLE_ASSETS: Looks;
    SMALL_GAME_NOT_WHITE_RANK: Answers[1581];
  }
}

/** The walkable scenes: how far the player has come in them, and who is there. */
export class PveSceneService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1581, (ranks = []) => this.notify('SMALL_GAME_NOT_WHITE_RANK', ranks));
    this.onRpc(2102, this.setSceneUpdate);
    this.onRpc(2103, this.setPlayerMove);
    this.onRpc(2104, this.setPlayerExit);
    this.onRpc(2105, this.setPlayerEnterScene);
    this.onRpc(2109, this.setPveNpcStatusUpdate);
    this.onRpc(2110, this.setPveNpcAssetsUpdate);
    this.onRpc(2111, this.setPveEntryStatusUpdate);
    this.onRpc(2114, this.setPvePlaceStatusUpdate);
    this.onRpc(4803, this.setNpcSpcPos);
    this.onRpc(21101, this.setWorldCloud);
    this.onNotify('PROFILE_LEVEL_UP', this.checkSceneList);
    this.onFeatureOpen(FeatureId.OPEN_WEAPON, () => GameData.pveData.currScene?.updateMines());
    for (const id of CAREERS) this.onFeatureOpen(id, () => GameData.pveData.currScene?.updateNpcStatus(null));
  }

  private setSceneUpdate({ entered, nextPoint = 0, allPointAttacked = false, ...progress }: SceneProgress) {
    const { pveData } = GameData;
    const scene = pveData.getScene(progress.templateId);
    if (!scene) return;
    const { point, pass } = scene;
    scene.setUpdate({ ...progress, nextPoint, allPointAttacked });
    if (entered) pveData.pveSceneDic[scene.templateId] = scene;
    if (scene.isPass()) {
      this.openNext(scene);
      pveData.getPvePlace(scene.getTemplate().place)?.checkPass();
      if (!pass && scene.getTemplate().fog) {
        pveData.showClearance = true;
        this.checkPveClearance();
      }
    }
    if (scene.nextPoint !== scene.point) AssetsUtil.preLoadPvePoint(scene.nextPoint);
    scene.update();
    pveData.setPveSceneAwardList();
    pveData.update();
    const achievement = scene.point !== point && VivoAchieveTemplate.getTemplate(VIVO_POINT, scene.point);
    if (achievement && ClientConfig.isVivo()) ZkQdUtil.channlAchiEvement(achievement.eventId);
  }

  /** Scenes behind a passed one open when the player has their level. */
  checkSceneList(): void {
    for (const scene of Object.values(GameData.pveData.pveSceneDic)) if (scene.isPass()) this.openNext(scene);
  }

  private openNext(passed: PveScene) {
    for (const id of passed.getTemplate().nexts) {
      const next = GameData.pveData.getScene(id);
      if (!next || next.open || next.getTemplate().level > GameData.profile.level) continue;
      next.open = true;
      next.update();
    }
  }

  /** Shows that a scene is known whole now, as soon as no fight and no talk covers it. */
  checkPveClearance(): void {
    const { pveData, fightData, questsData, uiStatus } = GameData;
    const isHeld = () =>
      !!fightData.fight || !!questsData.dialogue || uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
    if (!pveData.showClearance || isHeld()) return;
    pveData.showClearance = false;
    // What has begun before it is here asks again when it ends.
    const show = (open: () => void) => {
      pveData.showClearance = isHeld();
      if (!pveData.showClearance) open();
    };
    Command.offer(() => PveClearanceCmd.start(), show);
  }

  /** Over which places of the world map no clouds lie any more. */
  private setWorldCloud(places: number[] = []) {
    GameData.pveData.clearPlaces = places;
  }

  private setPlayerMove([id, path]: Answers[2103]) {
    const role = GameData.pveData.currScene?.getPlayer(id);
    if (role && id !== GameData.profile.id) role.setPath(path);
  }

  private setPlayerExit(id: number) {
    if (id !== GameData.profile.id) GameData.pveData.currScene?.playerExit(id, true);
  }

  private setPlayerEnterScene({ path = null, ...record }: RoleRecord) {
    if (record.id === GameData.profile.id) return;
    const role = new RoleData();
    role.setData(record);
    role.isStranger = true;
    GameData.pveData.currScene?.playerEnter(role);
    role.setPath(path);
  }

  private setPveNpcStatusUpdate({ showNpcs = [], hideNpcs = [], profileBody = 0, weaponAssets = 0 }: NpcStatus) {
    const status = Object.fromEntries([...showNpcs.map((id) => [id, true]), ...hideNpcs.map((id) => [id, false])]);
    for (const id of [...showNpcs, ...hideNpcs]) {
      const point = GameConfig.getPvePointTemplate(id);
      if (!point) reportFault(`no point ${id}`, 'showing and hiding points');
      else if (point.isEntry()) GameData.profile.simpleData.updateEntriesAvailable(id, status[id]);
    }
    const scene = GameData.pveData.currScene;
    if (!scene) return;
    scene.updateNpcStatus(status);
    if (profileBody > 0 && scene.role) {
      Object.assign(scene.role, { bodyAssets: profileBody, weaponAssets });
      scene.role.takeSpeed();
      scene.role.update();
    }
  }

  private setPveNpcAssetsUpdate(looks: Looks) {
    // The scene loads the new figures before anybody changes.
    this.notify('PVE_UPDATE_ROLE_ASSETS', looks);
    const { npcAssets = {}, profileBody = 0, profileWeapon = 0 } = looks;
    for (const [id, assets] of Object.entries(npcAssets)) {
      const point = GameData.pveData.getPvePoint(+id);
      if (!point) continue;
      const own = point.getTemplate();
      point.bodyAssets = assets || own.assets;
      point.weaponAssets = assets ? 0 : own.weapon;
      point.update();
    }
    const role = GameData.pveData.currScene?.role;
    if (profileBody <= 0 || !role) return;
    Object.assign(role, { bodyAssets: profileBody, weaponAssets: profileWeapon });
    role.update();
  }

  private setPveEntryStatusUpdate({ type, entryTemplateId, dialogueTemplateId }: Lock) {
    const { entriesStatus } = GameData.profile.simpleData;
    if (type === LOCK_EXIT) entriesStatus[entryTemplateId] = dialogueTemplateId;
    else delete entriesStatus[entryTemplateId];
  }

  private setPvePlaceStatusUpdate({ type, entryTemplateId, dialogueTemplateId }: Lock) {
    const { placeStatus } = GameData.profile.simpleData;
    const target = GameConfig.getQuestsActionTemplate(entryTemplateId)?.target;
    for (const id of Object.keys(placeStatus).map(Number)) {
      const action = GameConfig.getQuestsActionTemplate(id);
      const isReplaced = type === UNLOCK_PLACE || (type === LOCK_PLACE && action?.action === LOCK_PLACE);
      if (isReplaced && action?.target === target) delete placeStatus[id];
    }
    if (type !== UNLOCK_PLACE) placeStatus[entryTemplateId] = dialogueTemplateId;
  }

  /** The marks over the heads of those who give quests or wait for them. */
  checkNpcQuests(): void {
    for (const point of GameData.pveData.currScene?.pointList ?? []) {
      const quests = point.getTemplate().isNpc() ? GameData.questsData.getNpcQuests(point.id) : [];
      point.questsStatusMap = Object.fromEntries(quests.map(({ templateId, status }) => [templateId, status]));
      point.update();
    }
  }

  /** Fights somebody whom a quest names. The handler runs after a win. */
  attackNpc(pointId: number, handler: Callback = null): void {
    GameData.pveData.npcFightHandler = handler;
    this.getService(FightService).startFight(new FightParamsContext(NPC_FIGHT, { templateId: pointId }));
  }

  /** Fights a point of a line of quests beside the main story. */
  attackBranchQuests({ id, questId, pre, scene }: PvePointTemplate): void {
    const quests = GameData.questsData.questsDic?.[questId];
    if (!quests) return;
    const template = quests.getTemplate();
    if (template.needType === 'limitTimePvePoint' && quests.collectTime > DateUtil.now()) {
      TipsView.showAlert('時間未到，請耐心等待！');
      return;
    }
    if (template.isElfTreasure()) {
      if (GameData.pveData.currScene?.templateId !== scene) return;
    } else if (template.isSee() || template.isDream() || template.isTreasure()) {
      const line = findLine(quests);
      if (!line) return;
      if (pre > 0 && !line.isPointPass(pre)) {
        TipsView.showAlert('前置關卡未通關');
        return;
      }
    }
    this.getService(FightService).startFight(new FightParamsContext(BRANCH_FIGHT, { templateId: id }));
  }

  /** Reports who follows. `time` begins a stretch of the way, or ends one and begins the next. */
  checkEggFollow(scene: PveScene, following: boolean, time: number, isStart: boolean): void {
    for (const id of Object.keys(scene.npcSpcPos).map(Number)) {
      const point = scene.pointMap[id];
      if (!point?.available) continue;
      const begun = point.eggNpcStartFollowTime;
      const length = !isStart && begun > 0 && begun < time ? time - begun : 0;
      if (isStart || length) point.eggNpcStartFollowTime = time;
      if (!following) leave(point);
      point.update();
      this.rpc('pveRO', 'changeNpcSpcPos', [id, Math.round(point.x), Math.round(point.y), following, length]);
    }
  }

  checkEggFollowTime(): void {
    const scene = GameData.pveData.currScene;
    const follows = scene?.pointList.some((point) => point.getTemplate().easterEggFollow && point.isEggNpcFollowing);
    if (follows) this.checkEggFollow(scene!, true, DateUtil.now(), false);
  }

  private setNpcSpcPos({ id, x, y }: Answers[4803]) {
    const scene = GameData.pveData.getPvePoint(id)?.scene;
    if (scene) scene.npcSpcPos[id] = { x, y };
  }

  checkNotWhiteScore(score: number): void {
    this.rpc('pveRO', 'checkNotWhiteScore', [score]);
  }
}

/** What knows which points of a quest's line are beaten. */
function findLine(quests: Quests): { isPointPass(id: number): boolean } | null {
  const { questsSeeInfoData, questsDreamData, openTreasureData } = GameData;
  const template = quests.getTemplate();
  if (template.isSee()) return questsSeeInfoData.getQuestsSeeInfoByQuestsId(quests.id);
  if (template.isTreasure()) return openTreasureData.getFragmentByQuestsId(quests.id);
  return (
    questsDreamData.dreamStageMap[questsDreamData.getDreamStageTemplateByQuest(quests.templateId)?.id ?? 0] ?? null
  );
}

/** No longer walks behind anybody. */
function leave(point: PvePoint) {
  if (point.parentRole) point.parentRole.followRole = null;
  point.parentRole = null;
  point.eggNpcStartFollowTime = 0;
  point.isEggNpcFollowing = false;
}
