/*
 * Lets the player join award pools, hand in daily quests and take the result of a draw that closes
 * once a day at CHOOSE_END_TIME. Requests go out through rpc or rpcOnce, and the answers return by
 * numeric code to the handlers bound in onRegister. These write into
 * GameData.festivalData.fortune, tell its listeners and have the tip recounted from ready quests,
 * a waiting result and the draws left. Whether a result waits is not stored: it is worked out from
 * the times of the last joining and the last taking.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import type { Answers } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import {
  FestivalFortuneAward,
  type FestivalFortuneLog,
  FestivalFortuneQuest,
  type FestivalFortuneResult,
} from '@/model/meta/festival/FestivalFortune';
import { FortuneDraw } from '@/model/meta/festival/FortuneDraw';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { FestivalFortuneResultCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { FestivalEventService, REMOTE } from './FestivalEventService';

export interface FortuneState {
  awardList: ({ id: number } & Fields<FestivalFortuneAward>)[];
  logList: FestivalFortuneLog[] | null;
  /**
   * When a result was last taken. Left out, it is stored as 0, which lies before any draw.
   */
  lastTime?: number;
  /**
   * When a pool was last joined. Left out, it is stored as 0, a day that matches no recent draw,
   * so no result waits.
   */
  lastSelectTime?: number;
}

declare module '@/core/mvc' {
  // Keyed by message code: each type is what the handler bound to that code with onRpc receives.
  interface Answers {
    65921: FortuneState;
    65922: number; // the pool that was joined
    65923: ({ id: number } & Fields<FestivalFortuneQuest>)[];
    65924: Record<number, number> | null;
    65925: FestivalFortuneResult & { logList?: FestivalFortuneLog[] };
    65926: number; // when it was taken
  }
  interface Notifications {
    FESTIVAL_FORTUNE_GET_DATA: undefined;
    FESTIVAL_FORTUNE_GET_QUESTS: undefined;
  }
}

/**
 * The time passed since midnight, in the unit of CHOOSE_END_TIME, with which it is compared.
 */
const timeOfDay = () => DateUtil.getDailyTime(DateUtil.now());
const midnight = () => DateUtil.getDailyZero(DateUtil.now());

