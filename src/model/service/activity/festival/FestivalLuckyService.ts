/*
 * Runs the lucky number on the client. Requests go out, and the handlers bound in onRegister write
 * the answers to GameData.festivalData.luckyNumber, notify the views and schedule a recount of the
 * red dot where picks or receipts changed. The same full load serves renew, the start of the
 * activity and a new day. Windows open only for answers that were asked for; any other answer just
 * updates the data.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Answers } from '@/core/mvc';
import { FestivalLuckyAward, type FestivalLuckyResult } from '@/model/meta/festival/FestivalLuckyAward';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import {
  FestivalLuckyAwardCmd,
  FestivalLuckyAwardProfileCmd,
  FestivalLuckyResultCmd,
} from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { FestivalEventService, REMOTE } from './FestivalEventService';

type TierRecord = { id: number } & Fields<FestivalLuckyAward>;

/**
 * The lists can be null and the times absent, which setFestivalLuckyData reads as empty and 0.
 */
export interface LuckyState {
  lotteryNums?: number[] | null;
  selectNums: number[] | null;
  lastSelectNums: number[] | null;
  selectTime?: number;
  lastReceiveTime?: number;
  awardList: TierRecord[] | null;
}

declare module '@/core/mvc' {
  interface Answers {
    65901: LuckyState;
    65902: { selectNums: number[]; selectTime: number };
    65903: number[] | null; // the digits so far
    65904: TierRecord[] | null;
    65905: FestivalLuckyResult;
    65906: number; // when it was taken
    65907: { rightNum?: number; page: number; profileList: string[] | null; total?: number };
  }
  interface Notifications {
    FESTIVAL_LUCKY_GET_DATA: undefined;
    FESTIVAL_LUCKY_SELECT_NUM: undefined;
    FESTIVAL_LUCKY_GET_LOTTERY_DATA: undefined;
    FESTIVAL_LUCKY_OPEN_AWARD_PROFILE_VIEW: undefined;
    FESTIVAL_LUCKY_ONDAILY: undefined;
  }
}

/**
 * Counts from midnight, like the constants of FestivalLuckyAward. Add midnight() to such a
 * constant before comparing it with a stored time.
 */
const timeOfDay = () => DateUtil.getDailyTime(DateUtil.now());
const midnight = () => DateUtil.getDailyZero(DateUtil.now());

