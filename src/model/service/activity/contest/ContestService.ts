/*
 * Asks the server for contest standings, login awards and exchanges, stores the answers in
 * GameData.contestData and sets the tip numbers of the contest's features. A request goes out
 * through rpcOnce, and the handler registered for its answer settles it with answered before it
 * touches the data. The tip counts live in do... methods that run through CallLater, so they read
 * the state of that later moment and not of the call. setStanding and showRanks are public because
 * the fishers' service hands its own answers to them. The field openInfo carries the wish for the
 * info screen from the request to the answer.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { ContestStanding, ExchangeRecord } from '@/model/meta/career/ContestData';
import { ContestRankItem } from '@/model/meta/career/ContestRankItem';
import {
  CONTEST_TOKEN,
  contests,
  currentContest,
  FARMING,
  getContestActivity,
  HUNTING,
} from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import type { Fields } from '@/model/meta/Updater';
import { ContestInfoCmd, ContestRankCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { ContestGameService, REMOTE } from './ContestGameService';

const HUB = 31004;
/** The stage of a contest in which scores count. */
const COMPETING = 1;
/** The farmer has been to his farm for the contest today. */
const FARM_TIP = 'LOCAL_FARM_CONTEST_DAILY_TIP';

/** A contest's rank, with the player's own place. */
export interface ContestRanks {
  infoVO: ContestStanding;
  /**
   * Null or missing counts as an empty list.
   */
  itemVOs?: Fields<PlayerRank>[] | null;
}

declare module '@/core/mvc' {
  interface Answers {
    1761: ContestRanks; // the hunters'
    1762: ContestStanding; // the player's place in it
    3161: ContestStanding; // in the farmers'
    3162: ContestRanks;
    41001: ExchangeRecord;
    41004: number; // the kind of limits that begin anew
    41005: number; // the login award that was taken
    41006: null; // another contest has begun: its login awards, too
    41030: null; // the contest's quests are over
  }
  interface Notifications {
    CONTEST_EXCHANGE_SUCC: undefined;
    CONTEST_QUESTS_REFRESH: undefined;
  }
}

/** The contest of fishers, hunters or farmers: its logins, quests, ranks and exchange. */
export class ContestService extends Service {
  override onRegister() {
    super.onRegister();
    // The hunters' list comes before their place (1761, 1762), but the farmers' place comes before
    // their list (3161, 3162).
    this.onRpc(1761, this.setHuntRankList);
    this.onRpc(1762, this.setHuntRankData);
    this.onRpc(3161, this.setFarmRankData);
    this.onRpc(3162, this.setFarmRankList);
    this.onRpc(41001, this.setExchangeSucc);
    this.onRpc(41004, this.resetContestExchange);
    this.onRpc(41005, this.setDailyLoginAward);
    this.onRpc(41006, this.resetDailyLogin);
    this.onRpc(41030, this.setClearQuests);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', this.checkTipNum);
    this.onNotify('HUNT_END', this.checkTipNum);
  }

  override onInitialize() {
    super.onInitialize();
    this.data.initExchanges();
    // dailyLoginTotalDay is stored and not worked out on reading, so it must be taken again every
    // day.
    DateUtil.onDaily(this, this.checkDailyLogin);
    const { profile, itemData, featureData } = GameData;
    // A contest without a tries counter has nothing to listen to here.
    for (const { tries } of this.all) if (tries) profile.getCd(tries).onUpdate(this, this.checkTipNum);
    itemData.getDefaultItem(CONTEST_TOKEN).onUpdate(this, this.checkContestExchangeTip);
    featureData.getFeature(HUB).onUpdate(this, this.checkTipNum);
    // Gives the four tips their first values without waiting for an update.
    this.checkDailyLogin();
    this.checkContestExchangeTip();
    this.checkContestQuests();
    this.checkTipNum();
  }

  private get data() {
    return GameData.contestData;
  }

  /**
   * The login and quest checks take 0 or less to mean that no contest is on.
   */
  private get type(): number {
    return GameData.globalInfo.contestType;
  }

  /**
   * One flat list of the contests; an empty place in the table turns into an empty array and drops
   * out.
   */
  private get all() {
    return Object.values(contests).flatMap((contest) => contest ?? []);
  }

  /** Asks where the player stands among the hunters. With `open` the answer opens the info screen. */
  getHuntRankData(open = false): void {
    // Written on each call, so a later call without `open` takes back the wish of one that is
    // still waiting.
    this.data.openInfo = open;
    this.rpcOnce(REMOTE, 'getHuntRankData', [], null);
  }

  getFarmRankData(open = false): void {
    this.data.openInfo = open;
    this.rpcOnce(REMOTE, 'getFarmRankData', [], null);
  }

  /**
   * No flag is needed as with the standing: showRanks opens the list whenever this request is
   * still awaited.
   */
  getHuntRankList(): void {
    this.rpcOnce(REMOTE, 'getHuntRankList', [], null);
  }

  getFarmRankList(): void {
    this.rpcOnce(REMOTE, 'getFarmRankList', [], null);
  }

  /** The player's place in the running contest, whichever it is. */
  setStanding(standing: ContestStanding, isAwaited: boolean): void {
    const { data } = this;
    data.setStanding(standing);
    data.update();
    if (!data.openInfo) return;
    // The wish is used up even if nobody waits any more. If it stayed, a later answer that was
    // asked for without `open` would open the screen.
    data.openInfo = false;
    // Read before it is set to 0, because the command needs the old value.
    const { contestInfoFeature } = data;
    data.contestInfoFeature = 0;
    if (isAwaited) ContestInfoCmd.start(contestInfoFeature);
  }

