/*
 * Runs two festival contests that share one set of private methods. Each method takes a contest
 * description, and the description names the record fields, requests and notices to use. Answers
 * come in pairs, odd codes for the snowman and even ones for the tree. The player's score and
 * taken awards go to the profile's festival data, while height and stage go to the global info.
 * Most answers then go through checkContest, which either asks for the award state or, once that
 * is known, judges the awards on a later call and after that recounts the tip.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { AwardResultView } from '@/core/ui';
import { type FestivalContest, festivalContests } from '@/model/meta/festival/festivalContests';
import { HeightAward, ScoreAward } from '@/model/meta/festival/GoalAward';
import type { ContestServer, ContestStage } from '@/model/meta/festival/record/ContestRecord';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { numbered } from '@/model/meta/numbered';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { Volley } from '@/model/service/common/item/Volley';
import { FestivalSnowManRankCmd, FestivalTreeRankCmd } from '@/modules/activity/commands';
import { GameUtil } from '@/utils/GameUtil';
import { REMOTE } from './FestivalLogins';
import { FestivalWares } from './FestivalWares';

/**
 * These two objects are the keys of the contests map, and setContestRank compares against them by
 * identity, so callers must pass these very objects and not copies.
 */
const { snowMan, tree } = festivalContests;

/**
 * The player's own standing. A missing score counts as 0 and null lists as empty when
 * setContestState stores them.
 */
interface ContestState {
  score?: number;
  singleReceiveds: number[] | null;
  totalReceiveds: number[] | null;
  singleAwards: ({ id: number } & Fields<ScoreAward>)[];
  totalAwards: ({ id: number } & Fields<HeightAward>)[];
}

/**
 * Answer to one use of an item. The score is the new total and overwrites the stored one; it is
 * not added to it.
 */
interface UseResult {
  /** What the server has multiplied the contribution by. */
  rate: number;
  score: number;
  stage?: number;
}

/**
 * The list holds every single award taken so far and replaces the stored one. The id tells which
 * award was just taken, so that its goods can be shown.
 */
interface SingleTaken {
  singleReceiveds: number[];
  currSingleAwardId: number;
}

/**
 * The same as SingleTaken, for the awards that depend on the server's height.
 */
interface TotalTaken {
  totalReceiveds: number[];
  currTotalAwardId: number;
}

declare module '@/core/mvc' {
  interface Answers {
    // Each line but the heights for the snowman and for the tree, which write theirs differently
    65501: ContestStage[] | null;
    65502: ContestStage[] | null;
    65503: ContestState;
    65504: ContestState;
    65505: { totalheight: number; stage?: number };
    65506: { totalHeight: number; stage?: number };
    65507: UseResult & { totalheight: number };
    65508: UseResult & { totalHeight: number };
    65509: SingleTaken;
    65510: SingleTaken;
    65511: TotalTaken;
    65512: TotalTaken;
    65513: ContestServer[] | null;
    65514: ContestServer[] | null;
    65515: null; // it is over
    65516: null;
  }
  interface Notifications {
    FESTIVAL_SNOW_MAN_STAGE_CHANGE: undefined;
    FESTIVAL_TREE_STAGE_CHANGE: undefined;
    FESTIVAL_SNOW_MAN_REFRESH: undefined;
    FESTIVAL_TREE_REFRESH: undefined;
    /** The rate, and the metres that it has grown by. The new height is not stored yet. */
    FESTIVAL_SNOW_BALL_USE_SUCC: [rate: number, change: number];
    FESTIVAL_TREE_DEW_USE_SUCC: [rate: number, change: number];
    FESTIVAL_SNOW_MAN_REFRESH_SINGLE_AWARD: undefined;
    FESTIVAL_TREE_REFRESH_SINGLE_AWARD: undefined;
    FESTIVAL_SNOW_MAN_CLOSE: undefined;
    FESTIVAL_TREE_CLOSE: undefined;
  }
}

/** The snowman and the tree, which a whole server grows. Its codes begin at 65501. */
export abstract class FestivalContests extends FestivalWares {
  /**
   * Holds what each contest needs at run time. The two counting functions are made once here, so
   * addCallLater gets the same function each time for a contest and not a fresh closure.
   */
  private readonly contests = new Map(
    [snowMan, tree].map((contest: FestivalContest) => [
      contest,
      {
        volley: new Volley(this, REMOTE, contest.useRequest),
        countAwards: () => this.countContestAwards(contest),
        countTip: () => this.countContestTip(contest),
      },
    ]),
  );

