/*
 * Keeps the client's state of two daily draws, a lucky number and a fortune pool, in step with the
 * server. The request methods only send; the handlers bound in onRegister store the answers in
 * GameData.festivalData, notify views or open windows, and have the red dots recounted where the
 * answer affects them. Whether a result waits is not stored but derived from the clock, the time
 * of the last pick and the time of the last receipt. Receipts of quests live apart, in
 * GameData.profile.festivalData, and markReceived carries them over to the quest objects.
 */
import type { Answers } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import {
  FestivalFortuneAward,
  type FestivalFortuneLog,
  FestivalFortuneQuest,
  type FestivalFortuneResult,
} from '@/model/meta/festival/FestivalFortune';
import { FestivalLuckyAward, type FestivalLuckyResult } from '@/model/meta/festival/FestivalLuckyAward';
import { LuckLists } from '@/model/meta/festival/lists/LuckLists';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import {
  FestivalFortuneResultCmd,
  FestivalLuckyAwardCmd,
  FestivalLuckyAwardProfileCmd,
  FestivalLuckyResultCmd,
} from '@/modules/activity/commands';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { DAY } from '@/utils/spans';
import { FestivalBeast } from './FestivalBeast';
import { REMOTE } from './FestivalLogins';

const FORTUNE = 1013;
const [LUCKY_FEATURE, FORTUNE_FEATURE] = [501818, 501821];
const CHANCES = 2179;

type TierRecord = { id: number } & Fields<FestivalLuckyAward>;

/**
 * Times may be absent and lists null. The handler turns these into 0 and empty lists, so a time of
 * 0 means that it has not happened.
 */
export interface LuckyState {
  lotteryNums?: number[] | null;
  selectNums: number[] | null;
  lastSelectNums: number[] | null;
  selectTime?: number;
  lastReceiveTime?: number;
  awardList: TierRecord[] | null;
}

export interface FortuneState {
  awardList: ({ id: number } & Fields<FestivalFortuneAward>)[];
  logList: FestivalFortuneLog[] | null;
  lastTime?: number;
  lastSelectTime?: number;
}

/**
 * Merges into the interfaces of the mvc module, which is why types such as Answers[65902] can be
 * used for the handlers' parameters below.
 */
declare module '@/core/mvc' {
  interface Answers {
    65901: LuckyState;
    65902: { selectNums: number[]; selectTime: number };
    65903: number[] | null; // the digits so far
    65904: TierRecord[] | null;
    65905: FestivalLuckyResult;
    65906: number; // when it was taken
    65907: { rightNum?: number; page: number; profileList: string[] | null; total?: number };
    65921: FortuneState;
    65922: number; // the pool that was joined
    65923: ({ id: number } & Fields<FestivalFortuneQuest>)[];
    65924: Record<number, number> | null;
    65925: FestivalFortuneResult & { logList?: FestivalFortuneLog[] };
    65926: number; // when it was taken
  }
  interface Notifications {
    FESTIVAL_LUCKY_GET_DATA: undefined;
    FESTIVAL_LUCKY_SELECT_NUM: undefined;
    FESTIVAL_LUCKY_GET_LOTTERY_DATA: undefined;
    FESTIVAL_LUCKY_OPEN_AWARD_PROFILE_VIEW: undefined;
    FESTIVAL_LUCKY_ONDAILY: undefined;
    FESTIVAL_FORTUNE_GET_DATA: undefined;
    FESTIVAL_FORTUNE_GET_QUESTS: undefined;
  }
}

/**
 * An offset from midnight, to be compared with the daily constants. The sum of midnight() and such
 * a constant is a full timestamp, to be compared with the stored times.
 */
const timeOfDay = () => DateUtil.getDailyTime(DateUtil.now());
const midnight = () => DateUtil.getDailyZero(DateUtil.now());