/** The fortune draw. */
export class FestivalFortuneService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65921, this.setFestivalFortuneData);
    this.onRpc(65922, this.setFestivalFortuneSelect);
    this.onRpc(65923, this.setFestivalFortuneQuests);
    this.onRpc(65924, this.setFestivalFortuneQuestReceive);
    this.onRpc(65925, this.setFestivalFortuneResult);
    this.onRpc(65926, (time) => {
      // Ends the wait that festivalFortuneResult checks; without this the next result could not be
      // asked for.
      this.answered('festivalFortuneReceiveAward');
      this.fortune.festivalFortuneLastTime = time;
      this.fortune.update();
      this.checkFortuneTip();
    });
    this.onActivity(AreaActivityId.FESTIVAL_FORTUNE, { start: this.renew }, 'AREA_');
  }

  override onInitialize() {
    // The closing time passes without a message from the server, so the timer has to notice it.
    DateUtil.onTimer(this, this.checkFortuneTip);
    GameData.profile.getCd(CounterId.FORTUNE_DRAWS).onUpdate(this, this.checkFortuneTip);
    super.onInitialize();
  }

  private get fortune() {
    return GameData.festivalData.fortune;
  }

  /** Its red dot counts the quests, too. */
  protected renew(): void {
    this.getFestivalFortuneData();
    this.festivalFortuneGetQuests();
  }

  /** New quests, and empty pools. */
  protected override onDaily(): void {
    // The quest list stays empty until the new one arrives, so yesterday's quests are not counted
    // meanwhile. The time of the last joining is left alone, because yesterday's result may still
    // be waiting.
    const { fortune } = this;
    fortune.fortuneQuestList = [];
    for (const pool of fortune.fortuneAwardList) {
      Object.assign(pool, { selected: false, selectNum: 0 });
      pool.update();
    }
    fortune.update();
    this.renew();
  }

  getFestivalFortuneData(): void {
    // Sent with plain rpc, so setFestivalFortuneData has no wait to end. The requests sent with
    // rpcOnce are each paired with an answered() call under the same name.
    this.rpc(REMOTE, 'getFestivalFortuneData');
  }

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
    const { festivalFortuneLastTime: taken, festivalFortuneLastSelectTime: joined } = this.fortune;
    const { CHOOSE_END_TIME } = FestivalFortuneAward;
    // The moment of the latest draw. If the closing time were 20:00, then at 21:00 this is today
    // 20:00, and at 10:00 it is yesterday 20:00.
    const last = midnight() + CHOOSE_END_TIME - (timeOfDay() >= CHOOSE_END_TIME ? 0 : DAY);
    // A result waits if the player joined on the day of that draw and has taken nothing since.
    return taken <= last && DateUtil.checkSameDay(joined, last);
  }

  checkFortuneTip(): void {
    // Deferred, so a handler may call this before it has finished its own changes.
    CallLater.add(this, this.doCheckFortuneTip);
  }

  private doCheckFortuneTip() {
    const { featureData, profile } = GameData;
    const { fortune } = this;
    const { CHOOSE_END_TIME } = FestivalFortuneAward;
    const isOver = timeOfDay() > CHOOSE_END_TIME;
    // The filter also has a side effect: judgeQuest renews the flags of every quest in the list.
    const ready = fortune.fortuneQuestList.filter((quest) => this.judgeQuest(quest, isOver)).length;
    fortune.setFlag(FortuneDraw.FLAG_QUEST, ready > 0);
    const { festivalFortuneLastTime: taken, festivalFortuneLastSelectTime: joined } = fortune;
    const last = midnight() + CHOOSE_END_TIME - (isOver ? 0 : DAY);
    const waits = DateUtil.checkSameDay(joined, last) && taken < last;
    const chances = isOver ? 0 : profile.getCd(CounterId.FORTUNE_DRAWS).getValue();
    // With 2 quests ready, one result waiting and 3 draws left the number is 2 + 1 + 3 = 6. Once
    // the closing time is past, quests and draws count 0, so at most the 1 for the result remains.
    featureData.getFeature(FeatureId.FESTIVAL_FORTUNE).setTipNum(ready + Number(waits) + chances);
  }

  /** Whether it can be handed in. */
  private judgeQuest(quest: FestivalFortuneQuest, isOver: boolean): boolean {
    const { activityData } = GameData.profile;
    const isTaken = DateUtil.isToday(this.fortune.festivalFortuneQuestsReceived[quest.id] ?? 0);
    // Either condition is enough: the time online today or the sum recharged today.
    const isMet =
      FestivalFortuneQuest.getDailyOnlineTime() >= quest.needTime || activityData.todayRecharge >= quest.needRecharge;
    // At most one of the three flags is set: taken wins over expired, and ready needs neither. An
    // unmet quest before the closing time has none of them.
    const isReady = !isTaken && !isOver && isMet;
    quest.setFlag(FestivalFortuneQuest.TAKEN, isTaken);
    quest.setFlag(FestivalFortuneQuest.EXPIRED, !isTaken && isOver);
    quest.setFlag(FestivalFortuneQuest.READY, isReady);
    return isReady;
  }

  private setFestivalFortuneData({ awardList, logList, lastTime = 0, lastSelectTime = 0 }: FortuneState) {
    const { fortune } = this;
    fortune.fortuneAwardList = refill(fortune.fortuneAwardMap, awardList, 'id', () => new FestivalFortuneAward(), {
      selected: false,
      selectNum: 0,
    });
    Object.assign(fortune, {
      fortuneLogList: logList ?? [],
      festivalFortuneLastTime: lastTime,
      festivalFortuneLastSelectTime: lastSelectTime,
    });
    for (const pool of fortune.fortuneAwardList) pool.update();
    fortune.update();
    this.checkFortuneTip();
    this.notify('FESTIVAL_FORTUNE_GET_DATA');
  }

  private setFestivalFortuneSelect(id: number) {
    // Comes before the lookup, so the wait ends even if the pool is unknown.
    this.answered('festivalFortuneSelect', id);
    const { fortune } = this;
    const pool = fortune.fortuneAwardMap[id];
    if (!pool) return;
    pool.selected = true;
    // The answer brings just the id, so the count and the time of joining are kept up on the
    // client.
    pool.selectNum++;
    pool.update();
    fortune.festivalFortuneLastSelectTime = DateUtil.now();
    fortune.update();
    TipsView.showTextTweenEffect('join_succ');
    this.checkFortuneTip();
  }

  private setFestivalFortuneQuests(list: Answers[65923]) {
    this.answered('festivalFortuneGetQuests');
    const { fortune } = this;
    // The empty map means that no quest object of the former list can be reused.
    fortune.fortuneQuestList = refill({}, list, 'id', () => new FestivalFortuneQuest());
    this.markReceived(fortune.festivalFortuneQuestsReceived);
    this.notify('FESTIVAL_FORTUNE_GET_QUESTS');
  }

  private setFestivalFortuneQuestReceive(given: Answers[65924]) {
    this.answered('festivalFortuneQuestReceive');
    // The answer replaces the whole table, and null empties it, so it has to hold the earlier
    // quests of the day as well.
    const times = given ?? {};
    this.fortune.festivalFortuneQuestsReceived = times;
    this.markReceived(times);
  }

  private markReceived(times: Record<number, number>) {
    for (const quest of this.fortune.fortuneQuestList) {
      // A quest without an entry gets time 0, which is not today, and so counts as not handed in.
      quest.isReceived = DateUtil.isToday(times[quest.id] ?? 0);
      quest.update();
    }
    // The lines show the flags.
    this.doCheckFortuneTip();
    // Follows the direct, undeferred check above, so that listeners find the new flags already
    // set.
    this.fortune.update();
  }

  private setFestivalFortuneResult({ logList, ...result }: Answers[65925]) {
    const isAwaited = this.answered('festivalFortuneResult');
    if (logList) {
      this.fortune.fortuneLogList = logList;
      this.fortune.update();
    }
    this.checkFortuneTip();
    // The result page opens just for a player who asked. An answer that nobody waits for still
    // renews the log and the tip.
    if (isAwaited) FestivalFortuneResultCmd.start(result);
  }
}