  /**
   * Binds both codes of a pair to one method and passes the contest along. Null lists become empty
   * ones here, and the two spellings of the height are evened out, so the methods below need not
   * know of either.
   */
  override onRegister() {
    super.onRegister();
    this.onRpc(65501, (stages) => this.setContestStages(snowMan, stages ?? []));
    this.onRpc(65502, (stages) => this.setContestStages(tree, stages ?? []));
    this.onRpc(65503, (state) => this.setContestState(snowMan, state));
    this.onRpc(65504, (state) => this.setContestState(tree, state));
    this.onRpc(65505, ({ totalheight, stage }) => this.setContestHeight(snowMan, totalheight, stage));
    this.onRpc(65506, ({ totalHeight, stage }) => this.setContestHeight(tree, totalHeight, stage));
    this.onRpc(65507, (result) => this.setContestUse(snowMan, result.totalheight, result));
    this.onRpc(65508, (result) => this.setContestUse(tree, result.totalHeight, result));
    this.onRpc(65509, (taken) => this.setSingleAward(snowMan, taken));
    this.onRpc(65510, (taken) => this.setSingleAward(tree, taken));
    this.onRpc(65511, (taken) => this.setTotalAward(snowMan, taken));
    this.onRpc(65512, (taken) => this.setTotalAward(tree, taken));
    this.onRpc(65513, (servers) => this.setContestRank(snowMan, servers ?? []));
    this.onRpc(65514, (servers) => this.setContestRank(tree, servers ?? []));
    this.onRpc(65515, () => this.setContestFinish(snowMan));
    this.onRpc(65516, () => this.setContestFinish(tree));
  }

  override onInitialize() {
    super.onInitialize();
    // What the player took before a reconnect may never have been told.
    for (const contest of [snowMan, tree]) this.forgetContest(contest);
  }

  getSnowManStageList(): void {
    this.rpc(REMOTE, snowMan.stageRequest);
  }

  getTreeStageList(): void {
    this.rpc(REMOTE, tree.stageRequest);
  }

  checkSnowMan(): void {
    this.checkContest(snowMan);
  }

  checkTree(): void {
    this.checkContest(tree);
  }

  resetSnowMan(): void {
    this.resetContest(snowMan);
  }

  resetTree(): void {
    this.resetContest(tree);
  }

  /** Asks for what its page lacks. */
  fetchContest(contest: FestivalContest): void {
    // The stages are asked for only while none are stored, even if the contest is not running. The
    // award state goes through checkContest, which does nothing unless the contest is on.
    const { festivalData: record } = GameData.profile;
    if (!record[contest.stageList].length) this.rpc(REMOTE, contest.stageRequest);
    this.checkContest(contest);
  }

  /** Spends one thing on it. False: there is none left. */
  growContest(contest: FestivalContest): boolean {
    // The map holds both contests from the start, so the lookup cannot fail for either of them.
    // The throw made here is matched by the landing in setContestUse.
    const { volley } = this.contests.get(contest)!;
    if (volley.left(contest.itemId) <= 0) return false;
    volley.throw(contest.itemId);
    return true;
  }

  isGrowing(contest: FestivalContest): boolean {
    return this.contests.get(contest)!.volley.isFlying;
  }

  /**
   * An id that is not in the map sends nothing. Whether an award is available was settled by the
   * last countContestAwards, so it is only as fresh as that.
   */
  receiveSingleAward(contest: FestivalContest, id: number): void {
    if (GameData.profile.festivalData[contest.singleMap][id]?.available)
      this.rpcOnce(REMOTE, contest.singleRequest, [id]);
  }

  receiveTotalAward(contest: FestivalContest, { id, available }: HeightAward): void {
    if (available) this.rpcOnce(REMOTE, contest.totalRequest, [id]);
  }

  /**
   * The request stays marked as asked until setContestRank reports it answered.
   */
  getContestRank(contest: FestivalContest): void {
    this.rpcOnce(REMOTE, contest.rankRequest);
  }

  /**
   * Holding the contest's item is one of the three reasons for a tip. The awards do not depend on
   * items, so only the tip is counted again.
   */
  protected override onFestivalItemChange(): void {
    super.onFestivalItemChange();
    for (const { countTip } of this.contests.values()) GameUtil.addCallLater(this, countTip);
  }

  /**
   * Both must hold: the feature is open to the player and the activity is running.
   */
  private isContestOn({ featureId, activityId }: FestivalContest): boolean {
    return GameData.featureData.isFeatureOpen(featureId) && GameData.activityData.isActivityRunning(activityId);
  }