/** The lucky number, and the fortune draw. Its codes begin at 65901. */
export abstract class FestivalLuck extends FestivalBeast {
  override onRegister() {
    super.onRegister();
    this.onRpc(65901, this.setFestivalLuckyData);
    this.onRpc(65902, this.setFestivalLuckySelectNum);
    this.onRpc(65903, this.setFestivalLuckyLotteryNum);
    // The tiers are stored before the window opens, so that it finds them in place.
    this.onRpc(65904, (list) => {
      this.answered('getFestivalLuckyAwardList');
      this.setFestivalLuckyAwardListData(list);
      FestivalLuckyAwardCmd.start();
    });
    this.onRpc(65905, (result) => {
      this.answered('getFestivalLuckyResult');
      FestivalLuckyResultCmd.start(result);
    });
    this.onRpc(65906, (time) => {
      this.answered('receiveFestivalLucky');
      GameData.festivalData.luckyLastReceiveTime = time;
      this.checkFestivalLuckyTip();
    });
    this.onRpc(65907, this.setFestivalLuckyAwardProfile);
    this.onRpc(65921, this.setFestivalFortuneData);
    this.onRpc(65922, this.setFestivalFortuneSelect);
    this.onRpc(65923, this.setFestivalFortuneQuests);
    this.onRpc(65924, this.setFestivalFortuneQuestReceive);
    this.onRpc(65925, this.setFestivalFortuneResult);
    this.onRpc(65926, (time) => {
      this.answered('festivalFortuneReceiveAward');
      GameData.festivalData.festivalFortuneLastTime = time;
      GameData.festivalData.update();
      this.checkFortuneTip();
    });
    // The start of an area activity with another id is ignored.
    this.onNotify('AREA_ACTIVITY_START', ({ data: { id } }) => id === FORTUNE && this.renewFortune());
  }

  override onInitialize() {
    super.onInitialize();
    this.getFestivalLuckyData();
    this.renewFortune();
  }

  /**
   * Uses plain rpc, so its handler has no answered call. Each rpcOnce in this class is paired with
   * an answered call under the same name in its handler; a new one needs that pair, too.
   */
  getFestivalLuckyData(): void {
    this.rpc(REMOTE, 'getFestivalLuckyData');
  }

  /**
   * The digits are copied, so a caller that goes on editing its array does not change the request.
   */
  festivalLuckySelectNum(nums: readonly number[]): void {
    this.rpcOnce(REMOTE, 'festivalLuckySelectNum', [[...nums]], 'nums');
  }

  getFestivalLuckyLotteryNum(): void {
    this.rpcOnce(REMOTE, 'getFestivalLuckyLotteryNum');
  }

  getFestivalLuckyAwardList(): void {
    this.rpcOnce(REMOTE, 'getFestivalLuckyAwardList');
  }

  getFestivalLuckyAwardProfile(rightNum: number, page: number): void {
    this.rpcOnce(REMOTE, 'getFestivalLuckyAwardProfile', [rightNum, page]);
  }

  /** Not while an earlier result is still being taken. */
  getFestivalLuckyResult(): void {
    if (!this.isAsked('receiveFestivalLucky')) this.rpcOnce(REMOTE, 'getFestivalLuckyResult');
  }

  receiveFestivalLucky(): void {
    this.rpcOnce(REMOTE, 'receiveFestivalLucky');
  }

  /** A result waits: today's from the last digit on, yesterday's until today's first one. */
  hasLuckyResult(): boolean {
    const { luckyLastReceiveTime: taken, luckySelectTime: picked } = GameData.festivalData;
    const { FIRST_NUM_TIME, AWARD_TIME } = FestivalLuckyAward;
    // Once the first digit is due, only today's pick matters. A receipt up to FIRST_NUM_TIME was
    // for yesterday's result and so does not hide today's. Between the first digit and AWARD_TIME
    // nothing waits.
    if (timeOfDay() > FIRST_NUM_TIME) {
      return taken <= midnight() + FIRST_NUM_TIME && DateUtil.isToday(picked) && timeOfDay() >= AWARD_TIME;
    }
    // Yesterday's award moment. If AWARD_TIME were 21:00, then on Wednesday morning this is
    // Tuesday 21:00: a pick made on Tuesday waits as long as the last receipt is not later than
    // that, and a receipt on Wednesday at 08:00 ends it.
    const last = midnight() - DAY + AWARD_TIME;
    return taken <= last && DateUtil.checkSameDay(picked, last);
  }

