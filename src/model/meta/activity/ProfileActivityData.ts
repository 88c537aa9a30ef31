import { GameConfig } from '@/conf/GameConfig';
import { CircleExchanges } from '@/model/meta/circle/CircleExchanges';
import { CircleFavor } from '@/model/meta/circle/CircleFavor';
import { DailyQuestions } from '@/model/meta/circle/DailyQuestions';
import { LotteryRebates } from '@/model/meta/circle/LotteryRebates';
import { fill } from '@/model/meta/fill';
import type { ApexPrompt } from '@/model/meta/tournament/ApexData';
import { type Fields, Updater } from '@/model/meta/Updater';
import { Bank } from './Bank';
import { ContinuousRecharge } from './ContinuousRecharge';
import { DailyDealGift } from './DailyDealGift';
import { DailyLottery } from './DailyLottery';
import { DayEvent, dayRules } from './DayEvent';
import { Feasts } from './Feasts';
import { FortuneCat } from './FortuneCat';
import { MergeGifts } from './MergeGifts';
import { MergeLogin } from './MergeLogin';
import { MergeLottery } from './MergeLottery';
import { MergeRecharge } from './MergeRecharge';
import { MonsterData } from './MonsterData';
import { OpenWeaponExchanges } from './OpenWeaponExchanges';
import { Questionnaire } from './Questionnaire';
import { SevenDayLogin } from './SevenDayLogin';
import { Snapshot } from './Snapshot';
import { Swop } from './Swop';
import { mergeSwopRules, openSwopRules, type SwopHelpRecord } from './swopRules';
import { TodayFirstRecharge } from './TodayFirstRecharge';
import { TowerExchanges } from './TowerExchanges';

type Period = 'today' | 'week' | 'month';
type SnapshotFields = `${Period}${'OpenDay' | 'LoginlLevel' | 'VipLevel' | 'DataRefreshTime'}`;

type Events = Bank &
  CircleExchanges &
  CircleFavor &
  ContinuousRecharge &
  DailyLottery &
  DailyQuestions &
  Feasts &
  FortuneCat &
  LotteryRebates &
  MergeGifts &
  MergeLogin &
  MergeLottery &
  MergeRecharge &
  OpenWeaponExchanges &
  Questionnaire &
  SevenDayLogin &
  TowerExchanges;

/** What isn't a record of a single event. */
type Common = {
  [Name in keyof ProfileActivityData as ProfileActivityData[Name] extends Updater
    ? never
    : Name]: ProfileActivityData[Name];
};

/** What comes with the player: the fields of all events in one, and under names of their own snapshots and what is there twice. */
export interface ActivityRecord extends Fields<Common>, Fields<Events>, Partial<Record<SnapshotFields, number>> {
  mergeFiveDaysGiftReceived?: number[];
  mergeFiveDaysAwardReceiveds?: number[];
  sevenDaysGiftReceived?: number[];
  sevenDaysAwardReceiveds?: number[];
  todayMergeSwopWordCount?: number;
  mergeSwopWordClearTime?: number;
  mergeSwopGiftReceiveTime?: number;
  mergeSwopAwardMap?: Record<number, number>;
  mergeSwopHelpRecordList?: SwopHelpRecord[] | null;
  lastHelpMergeSwopTime?: number;
  todaySwopWordCount?: number;
  swopWordClearTime?: number;
  swopGiftReceiveTime?: number;
  openSwopAwardMap?: Record<number, number>;
  openSwopHelpRecordList?: SwopHelpRecord[] | null;
  lastHelpOpenSwopTime?: number;
}

/** The player's own records of activities. The activities themselves are in `GameData.activityData`. */
export class ProfileActivityData extends Updater {
  /** Fights for three players whose opening was announced, and when such a team was last called for. */
  ejectedTeamPoints: number[] = [];
  lastTeamPointDalaoTime = 0;
  demonEnterList: number[] = [];
  /** News of the player's teams in the apex tournament. */
  apexPromptList: ApexPrompt[] = [];
  /** NT$ paid today and in all. */
  todayRecharge = 0;
  totalRecharge = 0;
  todayRechargeRefreshTime = 0;
  /** Jade. */
  todayConsume = 0;
  todayConsumeRefreshTime = 0;

  readonly today = new Snapshot();
  readonly week = new Snapshot();
  readonly month = new Snapshot();

  todayFirstRechargeReceives: number[] = [];
  todayFirstRechargeMap: Record<number, TodayFirstRecharge> = {};

  /** The award of the treasure map was taken. */
  openTreasureReceived = false;
  /** Awards for what was paid on a day of the opening weeks. */
  openRechargeReceived: number[] = [];
  /** What the player has at the present stage of the revel's rank. */
  revelScore = 0;

  /** The circle's login gifts that were taken. */
  threeLoginGiftReceiveds: number[] = [];

  readonly monsterData = new MonsterData();

