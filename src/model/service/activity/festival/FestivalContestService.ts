/*
 * Runs the two contests in which a server grows something together, with one set of methods that
 * takes the contest as an argument. Paired answer numbers are bound to the snowman or the tree in
 * onRegister, which also evens out their differently written heights. A contest first needs its
 * state from the server, marked by isInit; from then on check() leads to the queued count that
 * judges awards and sets the tips. isOver marks a contest that has ended while its activity still
 * runs, and stops that counting until reset() clears it.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView } from '@/core/ui';
import type { ContestServer, ContestStage, FestivalContest } from '@/model/meta/festival/FestivalContest';
import { HeightAward, ScoreAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { numbered } from '@/model/meta/numbered';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { Volley } from '@/model/service/common/item/Volley';
import { FestivalSnowManRankCmd, FestivalTreeRankCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

interface ContestState {
  /**
   * Left out, it is read as 0; null lists of received ids are read as empty.
   */
  score?: number;
  singleReceiveds: number[] | null;
  totalReceiveds: number[] | null;
  singleAwards: ({ id: number } & Fields<ScoreAward>)[];
  totalAwards: ({ id: number } & Fields<HeightAward>)[];
}

interface UseResult {
  /** What the server has multiplied the contribution by. */
  rate: number;
  score: number;
  stage?: number;
}

interface SingleTaken {
  singleReceiveds: number[];
  /**
   * The award this answer is about. The list beside it is the complete one and replaces what is
   * stored.
   */
  currSingleAwardId: number;
}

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
    /**
     * The height is written totalheight here and totalHeight for the tree; onRegister hands both
     * on as the same argument.
     */
    65505: { totalheight: number; stage?: number }; // others have made the snowman grow
    65506: { totalHeight: number; stage?: number }; // others have made the tree grow
    65507: UseResult & { totalheight: number };
    65508: UseResult & { totalHeight: number };
    65509: SingleTaken;
    65510: SingleTaken;
    65511: TotalTaken;
    65512: TotalTaken;
    65513: ContestServer[] | null;
    65514: ContestServer[] | null;
    65515: null; // the snowmen's contest is over
    65516: null; // the trees' contest is over
  }
  interface Notifications {
    FESTIVAL_CONTEST_STAGE: FestivalContest;
    /** Others have made it grow. */
    FESTIVAL_CONTEST_HEIGHT: FestivalContest;
    /** The player has made it grow by so many metres. The new height is not stored yet. */
    FESTIVAL_CONTEST_USE: { contest: FestivalContest; rate: number; change: number };
    FESTIVAL_CONTEST_AWARDS: FestivalContest;
    FESTIVAL_CONTEST_CLOSE: FestivalContest;
  }
}

/** The snowman and the tree, which a whole server grows. */
export class FestivalContestService extends FestivalEventService {
  /**
   * Keyed by the contest objects themselves, so lookups work only as long as GameData keeps the
   * same two. They are read while the service is being constructed and must exist by then. Each
   * contest has its own Volley, so throws at one do not hold up the other's count.
   */
  private readonly volleys = new Map(
    this.contests.map((contest) => [contest, new Volley(this, REMOTE, contest.rules.requests.use)]),
  );

  override onRegister() {
    const { snowMan, tree } = GameData.festivalData;
    super.onRegister();
    this.onRpc(65501, (stages) => this.setStages(snowMan, stages ?? []));
    this.onRpc(65502, (stages) => this.setStages(tree, stages ?? []));
    this.onRpc(65503, (state) => this.setState(snowMan, state));
    this.onRpc(65504, (state) => this.setState(tree, state));
    this.onRpc(65505, ({ totalheight, stage }) => this.setHeight(snowMan, totalheight, stage));
    this.onRpc(65506, ({ totalHeight, stage }) => this.setHeight(tree, totalHeight, stage));
    this.onRpc(65507, (result) => this.setUse(snowMan, result.totalheight, result));
    this.onRpc(65508, (result) => this.setUse(tree, result.totalHeight, result));
    this.onRpc(65509, (taken) => this.setSingleAward(snowMan, taken));
    this.onRpc(65510, (taken) => this.setSingleAward(tree, taken));
    this.onRpc(65511, (taken) => this.setTotalAward(snowMan, taken));
    this.onRpc(65512, (taken) => this.setTotalAward(tree, taken));
    this.onRpc(65513, (servers) => this.setRank(snowMan, servers ?? []));
    this.onRpc(65514, (servers) => this.setRank(tree, servers ?? []));
    this.onRpc(65515, () => this.setFinish(snowMan));
    this.onRpc(65516, () => this.setFinish(tree));
    // The stop of the activity resets the contest, while answers 65515 and 65516 end it earlier
    // and leave its height standing.
    for (const contest of this.contests) {
      this.onActivity(contest.rules.activityId, {
        start: () => this.renewContest(contest),
        stop: () => this.reset(contest),
      });
    }
  }

