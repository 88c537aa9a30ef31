/*
 * Runs the idle scene: entering it, starting, stopping or skipping the hunt, and collecting what
 * it has brought. The state lives in GameData, mostly in the profile's commonData, and changes
 * when the server's answers arrive. Fight awards are the exception: they are added locally,
 * through the same handler that takes the server's list. Changes to the times, the awards or the
 * entered scene end in a new count of the feature's dots.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { type Goods, TipsView } from '@/core/ui';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { ProfileCommonData } from '@/model/meta/profile/ProfileCommonData';
import type { RoleRecord } from '@/model/meta/pve/PveScene';
import { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { PveHangUpSceneCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';
import { Vector2f } from '@/utils/Vector2f';
import { PveFindsService } from './PveFindsService';
import { PveService } from './PveService';
import { showAwards } from './showAwards';

/** The kind of scene. */
const HANG_UP = 6;

/**
 * The template literal spells out five keys, from hangUpStartTime to hangUpTotalTime; NO_TIMES has
 * to cover them all.
 */
export type HangUpTimes = Pick<ProfileCommonData, `hangUp${'Start' | 'Fight' | 'Sum' | 'Receive' | 'Total'}Time`>;

/** Nobody idles, and nobody has today. */
const NO_TIMES: HangUpTimes = {
  hangUpStartTime: 0,
  hangUpFightTime: 0,
  hangUpSumTime: 0,
  hangUpReceiveTime: 0,
  hangUpTotalTime: 0,
};

/**
 * Times may be left out, and each one left out counts as 0.
 */
interface StatusAnswer extends Partial<HangUpTimes> {
  /** It has stopped so that the rest of the day can be skipped. */
  skipStop?: boolean;
  /** The rest has been skipped. */
  skipHangUp?: boolean;
}

interface EnterAnswer {
  templateId: number;
  playerList: RoleRecord[];
  targetPos?: { x: number; y: number } | null;
}

declare module '@/core/mvc' {
  interface Answers {
    2115: EnterAnswer;
    2116: number; // when the next fight may begin
    2117: StatusAnswer;
    2118: null;
    2119: Goods[]; // all that waits on the table
  }
  interface Notifications {
    HANG_UP_AWARD: undefined;
    /** Whether it has stopped for a skip. */
    HANG_UP_CHANGE_STATUS: boolean;
    HANG_UP_ENTER: undefined;
    HANG_UP_REFRESH_AWARD: undefined;
  }
}