  /**
   * With both flags set, the stored awards are judged locally, later. Otherwise the state is
   * requested; setContestState then sets the flags and calls this again, which takes the first
   * branch.
   */
  private checkContest(contest: FestivalContest) {
    if (!this.isContestOn(contest)) return;
    const { festivalData: record } = GameData.profile;
    if (record[contest.isInitSingle] && record[contest.isInitTotal])
      GameUtil.addCallLater(this, this.contests.get(contest)!.countAwards);
    else this.rpc(REMOTE, contest.checkRequest);
  }

  /**
   * Single awards are judged by the player's own score, the others by the height that the whole
   * server has reached. The tip is counted afterwards because it reads the results of this
   * judging.
   */
  private countContestAwards(contest: FestivalContest) {
    const { globalInfo, profile } = GameData;
    const { festivalData: record } = profile;
    if (!this.isContestOn(contest)) return;
    for (const award of record[contest.singleList]) award.judge(record[contest.score], record[contest.singleReceiveds]);
    // Sent before the height awards are judged, so a listener finds fresh single awards here but
    // height awards from the last round. The record's update follows once both are done.
    this.notify(contest.awardNotice);
    for (const award of record[contest.totalList])
      award.judge(globalInfo[contest.height], record[contest.totalReceiveds]);
    record.update();
    GameUtil.addCallLater(this, this.contests.get(contest)!.countTip);
  }

  /**
   * The tip counts kinds of things waiting, not single things, so it runs from 0 to 3. With two
   * single awards to take, no height award and five items in the bag, the waits are true, false,
   * true and the tip is 2.
   */
  private countContestTip(contest: FestivalContest) {
    const { featureData, itemData, profile } = GameData;
    const { festivalData: record } = profile;
    if (!this.isContestOn(contest)) return;
    const hasHeightAward = record[contest.totalList].some(({ available }) => available);
    const waits = [record.isHaveSingleAward(contest), hasHeightAward, itemData.getItemNum(contest.itemId) > 0];
    featureData.getFeature(contest.featureId).setTipNum(waits.filter(Boolean).length);
  }

  private setContestStages(contest: FestivalContest, given: ContestStage[]) {
    const { festivalData: record } = GameData.profile;
    // Each stage is copied before its gap is replaced, so the answer's objects keep their own.
    // numbered takes a list, hence the list of one and the [0].
    const stages = given.map((stage) => ({ ...stage, heightGap: numbered([stage.heightGap], 'floor')[0] }));
    record[contest.stageList] = stages;
    // The same stage objects as in the list, keyed by stage number.
    record[contest.stageMap] = Object.fromEntries(stages.map((stage) => [stage.stage, stage]));
    record.update();
  }

  /**
   * The score and the taken lists are replaced as a whole. The flags must be set before
   * checkContest, or it would request the state again and each answer would lead to another
   * request.
   */
  private setContestState(contest: FestivalContest, state: ContestState) {
    const { festivalData: record } = GameData.profile;
    record[contest.score] = state.score ?? 0;
    record[contest.singleReceiveds] = state.singleReceiveds ?? [];
    record[contest.totalReceiveds] = state.totalReceiveds ?? [];
    record[contest.singleList] = refill(record[contest.singleMap], state.singleAwards, 'id', () => new ScoreAward());
    record[contest.totalList] = refill(record[contest.totalMap], state.totalAwards, 'id', () => new HeightAward());
    record[contest.isInitSingle] = record[contest.isInitTotal] = true;
    this.checkContest(contest);
  }

  /** Somebody of the server has made it grow. */
  private setContestHeight(contest: FestivalContest, height: number, stage?: number) {
    // The height is stored before any notice, so listeners read the new one. A new stage sends the
    // stage notice in place of the height notice, never both.
    const { globalInfo } = GameData;
    globalInfo[contest.height] = height;
    globalInfo.update();
    if (!this.setContestStage(contest, stage)) this.notify(contest.heightNotice);
    this.checkContest(contest);
  }