  override onInitialize() {
    // What the player took before a reconnect may never have been told: the awards are asked for again.
    for (const contest of this.contests) contest.isInit = false;
    super.onInitialize();
  }

  private get contests(): FestivalContest[] {
    const { snowMan, tree } = GameData.festivalData;
    return [snowMan, tree];
  }

  protected renew(): void {
    for (const contest of this.contests) this.renewContest(contest);
  }

  protected override onGoodsChange(): void {
    // Goods change only the part of the tips that depends on the bag, so no award needs judging
    // again.
    CallLater.add(this, this.countTips);
  }

  /** Asks for what its page lacks. */
  fetchContest(contest: FestivalContest): void {
    // Stages already here are kept; renewContest, in contrast, asks for them each time.
    if (!contest.stageList.length) this.rpc(REMOTE, contest.rules.requests.stages);
    this.check(contest);
  }

  /** Spends one thing on it. False: there is none left. */
  growContest(contest: FestivalContest): boolean {
    const volley = this.volleys.get(contest)!;
    const { itemId } = contest.rules;
    // Things in flight are already taken off, so quick repeated calls cannot spend more than the
    // bag holds.
    if (volley.left(itemId) <= 0) return false;
    volley.throw(itemId);
    return true;
  }

  isGrowing(contest: FestivalContest): boolean {
    return this.volleys.get(contest)!.isFlying;
  }

  receiveSingleAward({ singleMap, rules }: FestivalContest, id: number): void {
    // An id that is not in the map is ignored, just like an award that is not available.
    if (singleMap[id]?.available) this.rpcOnce(REMOTE, rules.requests.single, [id]);
  }

  receiveTotalAward({ rules }: FestivalContest, { id, available }: HeightAward): void {
    if (available) this.rpcOnce(REMOTE, rules.requests.total, [id]);
  }

  getContestRank({ rules }: FestivalContest): void {
    // Whether this request is still awaited decides in setRank if the page opens.
    this.rpcOnce(REMOTE, rules.requests.rank);
  }

  private renewContest(contest: FestivalContest) {
    this.rpc(REMOTE, contest.rules.requests.stages);
    this.check(contest);
  }

  private isOn({ rules: { featureId, activityId } }: FestivalContest): boolean {
    return GameData.featureData.isFeatureOpen(featureId) && GameData.activityData.isActivityRunning(activityId);
  }

  /**
   * Stricter than isOn(): a contest that is over can still show its ranking, but has nothing left
   * to take.
   */
  private givesAwards(contest: FestivalContest): boolean {
    return !contest.isOver && this.isOn(contest);
  }

  /**
   * Without state it asks the server, and setState comes back here with isInit set, so the second
   * pass counts and does not ask again.
   */
  private check(contest: FestivalContest) {
    if (!this.givesAwards(contest)) return;
    if (contest.isInit) CallLater.add(this, this.countAwards);
    else this.rpc(REMOTE, contest.rules.requests.check);
  }

  private countAwards() {
    for (const contest of this.contests) {
      // One contest may be ready while the other still waits for its state or is not running; each
      // is judged on its own.
      if (!contest.isInit || !this.givesAwards(contest)) continue;
      for (const award of contest.singleList) award.judge(contest.score, contest.singleReceiveds);
      // Raised between the two rounds: score awards are judged by now, height awards only after
      // it, and update() follows both.
      this.notify('FESTIVAL_CONTEST_AWARDS', contest);
      for (const award of contest.totalList) award.judge(contest.height, contest.totalReceiveds);
      contest.update();
    }
    this.countTips();
  }

  private countTips() {
    const { featureData, itemData } = GameData;
    for (const contest of this.contests) {
      // Leaves the old count standing, which is why setFinish sets it to 0 itself.
      if (!this.givesAwards(contest)) continue;
      const { itemId, featureId } = contest.rules;
      const hasHeightAward = contest.totalList.some(({ available }) => available);
      // Each of the three adds one at most, so the tip runs from 0 to 3 however many awards or
      // things there are.
      const waits = [contest.hasSingleAward, hasHeightAward, itemData.getItemNum(itemId) > 0];
      featureData.getFeature(featureId).setTipNum(waits.filter(Boolean).length);
    }
  }

  private setStages(contest: FestivalContest, stages: ContestStage[]) {
    // Copies each stage and passes its gap through numbered() for the floor, so that the lowest
    // stage has a floor of 0 to calculate with.
    contest.stageList = stages.map((stage) => ({ ...stage, heightGap: numbered([stage.heightGap], 'floor')[0] }));
    contest.update();
  }

