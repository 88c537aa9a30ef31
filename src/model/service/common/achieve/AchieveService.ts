/*
 * Keeps achievements, their level and the awards of both in step with the server, and counts the
 * red dots that follow from them. Changed records pass through changeAchieve and then
 * achievesChanged, which passes them on to the news and picks the counts to renew; answers about
 * levels change commonData and go through levelChanged. The counts are handed to CallLater and
 * read whatever GameData holds by then, so data must be written before a count is asked for. Mazes
 * have a count of their own, apart from the hub and its lists.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, Service } from '@/core/mvc';
import { Achieve } from '@/model/meta/achieve/Achieve';
import type { AchieveMark, AchieveRecord } from '@/model/meta/achieve/AchieveData';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { AchieveHideAwardService } from './AchieveHideAwardService';
import { AchieveNewsService } from './AchieveNewsService';

const ACHIEVE_PACK = 16;
const ACHIEVE_CATEGORY = 16;
/** The hub reminds of itself once a day, until it has been opened. */
export const HUB_SEEN = 'LOCAL_ACHIEVE_DAY_TIP';

declare module '@/core/mvc' {
  interface Answers {
    3629: AchieveRecord;
    3630: AchieveRecord;
    3631: AchieveRecord[];
    3632: number; // the achievement whose award was taken
    3633: number; // the level whose award was taken
    3634: { level: number; exp?: number };
    3635: number[]; // the achievements whose awards were taken
    3636: ({ templateId: number } & AchieveMark)[];
    3637: { id: number; name: string };
  }
  interface Notifications {
    ACHIEVE_LEVEL_AWARD_REFRESH: undefined;
    ACHIEVE_LEVEL_REFRESH: undefined;
    ACHIEVE_LIMIT_RED_REFRESH: undefined;
    /** The template of the achievement. */
    ACHIEVE_RECEIVED_REFRESH: number;
    MAZE_ACHIEVE_UPDATE: undefined;
  }
}