  /** Takes a whole list, and shows it to whom still waits for it. */
  showRanks({ infoVO, itemVOs }: ContestRanks, isAwaited: boolean): void {
    this.data.setStanding(infoVO);
    // The list is replaced as a whole. A null list gives an empty one, and the screen still opens.
    this.data.rankList = (itemVOs ?? []).map((record) => {
      const item = new ContestRankItem();
      item.setData(record);
      return item;
    });
    this.data.update();
    if (isAwaited) ContestRankCmd.start();
  }

  /**
   * The request is settled before the type is compared, so it doesn't stay open when another
   * contest runs by now and the standing is dropped. The three handlers below keep the same order.
   */
  private setHuntRankData(standing: ContestStanding) {
    const isAwaited = this.answered('getHuntRankData');
    if (this.type === HUNTING) this.setStanding(standing, isAwaited);
  }

  private setFarmRankData(standing: ContestStanding) {
    const isAwaited = this.answered('getFarmRankData');
    if (this.type === FARMING) this.setStanding(standing, isAwaited);
  }

  private setHuntRankList(ranks: ContestRanks) {
    const isAwaited = this.answered('getHuntRankList');
    if (this.type === HUNTING) this.showRanks(ranks, isAwaited);
  }

  private setFarmRankList(ranks: ContestRanks) {
    const isAwaited = this.answered('getFarmRankList');
    if (this.type === FARMING) this.showRanks(ranks, isAwaited);
  }

  private checkTipNum(): void {
    CallLater.add(this, this.doCheckTipNum);
  }

  private doCheckTipNum() {
    const { featureData, areaActivityData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.CONTEST_PLAY)) return;
    // Without a current contest both become 0, and the tip ends at 0 unless some activity 0
    // competes.
    const { activity = 0, tries = 0 } = currentContest() ?? {};
    const running = areaActivityData.getAreaActivity(activity);
    const isCompeting = !!running?.isRunning() && running.stage === COMPETING;
    // A contest with a counter shows the tries left, one without shows the farm tip as a number.
    // With 3 tries left the tip is 3 in the competing stage and 0 in any other.
    const left = tries ? profile.getCd(tries).getValue() : Number(GameData.checkLocalTipTime(FARM_TIP));
    featureData.getFeature(FeatureId.CONTEST_PLAY).setTipNum(isCompeting ? left : 0);
  }

  /** The farmer goes to his farm for the contest, which is news once a day. */
  markFarmVisit(): void {
    GameData.setLocalTipTime(FARM_TIP);
    // Asked for here because the farm tip has no counter whose update would do it.
    this.checkTipNum();
  }

  /**
   * setDailyLoginAward settles this by the template's id, so awards are awaited one by one.
   */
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
    // While an activity exists the day is at least 1, so an award with loginDay 1 is due even when
    // getPassDay gives 0.
    const day = getContestActivity() ? Math.max(1, this.data.dailyLoginTotalDay) : 0;
    // Days that were missed stay due. With one award a day, on day 3 and with the first taken, the
    // second and third remain and the tip is 2.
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
    // The Set keeps an id from being listed twice if the same answer comes again.
    data.dailyLoginReceived = [...new Set([...data.dailyLoginReceived, templateId])];
    data.update();
    AwardResultView.alert({ awardList: template.awards });
    this.checkDailyLoginTip();
  }

  private resetDailyLogin() {
    // With no id received, the awards of the new contest up to today count as due again.
    this.data.dailyLoginReceived = [];
    this.checkDailyLogin();
    this.checkTipNum();
    this.getService(ContestGameService).checkContestFlipTip();
  }

  checkContestQuests(): void {
    CallLater.add(this, this.doCheckContestQuests);
  }

  private doCheckContestQuests() {
    const isDue = this.type > 0 && GameData.questsData.contestQuestsList.some((quests) => quests.isCompassable());
    // The tip is 1 or 0, not the number of quests that can be finished.
    GameData.featureData.getFeature(FeatureId.CONTEST_QUESTS).setTipNum(Number(isDue));
    this.notify('CONTEST_QUESTS_REFRESH');
  }

  private setClearQuests() {
    const { questsData } = GameData;
    for (const quests of questsData.contestQuestsList) questsData.deleteQuests(quests);
    this.checkContestQuests();
  }

  /**
   * The count isn't part of what setExchangeSucc settles by: it uses templateId alone.
   */
  contestExchange(templateId: number, count = 1): void {
    this.rpcOnce(REMOTE, 'contestExchange', [templateId, count]);
  }

  private checkContestExchangeTip(): void {
    CallLater.add(this, this.doCheckContestExchangeTip);
  }

  /** What can be had at any time is no news. */
  private doCheckContestExchangeTip() {
    // An exchange counts if it is limited, passes the limit check and its price can be paid. One
    // is enough, and more don't raise the tip above 1.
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
      // The record holds a running total, so the gain is the difference, taken before change puts
      // in the new count. From 2 to 5 with an award of 10 makes 3 gained and shows 30. Without a
      // gain no award is shown.
      const gained = record.count - exchange.count;
      exchange.change(record);
      const award = exchange.getTemplate().award!;
      if (gained > 0) AwardResultView.alert({ awardList: [{ id: award.id, num: award.num * gained }] });
    }
    // Sent even if the exchange isn't in the map, since the request is over either way.
    this.notify('CONTEST_EXCHANGE_SUCC');
    this.checkContestExchangeTip();
  }

  private resetContestExchange(resetType: number) {
    // A type without exchanges changes nothing.
    for (const exchange of this.data.exchangeTypeMap[resetType] ?? []) {
      // Counting from 0 again also keeps the next gain right: a first exchange afterwards is 1 - 0
      // and not 1 less the old total.
      exchange.change({ count: 0, exchangeTime: DateUtil.now() });
    }
    this.checkContestExchangeTip();
  }
}