/** The lucky number: the player picks three digits a day. */
export class FestivalLuckyService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65901, this.setFestivalLuckyData);
    this.onRpc(65902, this.setFestivalLuckySelectNum);
    this.onRpc(65903, this.setFestivalLuckyLotteryNum);
    this.onRpc(65904, (list) => {
      // The tiers are stored in either case, and first, so the window opens on current data. Only
      // the opening depends on the request.
      const isAwaited = this.answered('getFestivalLuckyAwardList');
      this.setFestivalLuckyAwardListData(list);
      if (isAwaited) FestivalLuckyAwardCmd.start();
    });
    this.onRpc(65905, (result) => {
      if (this.answered('getFestivalLuckyResult')) FestivalLuckyResultCmd.start(result);
    });
    this.onRpc(65906, (time) => {
      this.answered('receiveFestivalLucky');
      this.lucky.luckyLastReceiveTime = time;
      this.checkFestivalLuckyTip();
    });
    this.onRpc(65907, this.setFestivalLuckyAwardProfile);
    this.onActivity(ActivityId.FESTIVAL_LUCKY, { start: this.getFestivalLuckyData });
  }

  override onInitialize() {
    // Both parts of the dot depend on the time of day, so it has to be recounted even when no
    // answer comes in.
    DateUtil.onTimer(this, this.checkFestivalLuckyTip);
    super.onInitialize();
  }

  private get lucky() {
    return GameData.festivalData.luckyNumber;
  }

  protected renew(): void {
    this.getFestivalLuckyData();
  }

  /** Today's digits are yesterday's. */
  protected override onDaily(): void {
    // The argument is built before setData runs, so today's digits are still there to be handed on
    // as yesterday's. The pick time stays, since yesterday's result is found by it.
    this.lucky.setData({
      luckyAwardList: [],
      luckyAwardMap: {},
      luckyLotteryNums: [],
      lastLuckySelectNums: this.lucky.luckySelectNums,
      luckySelectNums: [],
    });
    this.notify('FESTIVAL_LUCKY_ONDAILY');
    this.getFestivalLuckyData();
  }

  getFestivalLuckyData(): void {
    this.rpc(REMOTE, 'getFestivalLuckyData');
  }

  /**
   * A second pick may go out before the first is answered, so the handler tells the answers apart
   * by their digits. The array is copied, and later edits by the caller do not reach the request.
   */
  festivalLuckySelectNum(nums: readonly number[]): void {
    this.rpcLast(REMOTE, 'festivalLuckySelectNum', [[...nums]]);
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
    const { luckyLastReceiveTime: taken, luckySelectTime: picked } = this.lucky;
    const { FIRST_NUM_TIME, AWARD_TIME } = FestivalLuckyAward;
    // From the first digit on, yesterday's result no longer counts. A receipt earlier in the day
    // belonged to it, so it does not stand in the way of today's, which waits from AWARD_TIME.
    if (timeOfDay() > FIRST_NUM_TIME) {
      return taken <= midnight() + FIRST_NUM_TIME && DateUtil.isToday(picked) && timeOfDay() >= AWARD_TIME;
    }
    const last = midnight() - DAY + AWARD_TIME;
    // If AWARD_TIME were 21:00, a pick on Tuesday with the last receipt on Monday at 22:00 still
    // waits on Wednesday morning. After a receipt on Wednesday at 08:00 it does not.
    return taken <= last && DateUtil.checkSameDay(picked, last);
  }

  checkFestivalLuckyTip(): void {
    CallLater.add(this, this.doCheckFestivalLuckyTip);
  }

  /**
   * The two parts exclude each other, as one requires a pick today and the other requires none, so
   * the dot shows 0 or 1.
   */
  private doCheckFestivalLuckyTip() {
    const { featureData } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.FESTIVAL_LUCKY)) return;
    const { CHOOSE_END_TIME, AWARD_TIME } = FestivalLuckyAward;
    const hasPicked = DateUtil.isToday(this.lucky.luckySelectTime);
    const canPick = timeOfDay() < CHOOSE_END_TIME && !hasPicked;
    // Who took yesterday's result this morning has still to take today's.
    const isTaken = this.lucky.luckyLastReceiveTime > midnight() + AWARD_TIME;
    const waits = timeOfDay() > AWARD_TIME && hasPicked && !isTaken;
    featureData.getFeature(FeatureId.FESTIVAL_LUCKY).setTipNum(Number(canPick) + Number(waits));
  }

  private setFestivalLuckyData(state: LuckyState) {
    this.lucky.setData({
      luckyLotteryNums: state.lotteryNums ?? [],
      luckySelectNums: state.selectNums ?? [],
      lastLuckySelectNums: state.lastSelectNums ?? [],
      luckySelectTime: state.selectTime ?? 0,
      luckyLastReceiveTime: state.lastReceiveTime ?? 0,
    });
    this.setFestivalLuckyAwardListData(state.awardList);
    this.notify('FESTIVAL_LUCKY_GET_DATA');
    this.checkFestivalLuckyTip();
  }

  /**
   * Known tiers are updated in place and new ones are added to list and map together. Nothing is
   * removed here; onDaily does that by putting in an empty list and map.
   */
  private setFestivalLuckyAwardListData(list: readonly TierRecord[] | null) {
    const { luckyAwardList, luckyAwardMap } = this.lucky;
    for (const record of list ?? []) {
      const tier = luckyAwardMap[record.id] ?? new FestivalLuckyAward();
      if (!luckyAwardMap[record.id]) luckyAwardList.push(tier);
      luckyAwardMap[record.id] = tier;
      tier.setData<FestivalLuckyAward>(record);
    }
  }

  private setFestivalLuckySelectNum({ selectNums, selectTime }: Answers[65902]) {
    // Compared as text, because two separate arrays are never equal by ===. [3, 8, 0] gives 3,8,0
    // on both sides, while a pick of [3, 8, 1] does not match.
    this.answeredUpTo('festivalLuckySelectNum', ([nums]) => `${nums}` === `${selectNums}`);
    this.lucky.setData({ luckySelectNums: selectNums, luckySelectTime: selectTime });
    this.notify('FESTIVAL_LUCKY_SELECT_NUM');
    this.checkFestivalLuckyTip();
  }

  /**
   * Replaces the digits, since each answer lists all that are drawn so far. The dot is not
   * recounted, as it does not depend on them.
   */
  private setFestivalLuckyLotteryNum(nums: number[] | null) {
    this.answered('getFestivalLuckyLotteryNum');
    this.lucky.luckyLotteryNums = nums ?? [];
    this.notify('FESTIVAL_LUCKY_GET_LOTTERY_DATA');
  }

  private setFestivalLuckyAwardProfile({ rightNum = 0, page, profileList, total = 0 }: Answers[65907]) {
    // Settled before the tier is looked up, so the request is closed even when the tier is unknown
    // and the page is dropped. Without rightNum the answer is for the tier with 0 right.
    const isAwaited = this.answered('getFestivalLuckyAwardProfile', rightNum);
    const tier = this.lucky.getLuckyAwardByRightNum(rightNum);
    if (!tier) return;
    tier.profileMap[page] = profileList ?? [];
    Object.assign(tier, { total, currPage: page });
    // Further pages are asked for by the open list, which the player may have closed meanwhile.
    if (page === 1 && isAwaited) FestivalLuckyAwardProfileCmd.start(tier);
    this.notify('FESTIVAL_LUCKY_OPEN_AWARD_PROFILE_VIEW');
  }
}
