/*
 * Runs the client's side of a hunt and keeps bows, prey photos, level awards and records current.
 * Methods such as `startHunt` and `hitPrey` send requests; the numbered answers reach the private
 * setters, which change `hunterInfo` and then notify the scenes. A hunt goes through
 * `openHuntGameView`, `startHunt` and `refreshPrey`, then shots and hits until `endHunt`, while
 * `checkWave` asks for further waves. Requests sent with `rpcOnce` stay noted until they are
 * answered or forgotten, so a setter has to tick off what it answers. `checkHunterOnline` brings a
 * running hunt back or clears its remains.
 */
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { type ArrowRecord, HuntArrow, HuntPrey, type PreyRecord } from '@/model/meta/career/Hunt';
import type { HuntBow } from '@/model/meta/career/HuntBow';
import type { HuntEnd, HunterRecord, HuntRecordLog } from '@/model/meta/career/HunterInfo';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { askOnArrival } from '@/model/service/common/quests/stage';
import { HunterGameCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { CareerTrade, type Renamed } from './CareerTrade';

/**
 * Feature ids. Bows, level awards and the question about a running hunt wait until `FRAME` is
 * open; the other three carry the tip numbers set by `checkHunterTip`.
 */
const [FRAME, INFO, PHOTOS, LOG] = [10030602, 1003060201, 1003060203, 1003060204];

/** Where the materials of bows lie: a kind of the main bag. */
const [MATERIAL_PACK, MATERIAL_TYPE, MATERIALS] = [2, 20, [2001]];

/** When the player last left the records. */
const LOG_TIME = 'huntLogTime';

/** Kills are counted under these ages, by the age from which each begins. */
const AGES = [
  [1_000_000, 1_000_000],
  [10_000, 10_000],
  [1000, 1000],
  [0, 100],
];

/**
 * Names the arrow as well as the prey, since a kill also takes the arrow from the field and ticks
 * off its request. `HUNT_KILL_PREY` hands it on unchanged.
 */
interface Kill {
  preyId: number;
  arrowId: number;
  /** Hunting coins, or points in the contest. */
  awardRes?: number;
}

/** A hunt that the server still runs. */
interface RunningHunt {
  /**
   * On the clock of `DateUtil.now()`. In `hunterInfo`, 0 stands for no hunt.
   */
  huntFinishTime: number;
  currGround: number;
  /**
   * Becomes `arrowNum` when the hunt is restored; when missing it counts as 0.
   */
  arrowCount?: number;
  currentRes?: number;
  currentBow: number;
  preyList: PreyRecord[];
  preyCategoryNumMap?: Record<number, number>;
}

/**
 * Merges these entries into the shared interfaces, which ties each number or name to the type of
 * what it carries. A new answer needs its entry here and its handler in `onRegister`.
 */
declare module '@/core/mvc' {
  interface Answers {
    1731: { arrowNum: number }; // the hunt is paid for
    1732: number; // the bow in hand
    1733: { huntFinishTime: number; preyList: PreyRecord[] };
    /**
     * A missing `hp` is read as 0.
     */
    1734: { preyId: number; arrowId: number; hp?: number };
    1735: Kill;
    1736: number; // the prey that got through
    1737: HuntEnd;
    1738: ArrowRecord[];
    1739: number; // the prey whose photo was activated
    1740: number; // the level whose award was taken
    1741: Renamed;
    1742: { templateId: number; age: number; count: number }; // what the player has hunted of a kind
    1743: number; // the bow that was activated
    /**
     * Null when the server runs no hunt for this player.
     */
    1744: RunningHunt | null;
    1745: number; // the arrow that has hit nothing
    1746: HuntRecordLog[];
    1747: number; // when the server's newest record was set
    1748: HunterRecord;
  }
  interface Notifications {
    HUNT_ARROW: HuntArrow[];
    HUNT_END: undefined;
    /**
     * The prey is no longer in `preyList` when this is heard, which is why it is passed whole.
     */
    HUNT_FLEE: HuntPrey;
    HUNT_KILL_PREY: Kill;
    HUNT_LOG_GET_SUCC: undefined;
    /** A prey whose photo or record has changed. */
    HUNT_RECORD_UPDATE: number;
    /**
     * Just the newcomers, not the prey that already stood in the field.
     */
    HUNT_REFRESH_PREY: HuntPrey[];
    /** The hunt goes on from what the server has told; without one there is nothing to go on with. */
    HUNT_RESTORED: undefined;
    HUNT_START_GAME: undefined;
    HUNT_SWITCH_BOW: undefined;
    HUNTER_LEVEL_AWARD_REFRESH: undefined;
    HUNTER_PHOTO_ACTIVE_SUCC: number;
  }
}

/** The hunter: his hunts, bows and prey. */
export class HunterService extends CareerTrade {
  protected readonly type = CareerType.HUNTER;
  protected readonly info = GameData.careerData.hunterInfo;
  /**
   * The bow last asked for, 0 before the first wish. It says nothing about the bow in hand: `bow`
   * believes it only while its request is under way.
   */
  private chosenBow = 0;

  override onRegister() {
    super.onRegister();
    this.onRpc(1731, this.setStartHunt);
    this.onRpc(1732, this.setSwitchBow);
    this.onRpc(1733, this.setRefreshPrey);
    this.onRpc(1734, this.setHitPrey);
    this.onRpc(1735, this.setKillPrey);
    this.onRpc(1736, this.setAttackedByPrey);
    this.onRpc(1737, this.setEndHunt);
    this.onRpc(1738, this.setHunt);
    this.onRpc(1739, this.setPreyPhotoActive);
    this.onRpc(1740, this.setHunterLevelReceived);
    this.onRpc(1741, this.setRenameUpdateHuntRecord);
    this.onRpc(1742, this.setHuntRecordUpdate);
    this.onRpc(1743, this.setBowActiveSucc);
    this.onRpc(1744, this.setHuntOnlineData);
    this.onRpc(1745, this.setMiss);
    this.onRpc(1746, this.setHuntLog);
    this.onRpc(1747, this.setHuntRecordTime);
    this.onRpc(1748, this.setHunterInfoUpdate);
  }

  override onInitialize() {
    super.onInitialize();
    // Materials coming or going change which bows can be paid for, so the bows are looked at again
    // with each change of this kind.
    GameData.itemData.getItemPack(MATERIAL_PACK).onCategoryUpdate(this, this.updateHuntBow, MATERIAL_TYPE, MATERIALS);
    this.setHuntRecordTime(this.info.recordTime);
    this.updateHuntBow();
    this.updateLevelAward();
    // The answer arrives in `setHuntOnlineData`, which opens the screen if a hunt is still
    // running.
    if (GameData.featureData.isFeatureOpen(FRAME)) askOnArrival('hunt', this.info, () => this.checkHunterOnline());
  }

  protected override onFeatureUpdate(): void {
    super.onFeatureUpdate();
    // `updateHuntBow` does nothing while `FRAME` is closed, so it has to run again when features
    // change.
    this.updateHuntBow();
  }

  /** Prepares a hunt and opens its screen. */
  openHuntGameView(ground: HuntGround): void {
    const hunter = this.info;
    hunter.setGround(ground.getTemplate());
    hunter.init();
    // The contest prescribes its bow. This has to stand before `checkSelectBow`, which follows
    // each change of `currentBow` in this class.
    if (ground.getTemplate().isContest()) hunter.currentBow = GameData.globalInfo.huntContestBow;
    hunter.checkSelectBow();
    HunterGameCmd.start(ground);
  }

  /** "HUNT_START_GAME" tells that it begins. */
  startHunt({ templateId }: HuntGround): void {
    // Sends `bow` and not `currentBow`, so that a switch still under way already counts for this
    // hunt.
    this.rpcOnce('careerRO', 'startHunt', [templateId, this.bow], null);
  }

  /** Asks for the next wave. */
  refreshPrey(): void {
    this.rpcOnce('careerRO', 'refreshPrey', [], null);
  }

  /** Shoots along `arrowAngle`. */
  hunt(): void {
    // Plain `rpc`, because several shots may be under way together; accordingly `setHunt` ticks
    // nothing off.
    this.rpc('careerRO', 'hunt', [this.info.arrowAngle]);
  }

  hitPrey(arrowId: number, preyId: number): void {
    // The arrow comes first because the answers tick this request off by the arrow's id, whichever
    // prey was meant.
    this.rpcOnce('careerRO', 'hitPrey', [arrowId, preyId]);
  }

  missPrey(arrowId: number): void {
    this.rpcOnce('careerRO', 'missPrey', [arrowId]);
  }

  attackedByPrey(preyId: number): void {
    this.rpcOnce('careerRO', 'attackedByPrey', [preyId]);
  }

  /** The one that the player has reached for last. When the answer to that is missed, the one that he still sees in hand. */
  get bow(): number {
    const { chosenBow } = this;
    // With bow 1 in hand and 3 asked for, the result is 3 while the request is open and 1 when its
    // answer was missed. Once answered, `currentBow` itself is 3.
    const isComing = this.isAsked('switchBow', chosenBow) && !this.isMissed('switchBow', chosenBow);
    return isComing ? chosenBow : this.info.currentBow;
  }

  switchBow(bowId: number): void {
    if (isSettled(bowId === this.info.currentBow)) return;
    // Noted before the request goes out, since `bow` finds the request by this id.
    this.chosenBow = bowId;
    this.rpcLast('careerRO', 'switchBow', [bowId]);
  }

  endHunt(): void {
    this.rpcOnce('careerRO', 'endHunt', [], null);
  }

  private setStartHunt({ arrowNum }: { arrowNum: number }) {
    this.answered('startHunt');
    this.info.arrowNum = arrowNum;
    // Must be taken before the hunt brings anything, as its gains are measured from here.
    this.rememberExp();
    this.info.update();
    this.notify('HUNT_START_GAME');
  }

  private setRefreshPrey({ huntFinishTime, preyList = [] }: { huntFinishTime: number; preyList: PreyRecord[] }) {
    this.answered('refreshPrey');
    const hunter = this.info;
    hunter.huntFinishTime = huntFinishTime;
    hunter.update();
    const preys = preyList.map((record) => new HuntPrey(record));
    // Appended, not replaced: prey of an earlier wave may still be in the field.
    hunter.setPreys([...hunter.preyList, ...preys]);
    this.notify('HUNT_REFRESH_PREY', preys);
  }

  private setHunt(records: ArrowRecord[]) {
    const hunter = this.info;
    // The records of one answer belong to one shot, and the place among them gives the angle:
    // three arrows get -15, 0 and 15.
    const arrows = records.map((record, i) => new HuntArrow(record, HuntArrow.getSpread(i, records.length)));
    hunter.setArrows([...hunter.arrowList, ...arrows]);
    // Once per shot, however many arrows fly.
    hunter.arrowNum--;
    hunter.update();
    this.notify('HUNT_ARROW', arrows);
  }

  private setHitPrey({ preyId, arrowId, hp = 0 }: Answers[1734]) {
    this.answered('hitPrey', arrowId);
    const hunter = this.info;
    // Done before the prey is looked up, so an arrow that reaches a prey already gone still
    // disappears, without adding to the combo.
    hunter.removeArrow(arrowId);
    const prey = hunter.preyMap[preyId];
    if (!prey) return;
    hunter.comboNum++;
    // Sent after the count is raised, so that listeners read the new combo.
    hunter.event('E_COMBO', preyId);
    prey.setHp(hp);
  }

  private setKillPrey(kill: Kill) {
    this.answered('hitPrey', kill.arrowId);
    const hunter = this.info;
    hunter.removeArrow(kill.arrowId);
    const prey = hunter.preyMap[kill.preyId];
    if (!prey) return;
    hunter.comboNum++;
    // The award is added up here during the hunt and may be missing, which counts as nothing.
    hunter.currentRes += kill.awardRes ?? 0;
    const category = hunter.preyInfoMap[prey.getTemplate().category];
    if (category) {
      category.num++;
      category.update();
    }
    // `AGES` has to run from the highest start down, since the first match wins: 12,500 fails
    // 1,000,000 and is counted under 10,000. The last entry begins at 0, so an age from 0 up finds
    // a class.
    const [, age] = AGES.find(([from]) => prey.age >= from)!;
    hunter.preyAgeMap[age] = (hunter.preyAgeMap[age] ?? 0) + 1;
    // The prey has to be gone before `checkWave`, which asks for more only when the list is empty.
    hunter.removePrey(prey);
    this.notify('HUNT_KILL_PREY', kill);
    this.checkWave();
  }

  /**
   * A prey that gets through brings no award and enters no kill count, and the combo stays as it
   * was. An id no longer in the field is ignored after its request is ticked off.
   */
  private setAttackedByPrey(preyId: number) {
    this.answered('attackedByPrey', preyId);
    const hunter = this.info;
    const prey = hunter.preyMap[preyId];
    if (!prey) return;
    hunter.update();
    hunter.removePrey(prey);
    this.checkWave();
    this.notify('HUNT_FLEE', prey);
  }

  private setMiss(arrowId: number) {
    // A miss can also be the answer to a reported hit, so the arrow is ticked off under both
    // requests.
    this.answered('hitPrey', arrowId);
    this.answered('missPrey', arrowId);
    this.info.removeArrow(arrowId);
    this.info.comboNum = 0;
  }

  /** The last one has left the field. After the hunt nobody follows it. */
  private checkWave(): void {
    if (!this.info.preyList.length && this.info.huntFinishTime > DateUtil.now()) this.refreshPrey();
  }

  private setSwitchBow(bowId: number) {
    // Settles the wishes as far as the one that this bow fulfils; a later wish stays open and
    // `bow` goes on showing it.
    this.answeredUpTo('switchBow', ([wish]) => wish === bowId);
    this.info.currentBow = bowId;
    this.info.checkSelectBow();
    this.notify('HUNT_SWITCH_BOW');
  }

  private setEndHunt(end: HuntEnd) {
    // The 0 stands after the spread so that it wins over a time in the answer. It also keeps
    // `checkWave` from asking for prey once the field is cleared.
    this.info.setData({ ...end, huntFinishTime: 0 });
    this.clearHunt();
    this.notify('HUNT_END');
  }

  /** Nobody answers any more what was asked about it. The next hunt counts its demons and arrows from 1 again. */
  private clearHunt(): void {
    // If a hit by arrow 1 stayed noted as asked, the first arrow of the next hunt would bear the
    // same id and its hit would not be sent. `endHunt` is ticked off here too, so `setEndHunt`
    // needs no step of its own for it.
    this.forgetAsked('endHunt', 'refreshPrey', 'hitPrey', 'missPrey', 'attackedByPrey');
    this.info.setArrows([]);
    this.info.setPreys([]);
  }

  /** Another scene has opened: it asks anew. */
  resetHunterCheck(): void {
    // Counts the open question as answered, since `rpcOnce` would otherwise hold back the new one.
    this.answered('checkHunterOnline');
  }

  checkHunterOnline(): void {
    this.rpcOnce('careerRO', 'checkHunterOnline', [], null);
  }

  private unLockHunterCheck() {
    this.info.checkLock = false;
  }

  private setHuntOnlineData(running: RunningHunt | null) {
    this.answered('checkHunterOnline');
    const hunter = this.info;
    // Empty both when no hunt is running and when its ground is unknown here; either way the
    // remains are cleared.
    const ground = running && hunter.allHuntGroundMap[running.currGround];
    if (!ground) {
      if (!hunter.gameLock) this.unLockHunterCheck();
      hunter.huntFinishTime = 0;
      this.clearHunt();
      // Also told without a hunt, so that a waiting scene learns that it can't go on.
      this.notify('HUNT_RESTORED');
      return;
    }
    const { huntFinishTime, arrowCount: arrowNum = 0, currentRes = 0, currentBow } = running;
    // The server's values replace the client's, which may have missed answers while the line was
    // down.
    Object.assign(hunter, { huntFinishTime, arrowNum, currentRes, currentBow });
    // Arrows that were in flight have hit nothing.
    hunter.setArrows([]);
    hunter.setPreys((running.preyList ?? []).map((record) => new HuntPrey(record)));
    hunter.setGround(ground.getTemplate(), running.preyCategoryNumMap ?? {});
    hunter.checkSelectBow();
    this.rememberExp();
    // The lock tells a scene that is waiting to go on from a player who has no hunt open and needs
    // the screen.
    if (hunter.gameLock) this.notify('HUNT_RESTORED');
    else HunterGameCmd.start(ground);
    // The last prey may have left while nobody was listening; without this the field would stay
    // empty.
    this.checkWave();
  }

  /** What the hunt brings comes on top. */
  private rememberExp(): void {
    const { level, exp } = GameData.careerData.getCareerByType(CareerType.HUNTER)!;
    // A level of 0 is taken as 1.
    this.info.currentLevel = level || 1;
    this.info.currentExp = exp;
  }

  activeHunterBow(bowId: number): void {
    this.rpcOnce('careerRO', 'activeHunterBow', [bowId]);
  }

  private setBowActiveSucc(bowId: number) {
    this.answered('activeHunterBow', bowId);
    const hunter = this.info;
    const bow: HuntBow | undefined = hunter.bowDic[bowId];
    if (!bow) return;
    bow.available = false;
    bow.actived = true;
    // Has to be entered before `updateHuntBow` runs: the bow is then recognised as active there,
    // and leftover materials can't offer it for activation again.
    hunter.activedBows.push(bowId);
    TipsView.showAlert('啟動成功！');
    hunter.update();
    bow.update();
    this.updateHuntBow();
  }

  private updateHuntBow() {
    if (!GameData.featureData.isFeatureOpen(FRAME)) return;
    const { bowList, activedBows } = this.info;
    for (const bow of bowList) {
      // Only the first entry of the cost is looked at. A bow without one is never marked available
      // here.
      const [cost] = bow.getTemplate().consumeList;
      if (activedBows.includes(bow.templateId)) bow.actived = true;
      else if (cost && GameUtil.checkItemConsume(cost)) bow.available = true;
      bow.update();
    }
    this.info.checkSelectBow();
    this.checkHunterTip();
  }

  activePreyPhoto({ id }: PreyTemplate): void {
    this.rpcOnce('careerRO', 'activePreyPhoto', [id]);
  }

  receiveHunterLevelAward(level: number): void {
    this.rpcOnce('careerRO', 'receiveHunterLevelAward', [level]);
  }

  private setPreyPhotoActive(preyId: number) {
    this.answered('activePreyPhoto', preyId);
    // A repeated answer ends here, so the award is not shown twice.
    if (this.info.preyTypeActived.includes(preyId)) return;
    this.info.preyTypeActived.push(preyId);
    this.info.update();
    this.checkHunterTip();
    this.notify('HUNTER_PHOTO_ACTIVE_SUCC', preyId);
    this.showPhotoAward(GameConfig.getPreyTemplate(preyId)?.awardItem ?? null);
  }

  private setHunterLevelReceived(level: number) {
    this.answered('receiveHunterLevelAward', level);
    this.info.levelAwardReceiveds.push(level);
    // Counts anew with the level just entered, which takes it off the tip.
    this.updateLevelAward();
  }

  private setHunterInfoUpdate(record: HunterRecord) {
    this.info.change(record);
    // What follows is derived from the record, so it is worked out again after `change` has taken
    // the new values.
    this.setHuntRecordTime(record.recordTime);
    this.updateHuntBow();
    this.updateLevelAward();
  }

  getHuntLog(): void {
    this.rpc('careerRO', 'getHuntLog');
  }

  private setHuntRecordUpdate({ templateId, age, count }: { templateId: number; age: number; count: number }) {
    this.info.huntAgeInfo[templateId] = age;
    this.info.huntCountInfo[templateId] = count;
    this.notify('HUNT_RECORD_UPDATE', templateId);
    this.checkHunterTip();
  }

  private setHuntLog(logs: HuntRecordLog[] = []) {
    this.info.huntRecordLogs = logs;
    this.notify('HUNT_LOG_GET_SUCC');
  }

  private setRenameUpdateHuntRecord(holder: Renamed) {
    this.renameHolder(holder);
    // The same notification as for a fetched log, so whoever shows the list draws it again with
    // the new name.
    this.notify('HUNT_LOG_GET_SUCC');
  }

  private setHuntRecordTime(time: number) {
    // With 400 stored, a record set at 500 raises the tip and one set at 400 does not.
    this.info.huntRecordLogTip = time > GameData.getLocalNumber(LOG_TIME);
    this.checkHunterTip();
  }

  checkHunterTip(): void {
    const { featureData } = GameData;
    const bows = this.info.bowList.filter(({ available }) => available).length;
    // Two waiting awards and one available bow show 3. Counting the awards also sends
    // `HUNTER_LEVEL_AWARD_REFRESH`, so each call of this method does.
    featureData.getFeature(INFO).setTipNum(this.checkHunterLevelAwardTip() + bows);
    this.checkHuntPhotoRed();
    featureData.getFeature(LOG).setTipNum(Number(this.info.huntRecordLogTip));
  }

  protected updateLevelAward() {
    if (!GameData.featureData.isFeatureOpen(FRAME)) return;
    // The awards have to be set from the sheet before the tip counts them.
    this.setLevelAwards(GameConfig.getSheetList('hunterLevel', 'level'));
    this.checkHunterTip();
  }

  private checkHunterLevelAwardTip(): number {
    const count = this.countLevelAwards();
    this.notify('HUNTER_LEVEL_AWARD_REFRESH');
    return count;
  }

  private checkHuntPhotoRed() {
    // The photos have a feature of their own, which may still be closed when the rest of the
    // hunter's screen is open.
    if (!GameData.featureData.isFeatureOpen(PHOTOS)) return;
    const count = this.countPhotos(GameConfig.getSheetList('prey', 'id'));
    GameData.featureData.getFeature(PHOTOS).setTipNum(count);
  }
}
