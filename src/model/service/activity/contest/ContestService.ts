import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { type Command, type Ctor, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { ContestStanding, ExchangeRecord } from '@/model/meta/career/ContestData';
import { ContestRankItem } from '@/model/meta/career/ContestRankItem';
import {
  CONTEST_TOKEN,
  contests,
  currentContest,
  FARMING,
  FISHING,
  getContestActivity,
  HUNTING,
} from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import type { Fields } from '@/model/meta/Updater';
import {
  ContestFlipCmd,
  ContestInfoCmd,
  ContestOneTouchCmd,
  ContestPuzzleCmd,
  ContestRankCmd,
} from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';

const REMOTE = 'contestRO';
const HUB = 31004;
const GAME_COUNTERS = [2142, 2008, 2172];
/** The stage of a contest in which scores count. */
const COMPETING = 1;
/** The farmer has been to his farm for the contest today. */
const FARM_TIP = 'LOCAL_FARM_CONTEST_DAILY_TIP';

const games: Record<number, Ctor<Command> & { start(): unknown }> = {
  [FISHING]: ContestFlipCmd,
  [HUNTING]: ContestPuzzleCmd,
  [FARMING]: ContestOneTouchCmd,
};

/** A contest's rank, with the player's own place. */
export interface ContestRanks {
  infoVO: ContestStanding;
  itemVOs?: Fields<PlayerRank>[] | null;
}

declare module '@/core/mvc' {
  interface Answers {
    1761: ContestRanks; // the hunters'
    1762: ContestStanding; // the player's place in it
    3161: ContestStanding; // in the farmers'
    3162: ContestRanks;
    41001: ExchangeRecord;
    41002: Goods[]; // for a small game that was won
    41004: number; // the kind of limits that begin anew
    41005: number; // the login award that was taken
    41006: null; // another contest has begun: its login awards, too
    41007: number; // the contest whose small game may be played
    41008: number; // the next puzzle
    41009: number[]; // the figures up to the next one
    41030: null; // the contest's quests are over
  }
  interface Notifications {
    CONTEST_EXCHANGE_SUCC: undefined;
    CONTEST_QUESTS_REFRESH: undefined;
  }
}

/** The contest of fishers, hunters or farmers: its logins, quests, ranks, exchange and small games. */
export class ContestService extends Service {
  /** A game that was won and not yet answered, with the rewarded plays that were left. */
  private won: { contestType: number; left: number } | null = null;
  /** What it has brought, while its result still shows. */
  private gained: Goods[] = [];
  private isResultShown = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(1761, this.setHuntRankList);
    this.onRpc(1762, this.setHuntRankData);
    this.onRpc(3161, this.setFarmRankData);
    this.onRpc(3162, this.setFarmRankList);
    this.onRpc(41001, this.setExchangeSucc);
    this.onRpc(41002, this.setContestFlipAward);
    this.onRpc(41004, this.resetContestExchange);
    this.onRpc(41005, this.setDailyLoginAward);
    this.onRpc(41006, this.resetDailyLogin);
    this.onRpc(41007, this.setContestFlipCount);
    this.onRpc(41008, this.setContestPuzzleUpdate);
    this.onRpc(41009, this.setContestOneTouchUpdate);
    this.onRpc(41030, this.setClearQuests);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', this.checkTipNum);
    this.onNotify('HUNT_END', this.checkTipNum);
    this.onNotify('LOGOUT', () => {
      this.gained = [];
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.data.initExchanges();
    DateUtil.onDaily(this, this.checkDailyLogin);
    const { profile, itemData, featureData } = GameData;
    for (const id of GAME_COUNTERS) profile.getCd(id).onUpdate(this, this.checkContestFlipTip);
    for (const { tries } of this.all) if (tries) profile.getCd(tries).onUpdate(this, this.checkTipNum);
    itemData.getDefaultItem(CONTEST_TOKEN).onUpdate(this, this.checkContestExchangeTip);
    featureData.getFeature(HUB).onUpdate(this, this.checkTipNum);
    this.checkDailyLogin();
    this.checkContestExchangeTip();
    this.checkContestFlipTip();
    this.checkContestQuests();
    this.checkTipNum();
    this.claimAgain();
  }

  override onUninitialize() {
    DateUtil.offDaily(this, this.checkDailyLogin);
    const { profile, itemData, featureData } = GameData;
    for (const id of GAME_COUNTERS) profile.getCd(id).offUpdate(this, this.checkContestFlipTip);
    for (const { tries } of this.all) if (tries) profile.getCd(tries).offUpdate(this, this.checkTipNum);
    itemData.getDefaultItem(CONTEST_TOKEN).offUpdate(this, this.checkContestExchangeTip);
    featureData.getFeature(HUB).offUpdate(this, this.checkTipNum);
    super.onUninitialize();
  }

  private get data() {
    return GameData.contestData;
  }

  private get type(): number {
    return GameData.globalInfo.contestType;
  }

  private get all() {
    return Object.values(contests).flatMap((contest) => contest ?? []);
  }

  /** Asks where the player stands among the hunters. With `open` the answer opens the info screen. */
  getHuntRankData(open = false): void {
    this.data.openInfo = open;
    this.rpcOnce(REMOTE, 'getHuntRankData', [], null);
  }

  getFarmRankData(open = false): void {
    this.data.openInfo = open;
    this.rpcOnce(REMOTE, 'getFarmRankData', [], null);
  }

  getHuntRankList(): void {
    this.rpcOnce(REMOTE, 'getHuntRankList', [], null);
  }

  getFarmRankList(): void {
    this.rpcOnce(REMOTE, 'getFarmRankList', [], null);
  }

  /** The player's place in the running contest, whichever it is. */
  setStanding(standing: ContestStanding): void {
    const { data } = this;
    data.setStanding(standing);
    data.update();
    if (!data.openInfo) return;
    data.openInfo = false;
    const { contestInfoFeature } = data;
    data.contestInfoFeature = 0;
    ContestInfoCmd.start(contestInfoFeature);
  }

  /** Takes a whole list and shows it. */
  showRanks({ infoVO, itemVOs }: ContestRanks): void {
    this.data.setStanding(infoVO);
    this.data.rankList = (itemVOs ?? []).map((record) => {
      const item = new ContestRankItem();
      item.setData(record);
      return item;
    });
    this.data.update();
    ContestRankCmd.start();
  }

  private setHuntRankData(standing: ContestStanding) {
    this.answered('getHuntRankData');
    if (this.type === HUNTING) this.setStanding(standing);
  }

  private setFarmRankData(standing: ContestStanding) {
    this.answered('getFarmRankData');
    if (this.type === FARMING) this.setStanding(standing);
  }

  private setHuntRankList(ranks: ContestRanks) {
    this.answered('getHuntRankList');
    if (this.type === HUNTING) this.showRanks(ranks);
  }

  private setFarmRankList(ranks: ContestRanks) {
    this.answered('getFarmRankList');
    if (this.type === FARMING) this.showRanks(ranks);
  }

  private checkTipNum(): void {
    CallLater.add(this, this.doCheckTipNum);
  }

  private doCheckTipNum() {
    const { featureData, areaActivityData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CONTEST_PLAY)) return;
    const { activity = 0, tries = 0 } = currentContest() ?? {};
    const running = areaActivityData.getAreaActivity(activity);
    const isCompeting = !!running?.isRunning() && running.stage === COMPETING;
    const left = tries ? profile.getCd(tries).getValue() : Number(GameData.checkLocalTipTime(FARM_TIP));
    featureData.getFeature(FeatureId.CONTEST_PLAY).setTipNum(isCompeting ? left : 0);
  }

  /** The farmer goes to his farm for the contest, which is news once a day. */
  markFarmVisit(): void {
    GameData.setLocalTipTime(FARM_TIP);
    this.checkTipNum();
  }

  receiveContestDayLogin(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveContestDayLogin', [templateId]);
  }

  checkDailyLogin(): void {
    if (this.type <= 0) return;
    const { data } = this;
    data.dailyLoginTotalDay = getContestActivity()?.getPassDay() ?? 0;
    data.update();
    this.checkDailyLoginTip();
  }

  private checkDailyLoginTip(): void {
    CallLater.add(this, this.doCheckDailyLoginTip);
  }

  private doCheckDailyLoginTip() {
    if (this.type <= 0) return;
    const day = getContestActivity() ? Math.max(1, this.data.dailyLoginTotalDay) : 0;
    const due = GameConfig.getGroup('contestDailyLogin', 'type', this.type).filter(
      ({ id, loginDay }) => loginDay <= day && !this.data.dailyLoginReceived.includes(id),
    );
    GameData.featureData.getFeature(FeatureId.CONTEST_LOGINS).setTipNum(due.length);
  }

  private setDailyLoginAward(templateId: number) {
    this.answered('receiveContestDayLogin', templateId);
    const template = GameConfig.getContestDailyLoginTemplate(templateId);
    if (!template) return;
    const { data } = this;
    data.dailyLoginReceived = [...new Set([...data.dailyLoginReceived, templateId])];
    data.update();
    AwardResultView.alert({ awardList: template.awards });
    this.checkDailyLoginTip();
  }

  private resetDailyLogin() {
    this.data.dailyLoginReceived = [];
    this.checkDailyLogin();
    this.checkTipNum();
    this.checkContestFlipTip();
  }

  checkContestQuests(): void {
    CallLater.add(this, this.doCheckContestQuests);
  }

  private doCheckContestQuests() {
    const isDue = this.type > 0 && GameData.questsData.contestQuestsList.some((quests) => quests.isCompassable());
    GameData.featureData.getFeature(FeatureId.CONTEST_QUESTS).setTipNum(Number(isDue));
    this.notify('CONTEST_QUESTS_REFRESH');
  }

  private setClearQuests() {
    const { questsData } = GameData;
    for (const quests of questsData.contestQuestsList) questsData.deleteQuests(quests);
    this.checkContestQuests();
  }

  contestExchange(templateId: number, count = 1): void {
    this.rpcOnce(REMOTE, 'contestExchange', [templateId, count]);
  }

  private checkContestExchangeTip(): void {
    CallLater.add(this, this.doCheckContestExchangeTip);
  }

  /** What can be had at any time is no news. */
  private doCheckContestExchangeTip() {
    const isLeft = Object.values(this.data.exchangeMap).some((exchange) => {
      const { limit, consume } = exchange.getTemplate();
      return limit > 0 && exchange.checkLimitBuyNum() && GameUtil.checkItemConsume(consume!);
    });
    GameData.featureData.getFeature(FeatureId.CONTEST_EXCHANGE).setTipNum(Number(isLeft));
  }

  private setExchangeSucc(record: ExchangeRecord) {
    this.answered('contestExchange', record.templateId);
    const exchange = this.data.exchangeMap[record.templateId];
    if (exchange) {
      const gained = record.count - exchange.count;
      exchange.change(record);
      const award = exchange.getTemplate().award!;
      if (gained > 0) AwardResultView.alert({ awardList: [{ id: award.id, num: award.num * gained }] });
    }
    this.notify('CONTEST_EXCHANGE_SUCC');
    this.checkContestExchangeTip();
  }

  private resetContestExchange(resetType: number) {
    for (const exchange of this.data.exchangeTypeMap[resetType] ?? []) {
      exchange.change({ count: 0, exchangeTime: DateUtil.now() });
    }
    this.checkContestExchangeTip();
  }

  /** Asks for the small game of the contest. The answer opens it. */
  checkContestFlipCount(): void {
    this.rpcOnce(REMOTE, 'checkContestFlipCount', [], null);
  }

  /** The small game was won: that pays while rewarded plays are left. */
  receiveFlipAward(): void {
    const { type: contestType } = this;
    const template = GameConfig.getContestFlipTemplate(contestType);
    if (!template) return;
    const left = template.cd > 0 ? GameData.profile.getCd(template.cd).getValue() : 0;
    if (template.cd > 0 && left <= 0) return;
    this.won = { contestType, left };
    this.rpcOnce(REMOTE, 'receiveFlipAward', [contestType]);
  }

  /** While the result of a game shows, its awards wait. */
  showResult(isShown: boolean): void {
    this.isResultShown = isShown;
    if (isShown || !this.gained.length) return;
    AwardResultView.alert({ awardList: this.gained });
    this.gained = [];
  }

  /** The line broke after a game was won. With no play spent the server hasn't heard of it. */
  private claimAgain() {
    const { won, type } = this;
    this.won = null;
    if (!won || !GameData.reconnect || won.contestType !== type) return;
    const { cd = 0 } = GameConfig.getContestFlipTemplate(type) ?? {};
    if (cd > 0 && GameData.profile.getCd(cd).getValue() === won.left) this.receiveFlipAward();
  }

  private setContestFlipAward(awards: Goods[]) {
    this.answered('receiveFlipAward');
    this.won = null;
    this.gained = AwardItem.generate(awards);
    if (!this.isResultShown) this.showResult(false);
  }

  private setContestFlipCount(contestType: number) {
    this.answered('checkContestFlipCount');
    if (contestType !== this.type) return;
    games[contestType]?.start();
    this.checkContestFlipTip();
  }

  private checkContestFlipTip(): void {
    CallLater.add(this, this.doCheckContestFlipTip);
  }

  private doCheckContestFlipTip() {
    const contest = currentContest();
    if (!contest) return;
    const { cd = 0 } = GameConfig.getContestFlipTemplate(this.type) ?? {};
    const isPaid = cd > 0 && GameData.profile.getCd(cd).getValue() > 0;
    GameData.featureData.getFeature(contest.game).setTipNum(Number(isPaid));
  }

  private setContestPuzzleUpdate(puzzleId: number) {
    this.data.puzzleId = puzzleId;
  }

  private setContestOneTouchUpdate(figures: number[] = []) {
    GameData.globalInfo.farmOneTouchRefreshs = figures;
  }
}