  /** The swap of blessings after a merge, and on a new server. */
  readonly mergeSwop = new Swop(mergeSwopRules);
  readonly openSwop = new Swop(openSwopRules);
  /** Five days after a merge. */
  readonly fiveDays = new DayEvent(dayRules.five);
  /** A new player's seven days, and their kind; 0: they are over. */
  readonly sevenDays = new DayEvent(dayRules.seven);
  sevenDaysType = 0;

  readonly bank = new Bank();
  readonly circleExchanges = new CircleExchanges();
  readonly circleFavor = new CircleFavor();
  readonly continuousRecharge = new ContinuousRecharge();
  readonly dailyLottery = new DailyLottery();
  readonly dailyQuestions = new DailyQuestions();
  readonly feasts = new Feasts();
  readonly fortuneCat = new FortuneCat();
  readonly lotteryRebates = new LotteryRebates();
  readonly mergeGifts = new MergeGifts();
  readonly mergeLogin = new MergeLogin();
  readonly mergeLottery = new MergeLottery();
  readonly mergeRecharge = new MergeRecharge();
  readonly openWeaponExchanges = new OpenWeaponExchanges();
  readonly questionnaire = new Questionnaire();
  readonly sevenDayLogin = new SevenDayLogin();
  readonly towerExchanges = new TowerExchanges();

  get dailyDealGiftList(): DailyDealGift[] {
    return GameConfig.getSheetList('dailyDealGift', 'id').map(({ id }) => new DailyDealGift(id));
  }

  get allDailyDealGiftBought(): boolean {
    return this.dailyDealGiftList.every((gift) => !gift.isLeft());
  }

  /** They are sold together while the player has bought none of them for money. */
  canBuyAllDailyDealGift(): boolean {
    const priced = this.dailyDealGiftList.filter((gift) => !gift.isFree());
    return priced.length > 0 && priced.every((gift) => !gift.getShopItem()?.realBought);
  }

  getTodayFirstRechargeList(): TodayFirstRecharge[] {
    return Object.values(this.todayFirstRechargeMap);
  }

  /** Brings the awards of the day up to what was paid and taken. */
  setTodayRechargeList(): void {
    for (const { id: templateId, grade } of GameConfig.getSheetList('todayFirstRecharge', 'id')) {
      const entry = (this.todayFirstRechargeMap[templateId] ??= new TodayFirstRecharge());
      const received = this.todayFirstRechargeReceives.includes(templateId);
      const available = !received && this.todayRecharge > 0 && this.todayRecharge >= grade;
      entry.change({ templateId, received, available });
    }
  }

  override setData(record: ActivityRecord): void {
    super.setData(record);
    if (!record) return;
    for (const event of this.withPlayer) event.setData(record);
    for (const period of ['today', 'week', 'month'] as const) {
      fill(this[period], record, {
        time: `${period}DataRefreshTime`,
        openDay: `${period}OpenDay`,
        level: `${period}LoginlLevel`,
        vip: `${period}VipLevel`,
      });
    }
    fill(this.fiveDays, record, { bought: 'mergeFiveDaysGiftReceived', taken: 'mergeFiveDaysAwardReceiveds' });
    fill(this.sevenDays, record, { bought: 'sevenDaysGiftReceived', taken: 'sevenDaysAwardReceiveds' });
    fill(this.mergeSwop, record, {
      wishes: 'todayMergeSwopWordCount',
      clearTime: 'mergeSwopWordClearTime',
      boxTime: 'mergeSwopGiftReceiveTime',
      taken: 'mergeSwopAwardMap',
      helpTime: 'lastHelpMergeSwopTime',
    });
    fill(this.openSwop, record, {
      wishes: 'todaySwopWordCount',
      clearTime: 'swopWordClearTime',
      boxTime: 'swopGiftReceiveTime',
      taken: 'openSwopAwardMap',
      helpTime: 'lastHelpOpenSwopTime',
    });
    if ('mergeSwopHelpRecordList' in record) this.mergeSwop.setHelps(record.mergeSwopHelpRecordList);
    if ('openSwopHelpRecordList' in record) this.openSwop.setHelps(record.openSwopHelpRecordList);
  }

  override dropValues(): void {
    super.dropValues();
    for (const event of this.withPlayer) event.dropValues();
    const { today, week, month, fiveDays, sevenDays, mergeSwop, openSwop } = this;
    for (const record of [today, week, month, fiveDays, sevenDays, mergeSwop, openSwop]) record.dropData();
  }

  /** Those whose fields have the same names in his record. */
  private get withPlayer(): Updater[] {
    return [
      this.bank,
      this.circleExchanges,
      this.circleFavor,
      this.continuousRecharge,
      this.dailyLottery,
      this.dailyQuestions,
      this.feasts,
      this.fortuneCat,
      this.lotteryRebates,
      this.mergeGifts,
      this.mergeLogin,
      this.mergeLottery,
      this.mergeRecharge,
      this.openWeaponExchanges,
      this.questionnaire,
      this.sevenDayLogin,
      this.towerExchanges,
    ];
  }
}