/** The idle scene, in which the hero hunts by himself for some hours a day. */
export class PveHangUpService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2115, this.setHangUpEnterScene);
    this.onRpc(2116, this.setHangUpEnterFight);
    this.onRpc(2117, this.setHangUpChangeStatus);
    this.onRpc(2118, this.setHangUpAward);
    this.onRpc(2119, this.setHangUpUpdateAward);
    this.onNotify('HANG_UP_ENTER', this.enterLastHangUpScene);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.pveData.onUpdate(this, this.checkPveSceneHangUp);
    this.checkPveSceneHangUp();
  }

  /** Where the player has idled last, else as far as he has come. */
  enterLastHangUpScene(): void {
    const { pveData, profile } = GameData;
    // The last scene is used only if it counts as passed; otherwise the choice falls to
    // getMaxHangUpScene, which may find none.
    const last = pveData.getScene(profile.getSceneType(HANG_UP).sceneId);
    const scene = last?.isPass() ? last : pveData.getMaxHangUpScene();
    if (scene) this.enterHangUpScene(scene.templateId);
    else TipsView.showAlert('暫無可掛機場景');
  }

  enterHangUpScene(templateId: number): void {
    const { pveData, profile, fightData } = GameData;
    if (fightData.fight) {
      TipsView.showAlert('當前場景戰鬥未結束');
      return;
    }
    const scene = pveData.getPveScene(templateId);
    // Scenes that aren't passed, or whose template has no fog, are turned down without a message.
    if (!scene?.isPass() || !scene.getTemplate().fog) return;
    // Entering the same scene again is pointless only while idling. A player who has stopped there
    // still sends the request.
    if (profile.commonData.isHangingUp && profile.getSceneType(HANG_UP).sceneId === templateId) return;
    this.rpcOnce('pveRO', 'enterHangUpScene', [templateId, false], null);
  }

  /** Starts or stops. It names the wanted state, so that a repeat can't toggle. `skip`: stops in order to skip the rest. */
  changeHangUpStatus(skip: boolean): void {
    // Sent as [run, skip]: [true, false] starts, [false, false] stops, and a skip is [false, true]
    // whether or not the player is idling.
    const run = !skip && !GameData.profile.commonData.isHangingUp;
    this.rpcOnce('pveRO', 'changeHangUpStatus', [run, skip], null);
  }

  skipHangUp(sceneId: number): void {
    this.rpcOnce('pveRO', 'skipHangUp', [sceneId], null);
  }

  receiveHangUpAward(): void {
    if (GameData.profile.commonData.hangUpAwardList.length) this.rpcOnce('pveRO', 'receiveHangUpAward');
  }

  /** What a fight has brought joins the rest on the table. */
  addHangUpAwards(awards: readonly Goods[]): void {
    // The handler replaces the whole list, so what already waits must be passed along or it would
    // be lost.
    this.setHangUpUpdateAward([...GameData.profile.commonData.hangUpAwardList, ...awards]);
  }

  checkPveSceneHangUp(): void {
    CallLater.add(this, this.doCheckPveSceneHangUp);
  }

  private doCheckPveSceneHangUp() {
    const { commonData } = GameData.profile;
    const feature = GameData.featureData.getFeature(FeatureId.HANG_UP);
    const scene = GameData.pveData.getMaxHangUpScene();
    // Compared with false on purpose: without a scene the value is undefined, and nothing is new.
    const isNew = scene?.enteredHangUp === false;
    const isWorthIt = !!scene && (!commonData.checkHangUpTime() || commonData.hangUpAwardList.length > 0);
    // A new ground with awards waiting gives 2, one already entered with awards gives 1. Without a
    // scene the count is 0, even if awards wait.
    feature.setTipNum(Number(isNew) + Number(isWorthIt));
    feature.setFlag(Feature.FLAG_NEW, isNew);
  }

  private setHangUpEnterScene({ templateId, playerList, targetPos }: EnterAnswer) {
    const { pveData, profile } = GameData;
    const scene = pveData.getScene(templateId);
    // Closes the request even if the scene turns out to be unknown; in that case the player stays
    // where he is.
    this.answered('enterHangUpScene');
    if (!scene) return;
    // Sent while currScene is still the old scene, so listeners can find what they have to leave.
    this.notify('PVE_SCENE_LEFT');
    profile.getSceneType(HANG_UP).sceneId = templateId;
    // The statuses are emptied before the points are set up, so that the scene starts afresh.
    // enteredHangUp is what removes the dot for a new ground.
    scene.setUpdate({ npcStatus: {}, gearStatus: {}, enteredHangUp: true });
    scene.initPoints();
    scene.openGear();
    scene.setPlayerList(playerList, profile.id);
    scene.role?.takeSpeed();
    pveData.currScene = scene;
    pveData.isReconnect = false;
    profile.sceneType = HANG_UP;
    // Works on pveData.currScene, so it must follow the assignment above, and it precedes the
    // opening of the scene.
    this.getService(PveFindsService).checkSceneBoxAssets();

    const context = new PveSceneContext();
    context.targetPos = targetPos ? new Vector2f(targetPos.x, targetPos.y) : null;
    PveHangUpSceneCmd.start(context);
    this.checkPveSceneHangUp();
    this.getService(PveService).tellReconnected();
  }

  private setHangUpEnterFight(nextFightTime: number) {
    GameData.profile.commonData.hangUpFightTime = nextFightTime;
  }

  private setHangUpChangeStatus({ skipStop = false, skipHangUp, ...times }: StatusAnswer) {
    // One answer number serves two requests, and only skipHangUp tells which of them to close.
    this.answered(skipHangUp ? 'skipHangUp' : 'changeHangUpStatus');
    // The zeros come first and the received times override them: an answer with only hangUpSumTime
    // 600 leaves the other four at 0, not at their old values.
    GameData.profile.commonData.setData({ ...NO_TIMES, ...times });
    this.notify('HANG_UP_CHANGE_STATUS', skipStop);
    if (skipHangUp) TipsView.showAlert('跳過成功');
    this.checkPveSceneHangUp();
  }

  private setHangUpAward() {
    const { commonData } = GameData.profile;
    this.answered('receiveHangUpAward');
    // Merged into a list of its own before the table is cleared below, because the answer brings
    // no goods and these are what gets shown.
    const awards = AwardItem.mergeAwardItemListSort(commonData.hangUpAwardList, true);
    commonData.hangUpReceiveTime = commonData.getHangUpSumTime();
    commonData.hangUpAwardList = [];
    showAwards(awards);
    this.notify('HANG_UP_AWARD');
    this.checkPveSceneHangUp();
  }

  private setHangUpUpdateAward(awards: Goods[] = []) {
    // The list is replaced, not extended, and an answer without goods empties the table.
    GameData.profile.commonData.hangUpAwardList = AwardItem.mergeAwardItemList(awards);
    this.notify('HANG_UP_REFRESH_AWARD');
    this.checkPveSceneHangUp();
  }
}