  checkFestivalLuckyTip(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalLuckyTip);
  }

  /** Another day: today's digits are yesterday's. */
  onDailyFestivalLucky(): void {
    const { festivalData } = GameData;
    // The new values are all worked out before the first is assigned, so lastLuckySelectNums gets
    // the old digits and not the fresh empty list. luckySelectTime is left alone, because
    // hasLuckyResult needs it to find yesterday's pick.
    Object.assign(festivalData, {
      luckyAwardList: [],
      luckyAwardMap: {},
      luckyLotteryNums: [],
      lastLuckySelectNums: festivalData.luckySelectNums,
      luckySelectNums: [],
    });
    this.notify('FESTIVAL_LUCKY_ONDAILY');
    this.getFestivalLuckyData();
  }

  /**
   * Sets the dot to 0 or 1 and never 2: the first part requires that there is no pick today, the
   * second that there is one. While the feature is closed the dot is not touched.
   */
  private doCheckFestivalLuckyTip() {
    const { featureData, festivalData } = GameData;
    if (!featureData.isFeatureOpen(LUCKY_FEATURE)) return;
    const { CHOOSE_END_TIME, AWARD_TIME } = FestivalLuckyAward;
    const hasPicked = DateUtil.isToday(festivalData.luckySelectTime);
    const canPick = timeOfDay() < CHOOSE_END_TIME && !hasPicked;
    // Who took yesterday's result this morning has still to take today's.
    const isTaken = festivalData.luckyLastReceiveTime > midnight() + AWARD_TIME;
    const waits = timeOfDay() > AWARD_TIME && hasPicked && !isTaken;
    featureData.getFeature(LUCKY_FEATURE).setTipNum(Number(canPick) + Number(waits));
  }

  private setFestivalLuckyData(state: LuckyState) {
    Object.assign(GameData.festivalData, {
      luckyLotteryNums: state.lotteryNums ?? [],
      luckySelectNums: state.selectNums ?? [],
      lastLuckySelectNums: state.lastSelectNums ?? [],
      luckySelectTime: state.selectTime ?? 0,
      luckyLastReceiveTime: state.lastReceiveTime ?? 0,
    });
    // Runs after the digits and times are replaced, but merges into the tiers that are already
    // there instead of replacing them.
    this.setFestivalLuckyAwardListData(state.awardList);
    this.notify('FESTIVAL_LUCKY_GET_DATA');
    this.checkFestivalLuckyTip();
  }

  /**
   * Merges by id: a known tier keeps its object and its place in the list, and a new one enters
   * both list and map, which have to stay in step. Tiers that the answer leaves out remain, and
   * null changes nothing.
   */
  private setFestivalLuckyAwardListData(list: readonly TierRecord[] | null) {
    const { luckyAwardList, luckyAwardMap } = GameData.festivalData;
    for (const record of list ?? []) {
      const tier = luckyAwardMap[record.id] ?? new FestivalLuckyAward();
      if (!luckyAwardMap[record.id]) luckyAwardList.push(tier);
      luckyAwardMap[record.id] = tier;
      tier.setData<FestivalLuckyAward>(record);
    }
  }

  /**
   * Takes digits and time from the answer and not from the request. The time is what ends the
   * dot's call to pick for today.
   */
  private setFestivalLuckySelectNum({ selectNums, selectTime }: Answers[65902]) {
    this.answered('festivalLuckySelectNum');
    Object.assign(GameData.festivalData, { luckySelectNums: selectNums, luckySelectTime: selectTime });
    this.notify('FESTIVAL_LUCKY_SELECT_NUM');
    this.checkFestivalLuckyTip();
  }

  /**
   * Each answer carries all digits drawn up to then, so it replaces the list and is not appended
   * to it.
   */
  private setFestivalLuckyLotteryNum(nums: number[] | null) {
    this.answered('getFestivalLuckyLotteryNum');
    GameData.festivalData.luckyLotteryNums = nums ?? [];
    this.notify('FESTIVAL_LUCKY_GET_LOTTERY_DATA');
  }

  /**
   * An answer without rightNum stands for the tier with 0 right, and the same number goes to
   * answered. Pages are kept by their number, so page 2 does not displace page 1. A page for a
   * tier that is not loaded is dropped.
   */
  private setFestivalLuckyAwardProfile({ rightNum = 0, page, profileList, total = 0 }: Answers[65907]) {
    this.answered('getFestivalLuckyAwardProfile', rightNum);
    const tier = GameData.festivalData.getLuckyAwardByRightNum(rightNum);
    if (!tier) return;
    tier.profileMap[page] = profileList ?? [];
    Object.assign(tier, { total, currPage: page });
    // Further pages are asked for by the open list, which the player may have closed meanwhile.
    if (page === 1) FestivalLuckyAwardProfileCmd.start(tier);
    this.notify('FESTIVAL_LUCKY_OPEN_AWARD_PROFILE_VIEW');
  }

  getFestivalFortuneData(): void {
    this.rpc(REMOTE, 'getFestivalFortuneData');
  }

  /**
   * Nothing is marked yet. The pool changes only when code 65922 arrives, so a request that gets
   * no such answer leaves it as it was.
   */
  festivalFortuneSelect({ id }: FestivalFortuneAward): void {
    this.rpcOnce(REMOTE, 'festivalFortuneSelect', [id]);
  }

  festivalFortuneGetQuests(): void {
    this.rpcOnce(REMOTE, 'festivalFortuneGetQuests');
  }

  festivalFortuneQuestReceive(id: number): void {
    this.rpcOnce(REMOTE, 'festivalFortuneQuestReceive', [id]);
  }

  /** Not while an earlier result is still being taken. */
  festivalFortuneResult(): void {
    if (!this.isAsked('festivalFortuneReceiveAward')) this.rpcOnce(REMOTE, 'festivalFortuneResult');
  }

  festivalFortuneReceiveAward(): void {
    this.rpcOnce(REMOTE, 'festivalFortuneReceiveAward');
  }

  /** A result waits: today's from the draw on, yesterday's until then. */
  hasFortuneResult(): boolean {
    const { festivalFortuneLastTime: taken, festivalFortuneLastSelectTime: joined } = GameData.festivalData;
    const { CHOOSE_END_TIME } = FestivalFortuneAward;
    // The latest draw moment. If the pools closed at 21:00, this is Tuesday 21:00 for Wednesday at
    // 20:00, and Wednesday 21:00 from Wednesday at 21:00 on. The result waits if the player joined
    // on that day and has taken nothing since.
    const last = midnight() + CHOOSE_END_TIME - (timeOfDay() >= CHOOSE_END_TIME ? 0 : DAY);
    return taken <= last && DateUtil.checkSameDay(joined, last);
  }

  checkFortuneTip(): void {
    GameUtil.addCallLater(this, this.doCheckFortuneTip);
  }

  /** Another day, with new quests and empty pools. */
  onDailyFestivalFortune(): void {
    // Resets before asking, so the views do not show yesterday's quests and joins until the
    // answers come. The pool objects themselves stay and only lose their joins.
    const { festivalData } = GameData;
    festivalData.fortuneQuestList = [];
    for (const pool of festivalData.fortuneAwardList) {
      Object.assign(pool, { selected: false, selectNum: 0 });
      pool.update();
    }
    festivalData.update();
    this.renewFortune();
  }

  /** Its red dot counts the quests, too. */
  private renewFortune() {
    this.getFestivalFortuneData();
    this.festivalFortuneGetQuests();
  }

  /**
   * Does more than count: judgeQuest also sets the flags of each quest it is given. It has to run
   * again whenever quests, receipts or the time of day change what can be handed in.
   */
  private doCheckFortuneTip() {
    const { featureData, festivalData, profile } = GameData;
    const { CHOOSE_END_TIME } = FestivalFortuneAward;
    const isOver = timeOfDay() > CHOOSE_END_TIME;
    const ready = festivalData.fortuneQuestList.filter((quest) => this.judgeQuest(quest, isOver)).length;
    festivalData.setFlag(LuckLists.FLAG_FORTUNE_QUEST, ready > 0);
    const { festivalFortuneLastTime: taken, festivalFortuneLastSelectTime: joined } = festivalData;
    const last = midnight() + CHOOSE_END_TIME - (isOver ? 0 : DAY);
    const waits = DateUtil.checkSameDay(joined, last) && taken < last;
    const chances = isOver ? 0 : profile.getCd(CHANCES).getValue();
    // At noon, with one quest ready, no result and one chance left, the dot is 1 + 0 + 1 = 2.
    // After the close no quest is ready and chances count as 0, so at most 1 remains, for the
    // result.
    featureData.getFeature(FORTUNE_FEATURE).setTipNum(ready + Number(waits) + chances);
  }

  /** Whether it can be handed in. */
  private judgeQuest(quest: FestivalFortuneQuest, isOver: boolean): boolean {
    // This is the festivalData of the profile, which holds the receipt times by quest id, and not
    // GameData.festivalData, which holds the quests.
    const { festivalData, activityData } = GameData.profile;
    const isTaken = DateUtil.isToday(festivalData.festivalFortuneQuestsReceived[quest.id] ?? 0);
    // Either one is enough: the time online today or the amount recharged today.
    const isMet =
      FestivalFortuneQuest.getDailyOnlineTime() >= quest.needTime || activityData.todayRecharge >= quest.needRecharge;
    const isReady = !isTaken && !isOver && isMet;
    // At most one of the three flags is set. A quest that is still open but whose condition is not
    // met has none.
    quest.setFlag(FestivalFortuneQuest.TAKEN, isTaken);
    quest.setFlag(FestivalFortuneQuest.EXPIRED, !isTaken && isOver);
    quest.setFlag(FestivalFortuneQuest.READY, isReady);
    return isReady;
  }

  private setFestivalFortuneData({ awardList, logList, lastTime = 0, lastSelectTime = 0 }: FortuneState) {
    const { festivalData } = GameData;
    // The answer may leave out selected and selectNum for a pool nobody has joined, so refill gets
    // them as defaults. Without these, a pool joined yesterday would keep its old mark and number.
    festivalData.fortuneAwardList = refill(
      festivalData.fortuneAwardMap,
      awardList,
      'id',
      () => new FestivalFortuneAward(),
      { selected: false, selectNum: 0 },
    );
    Object.assign(festivalData, {
      fortuneLogList: logList ?? [],
      lastGetFortuneTime: DateUtil.now(),
      festivalFortuneLastTime: lastTime,
      festivalFortuneLastSelectTime: lastSelectTime,
    });
    for (const pool of festivalData.fortuneAwardList) pool.update();
    festivalData.update();
    this.checkFortuneTip();
    this.notify('FESTIVAL_FORTUNE_GET_DATA');
  }

  /**
   * The answer names just the pool, so the rest is worked out here: a selectNum of 86 becomes 87,
   * and the time of joining is the current time. The next full state overwrites both. An unknown
   * pool changes nothing and shows no effect.
   */
  private setFestivalFortuneSelect(id: number) {
    this.answered('festivalFortuneSelect', id);
    const { festivalData } = GameData;
    const pool = festivalData.fortuneAwardMap[id];
    if (!pool) return;
    pool.selected = true;
    pool.selectNum++;
    pool.update();
    festivalData.festivalFortuneLastSelectTime = DateUtil.now();
    festivalData.update();
    TipsView.showTextTweenEffect(AssetsUtil.getTextEffectUrl('join_succ'), 'text_normal_bomb');
    this.checkFortuneTip();
  }

  private setFestivalFortuneQuests(list: Answers[65923]) {
    this.answered('festivalFortuneGetQuests');
    const { festivalData, profile } = GameData;
    // Refilled from an empty map, so these are new objects without marks. markReceived sets the
    // marks before the views are notified.
    festivalData.fortuneQuestList = refill({}, list, 'id', () => new FestivalFortuneQuest());
    this.markReceived(profile.festivalData.festivalFortuneQuestsReceived);
    this.notify('FESTIVAL_FORTUNE_GET_QUESTS');
  }

  private setFestivalFortuneQuestReceive(given: Answers[65924]) {
    this.answered('festivalFortuneQuestReceive');
    const times = given ?? {};
    // Has to be stored before markReceived, because judgeQuest reads the receipts from the
    // profile. The answer replaces the whole record and is not added to it, so null leaves no
    // quest received.
    GameData.profile.festivalData.festivalFortuneQuestsReceived = times;
    this.markReceived(times);
  }

  private markReceived(times: Record<number, number>) {
    for (const quest of GameData.festivalData.fortuneQuestList) {
      // A receipt counts only on its own day. A quest without an entry gets the time 0, which is
      // not today.
      quest.isReceived = DateUtil.isToday(times[quest.id] ?? 0);
      quest.update();
    }
    // The lines show the flags.
    this.doCheckFortuneTip();
    // Comes after the flags are set. That is also why doCheckFortuneTip is called directly here:
    // checkFortuneTip would put them off, and the lines would be drawn with old flags.
    GameData.festivalData.update();
  }

  /**
   * The log is split off for the shared state, and only the rest goes to the result window. An
   * answer without a log leaves the present one in place.
   */
  private setFestivalFortuneResult({ logList, ...result }: Answers[65925]) {
    this.answered('festivalFortuneResult');
    if (logList) {
      GameData.festivalData.fortuneLogList = logList;
      GameData.festivalData.update();
    }
    this.checkFortuneTip();
    FestivalFortuneResultCmd.start(result);
  }
}