  private setState(contest: FestivalContest, state: ContestState) {
    contest.score = state.score ?? 0;
    contest.singleReceiveds = state.singleReceiveds ?? [];
    contest.totalReceiveds = state.totalReceiveds ?? [];
    contest.singleList = refill(contest.singleMap, state.singleAwards, 'id', () => new ScoreAward());
    contest.totalList = refill(contest.totalMap, state.totalAwards, 'id', () => new HeightAward());
    // Has to be set before the check, which would otherwise send the same request again.
    contest.isInit = true;
    this.check(contest);
  }

  /** Somebody of the server has made it grow. */
  private setHeight(contest: FestivalContest, height: number, stage?: number) {
    contest.height = height;
    contest.update();
    // One notice or the other: a new stage raises its own and the height notice is left out. The
    // height is stored before either.
    if (!this.setStage(contest, stage)) this.notify('FESTIVAL_CONTEST_HEIGHT', contest);
    this.check(contest);
  }

  private setUse(contest: FestivalContest, height: number, { rate, score, stage }: UseResult) {
    this.volleys.get(contest)!.land(contest.rules.itemId);
    // Taken before the new height is stored, or it would be 0. Rounding to one decimal removes
    // binary remainders: 10.3 - 10.1 comes out slightly above 0.2 and becomes 0.2.
    const change = Number((height - contest.height).toFixed(1));
    // The listener still finds the old height in the contest and can go from there by the change
    // it is given.
    this.notify('FESTIVAL_CONTEST_USE', { contest, rate, change });
    Object.assign(contest, { score, height });
    this.setStage(contest, stage);
    contest.update();
    this.check(contest);
  }

  /** True when it is another one than before. */
  private setStage(contest: FestivalContest, stage = 0): boolean {
    // A stage left out or 0 means no news, so the stored one stays.
    if (!stage || stage === contest.stage) return false;
    contest.stage = stage;
    this.notify('FESTIVAL_CONTEST_STAGE', contest);
    return true;
  }

  private setSingleAward(contest: FestivalContest, { singleReceiveds, currSingleAwardId: id }: SingleTaken) {
    // Settled by the id it was sent with, so a request for another award stays pending.
    this.answered(contest.rules.requests.single, id);
    contest.singleReceiveds = singleReceiveds;
    this.showTaken(contest, contest.singleMap[id]);
  }

  private setTotalAward(contest: FestivalContest, { totalReceiveds, currTotalAwardId: id }: TotalTaken) {
    this.answered(contest.rules.requests.total, id);
    contest.totalReceiveds = totalReceiveds;
    this.showTaken(contest, contest.totalMap[id]);
  }

  private showTaken(contest: FestivalContest, award?: ScoreAward | HeightAward) {
    // Published and checked even for an id that the map does not hold; only the view needs the
    // award itself.
    contest.update();
    this.check(contest);
    if (award) AwardResultView.alert({ awardList: AwardItem.generate(award.awards) });
  }

  private setRank(contest: FestivalContest, servers: ContestServer[]) {
    // Settled before the check that may return early, so the request does not stay pending when
    // the contest has closed meanwhile.
    const isAwaited = this.answered(contest.rules.requests.rank);
    if (!this.isOn(contest)) return;
    const { festivalData, profile } = GameData;
    contest.rankList = numbered(servers, 'gameId', 'height');
    // 0 when the player's own server is not in the list.
    contest.rank = servers.find(({ gameId }) => gameId === profile.gameId)?.rank ?? 0;
    // A ranking that nobody asked for is stored without opening a page.
    if (isAwaited) (contest === festivalData.snowMan ? FestivalSnowManRankCmd : FestivalTreeRankCmd).start();
  }

  /** What the player has taken is forgotten, so that nothing may be counted anew. */
  private setFinish(contest: FestivalContest) {
    // Set first, so that checks from here on are turned away and the emptied list of received ids
    // is never judged as if nothing had been taken.
    contest.isOver = true;
    // Done by hand, because no later judging will take these flags back.
    for (const award of [...contest.singleList, ...contest.totalList]) award.change({ available: false });
    empty(contest);
    GameData.featureData.getFeature(contest.rules.featureId).setTipNum(0);
    this.notify('FESTIVAL_CONTEST_CLOSE', contest);
  }

  private reset(contest: FestivalContest) {
    // With isInit cleared, the next start asks for the state again.
    contest.isInit = contest.isOver = false;
    contest.height = ConstantTemplate.getNumberValue(contest.rules.startHeight);
    // Falls back to the first known stage, or to 0 if the stages have not arrived.
    contest.stage = contest.stageList[0]?.stage ?? 0;
    // Comes last because it publishes the contest, including the height and stage set above.
    empty(contest);
  }
}

/**
 * Shared by the end of a contest and the stop of its activity. It leaves height, stage and the
 * award lists alone.
 */
function empty(contest: FestivalContest): void {
  Object.assign(contest, { score: 0, singleReceiveds: [], totalReceiveds: [] });
  contest.update();
}