/** Achievements, their levels, and the awards of both. */
export class AchieveService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(3629, this.setUnlock);
    this.onRpc(3630, this.updateAchieve);
    this.onRpc(3631, this.setAchieveListUpdate);
    this.onRpc(3632, this.setAchieveReceived);
    this.onRpc(3633, this.setLevelReceived);
    this.onRpc(3634, this.setLevelUpdate);
    this.onRpc(3635, this.setAchieveReceivedList);
    this.onRpc(3636, this.setRecordUpdate);
    this.onRpc(3637, this.setRenameUpdateRecord);
  }

  override onInitialize() {
    super.onInitialize();
    // The flags of the level awards are derived from the profile here, because the count of the
    // hub reads them and not the profile.
    this.updateLevelAward();
    GameData.itemData.getItemPack(ACHIEVE_PACK).onCategoryUpdate(this, this.updateLevelAward, ACHIEVE_CATEGORY);
    // Dots are not counted while their feature is closed.
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkAchieveTip);
    DateUtil.onDaily(this, this.onDaily);
    // Asked at the start as well as daily, for achievements whose time ran out while the player
    // was away.
    this.limitQuestsFinishMail();
    this.checkMazeAchieveTip();
  }

  receiveAchieveAward(templateId: number): void {
    // Nothing is checked before the call; a claim that comes too early is answered with a refusal.
    this.rpcOnce('achieveRO', 'receiveAchieveAward', [templateId]);
  }

  /** Reports something that only the client sees. */
  clientCheck(key: string, value: number, params: unknown[] = []): void {
    this.rpc('achieveRO', 'clientCheck', [key, value, params]);
  }

  /** The awards of limited achievements that nobody has fetched in time come by letter. */
  limitQuestsFinishMail(): void {
    const isOver = (achieve: Achieve) => achieve.canReceive() && achieve.isOver();
    // One such achievement is enough: the call names none, so it is sent once however many are
    // over.
    if (GameData.achieveData.getLimitAchieve().some(isOver)) this.rpc('achieveRO', 'limitQuestsFinishMail');
  }

  checkAchieveTip(): void {
    CallLater.add(this, this.doCheckAchieveTip);
  }

  doCheckAchieveTip(): void {
    const { featureData, achieveData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.ACHIEVEMENTS)) return;
    for (const { type, feature } of GameConfig.getSheetList('achieveType', 'type')) {
      // Types whose feature has no template are skipped before that feature is asked for.
      if (!GameConfig.getFeatureTemplate(feature)) continue;
      // A type without achievements counts as an empty list and gets 0.
      const isDue = (achieveData.achieveTypeMap[type] ?? []).some((achieve) => achieve.canReceive());
      const list = featureData.getFeature(feature);
      list.setTipNum(+isDue);
      list.update();
    }
    const limited = achieveData.getLimitAchieve().some(({ reached, received }) => reached && !received);
    this.notify('ACHIEVE_LIMIT_RED_REFRESH');
    // Stored before the notice below, so that whoever listens can read the new value.
    achieveData.achieveLevelAward = achieveData.levelAwardList.some((award) => award.available && !award.received);
    this.notify('ACHIEVE_LEVEL_REFRESH');
    // Each reason adds one: a limited award and a level award waiting, with no reminder due, give
    // 1 + 1 + 0 = 2. Several level awards still add only 1.
    const tips = +limited + +achieveData.achieveLevelAward + +GameData.checkLocalTipTime(HUB_SEEN);
    featureData.getFeature(FeatureId.ACHIEVEMENTS).setTipNum(tips);
  }

  checkMazeAchieveTip(): void {
    CallLater.add(this, this.doCheckMazeAchieveTip);
  }

  doCheckMazeAchieveTip(): void {
    for (const maze of GameData.mazeData.mazeList) {
      // Each maze renews its own tip before its update goes out.
      maze.checkMazeAchieveTip();
      maze.update();
    }
    this.notify('MAZE_ACHIEVE_UPDATE');
  }

  private updateAchieve(record: AchieveRecord) {
    if (this.changeAchieve(record)) this.achievesChanged([record]);
  }

  private setAchieveListUpdate(records: AchieveRecord[] = []) {
    // The filter also does the work: it applies every record and keeps those whose achievement
    // exists. Stopping at the first match would leave the rest unapplied.
    const known = records.filter((record) => this.changeAchieve(record));
    if (known.length) this.achievesChanged(known);
  }

  /** False: there is no such achievement. */
  private changeAchieve(record: AchieveRecord): boolean {
    const { achieveMap, mergeTypeMap } = GameData.achieveData;
    const achieve = achieveMap[record.templateId];
    if (!achieve) return false;
    // One that has just been reached is news, also in a new cycle or for another role.
    if (!achieve.reached) achieve.showTiped = false;
    // This has to follow the check above, which needs the state from before the record.
    achieve.change(record);
    // Achievements outside a merged group find nothing here and skip both steps.
    const merge = mergeTypeMap[achieve.getTemplate().mergeType];
    merge?.getNextAchieve();
    merge?.update();
    return true;
  }

  private achievesChanged(records: readonly AchieveRecord[]) {
    this.getService(AchieveNewsService).checkAchieveList();
    const isMaze = ({ templateId }: AchieveRecord) =>
      GameConfig.getAchieveQuestTemplate(templateId)?.type === Achieve.TYPE_MAZE;
    // A list of a maze record and another one renews both counts, a list of maze records only that
    // of the mazes. An empty list would pass for all mazes, but the callers never hand one over.
    if (records.some(isMaze)) this.checkMazeAchieveTip();
    if (records.every(isMaze)) return;
    this.checkAchieveTip();
    Service.later(() => this.getService(AchieveHideAwardService).checkHideAchieveTip());
  }

  /** Another player has helped. */
  private setUnlock(record: AchieveRecord) {
    if (!this.changeAchieve(record)) return;
    // Unlike an ordinary change, this one refreshes the achievement data as a whole and sends a
    // notice with the template id.
    GameData.achieveData.update();
    this.notify('ACHIEVE_RECEIVED_REFRESH', record.templateId);
    this.achievesChanged([record]);
  }

  private setAchieveReceived(templateId: number) {
    // Marked before the achievement is looked up, so that an unknown id does not leave the call
    // open.
    this.answered('receiveAchieveAward', templateId);
    const achieve = GameData.achieveData.achieveMap[templateId];
    if (!achieve) return;
    achieve.received = true;
    const { type } = achieve.getTemplate();
    // A maze achievement renews its maze and the count of the mazes, then returns, since the hub
    // does not count it here.
    if (type === Achieve.TYPE_MAZE) {
      achieve.update();
      GameData.mazeData.mazeMap[achieve.getTemplate().mazeId]?.update();
      this.checkMazeAchieveTip();
      return;
    }
    // A limited achievement is refreshed through its own object, the others through the notice.
    if (type === Achieve.TYPE_LIMIT) achieve.update();
    else this.notify('ACHIEVE_RECEIVED_REFRESH', templateId);
    this.checkAchieveTip();
  }

  private setAchieveReceivedList(templateIds: number[] = []) {
    // Each id takes the path of a single award, including the mark that its call was answered.
    for (const id of templateIds) this.setAchieveReceived(id);
  }

  private setRecordUpdate(records: Answers[3636] = []) {
    const { achieveRecordMap } = GameData.achieveData;
    for (const { templateId, ...mark } of records) {
      // A player has one mark for each achievement: marks of A and B with a new one of A become B
      // and the new A.
      const others = (achieveRecordMap[templateId] ?? []).filter(({ profileId }) => profileId !== mark.profileId);
      achieveRecordMap[templateId] = [...others, mark];
    }
    GameData.achieveData.update();
  }

  private setRenameUpdateRecord({ id, name }: Answers[3637]) {
    // The lists of all achievements are joined, since the same player may hold marks in several;
    // the marks are changed in place.
    for (const mark of Object.values(GameData.achieveData.achieveRecordMap).flat()) {
      if (mark.profileId === id) mark.profileName = name;
    }
  }

  private onDaily() {
    this.limitQuestsFinishMail();
    this.checkAchieveTip();
  }

  receiveAchieveLevelAward(level: number): void {
    const { achieveLevel, achieveLevelReceiveds } = GameData.profile.commonData;
    // A level not yet reached or already taken sends nothing.
    if (achieveLevel < level || achieveLevelReceiveds.includes(level)) return;
    this.rpcOnce('achieveRO', 'receiveAchieveLevelAward', [level]);
  }

  updateLevelAward(): void {
    const { achieveLevel, achieveLevelReceiveds } = GameData.profile.commonData;
    for (const award of GameData.achieveData.levelAwardList) {
      // Levels add up: at level 4 the awards of 2 and 4 are available and that of 6 is not.
      award.available = achieveLevel >= award.level;
      award.received = achieveLevelReceiveds.includes(award.level);
      award.update();
    }
    this.checkAchieveTip();
  }

  private setLevelReceived(level: number) {
    this.answered('receiveAchieveLevelAward', level);
    const { commonData } = GameData.profile;
    // The set keeps a level from being listed twice if its answer is repeated.
    commonData.achieveLevelReceiveds = [...new Set([...commonData.achieveLevelReceiveds, level])];
    this.levelChanged();
  }

  /**
   * An answer without exp sets it to 0 instead of keeping the old number.
   */
  private setLevelUpdate({ level, exp = 0 }: Answers[3634]) {
    const { commonData } = GameData.profile;
    commonData.achieveLevel = level;
    commonData.achieveExp = exp;
    this.levelChanged();
  }

  private levelChanged() {
    GameData.profile.commonData.update();
    GameData.achieveData.update();
    // The flags are renewed before the notice goes out, so that listeners find them matching the
    // new level.
    this.updateLevelAward();
    this.notify('ACHIEVE_LEVEL_AWARD_REFRESH');
  }
}