  /**
   * The notice goes out before the new height is stored, because the growth is the difference from
   * the old one. From 120.4 to 123.1 the subtraction gives about 2.69999, which toFixed(1) turns
   * into "2.7" and Number into 2.7.
   */
  private setContestUse(contest: FestivalContest, height: number, { rate, score, stage }: UseResult) {
    const { globalInfo, profile } = GameData;
    this.contests.get(contest)!.volley.land(contest.itemId);
    this.notify(contest.useNotice, [rate, Number((height - globalInfo[contest.height]).toFixed(1))]);
    profile.festivalData[contest.score] = score;
    globalInfo[contest.height] = height;
    // The result is ignored: the use notice has already told of the growth, so no height notice is
    // needed when the stage stays the same.
    this.setContestStage(contest, stage);
    profile.festivalData.update();
    globalInfo.update();
    this.checkContest(contest);
  }

  /** True when it is another one than before. */
  private setContestStage(contest: FestivalContest, stage = 0): boolean {
    // A missing stage becomes 0, and 0 means that the answer says nothing of it, so the stored
    // stage is kept.
    const { globalInfo } = GameData;
    if (!stage || stage === globalInfo[contest.stage]) return false;
    globalInfo[contest.stage] = stage;
    this.notify(contest.stageNotice);
    return true;
  }

  /**
   * The request is released with the same id that receiveSingleAward sent. The taken list is
   * stored before showTaken, whose check judges the awards against it.
   */
  private setSingleAward(contest: FestivalContest, { singleReceiveds, currSingleAwardId: id }: SingleTaken) {
    const { festivalData: record } = GameData.profile;
    this.answered(contest.singleRequest, id);
    record[contest.singleReceiveds] = singleReceiveds;
    this.showTaken(contest, record[contest.singleMap][id]);
  }

  private setTotalAward(contest: FestivalContest, { totalReceiveds, currTotalAwardId: id }: TotalTaken) {
    const { festivalData: record } = GameData.profile;
    this.answered(contest.totalRequest, id);
    record[contest.totalReceiveds] = totalReceiveds;
    this.showTaken(contest, record[contest.totalMap][id]);
  }

  /**
   * The check runs even when the id matches no award; only the window with the goods is left out
   * then.
   */
  private showTaken(contest: FestivalContest, award?: ScoreAward | HeightAward) {
    GameData.profile.festivalData.update();
    this.checkContest(contest);
    if (award) AwardResultView.alert({ awardList: AwardItem.generate(award.awards) });
  }

  /**
   * The request is released before the check that the contest is on, so a list that comes after
   * its end does not leave the request pending. The page's command starts only after the ranking
   * is stored.
   */
  private setContestRank(contest: FestivalContest, servers: ContestServer[] = []) {
    this.answered(contest.rankRequest);
    const { festivalData: record, gameId } = GameData.profile;
    if (!this.isContestOn(contest)) return;
    record[contest.rankList] = numbered(servers, 'gameId', 'height');
    // 0 means that the player's own server is not in the list.
    record[contest.rank] = servers.find((server) => server.gameId === gameId)?.rank ?? 0;
    (contest === snowMan ? FestivalSnowManRankCmd : FestivalTreeRankCmd).start();
  }

  /**
   * Height and stage are left as they stand. The tip is set to 0 directly, since countContestTip
   * returns early once the contest is off and would leave the old number.
   */
  private setContestFinish(contest: FestivalContest) {
    this.emptyContest(contest);
    GameData.featureData.getFeature(contest.featureId).setTipNum(0);
    this.notify(contest.closeNotice);
  }

  /**
   * Starts afresh: own progress is emptied, the award state is marked unknown, and the height goes
   * back to its configured start.
   */
  private resetContest(contest: FestivalContest) {
    const { globalInfo, profile } = GameData;
    this.emptyContest(contest);
    this.forgetContest(contest);
    globalInfo[contest.height] = ConstantTemplate.getNumberValue(contest.startHeight);
    // The first stage in the stored list is the starting one. If the list has not arrived yet, the
    // stage is 0 until an answer brings another.
    globalInfo[contest.stage] = profile.festivalData[contest.stageList][0]?.stage ?? 0;
    globalInfo.update();
  }

  /**
   * Shared by the end of a contest and its reset. The award objects stay, with whatever
   * availability they were last judged to have.
   */
  private emptyContest(contest: FestivalContest) {
    const { festivalData: record } = GameData.profile;
    record[contest.score] = 0;
    record[contest.singleReceiveds] = [];
    record[contest.totalReceiveds] = [];
    record.update();
  }

  /** The awards are asked for again at the next check. */
  private forgetContest(contest: FestivalContest) {
    // Only the flags are cleared; the award lists can still be read until the new state replaces
    // them.
    const { festivalData: record } = GameData.profile;
    record[contest.isInitSingle] = record[contest.isInitTotal] = false;
  }
}
