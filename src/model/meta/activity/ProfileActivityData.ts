import type {
  MergeGiftTemplate,
  MergeLoginTemplate,
  MergeLotteryTemplate,
  MergeRechargeTemplate,
} from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import type { CircleExchange } from '@/model/meta/circle/CircleExchange';
import type { CircleExchangeFloor } from '@/model/meta/circle/CircleExchangeFloor';
import { DailyQuestion } from '@/model/meta/circle/DailyQuestion';
import type { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import { fill } from '@/model/meta/fill';
import { GameData } from '@/model/meta/GameData';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ApexPrompt } from '@/model/meta/tournament/ApexData';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DailyDealGift } from './DailyDealGift';
import { DailyLotteryProgress } from './DailyLotteryProgress';
import { DayEvent, dayRules } from './DayEvent';
import type { FeastItem } from './FeastItem';
import type { FortuneCatData } from './FortuneCatData';
import { MonsterData } from './MonsterData';
import type { Question } from './Question';
import { Snapshot } from './Snapshot';
import { Swop } from './Swop';
import { mergeSwopRules, openSwopRules, type SwopHelpRecord } from './swopRules';
import { TodayFirstRecharge } from './TodayFirstRecharge';
import { TowerExchange } from './TowerExchange';

/** What the bank pays on one of its days. */
export interface BankGift {
  /** The day, from 1. */
  templateId: number;
  available: boolean;
  received: boolean;
}

type Period = 'today' | 'week' | 'month';
type SnapshotFields = `${Period}${'OpenDay' | 'LoginlLevel' | 'VipLevel' | 'DataRefreshTime'}`;

/** What comes with the player: snapshots, and events that are there twice, under names of the server. */
export interface ActivityRecord extends Fields<ProfileActivityData>, Partial<Record<SnapshotFields, number>> {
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
  feastItemList: FeastItem[] = [];
  /** Those of today that were taken. */
  feastReceiveds: number[] = [];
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

  /** When the daily wheel was looked after last, ms. */
  dailyLotteryRefreshTime = 0;
  /** The draws of its period, and two counters by which the server lets a player win at last. */
  dailyLotteryCount = 0;
  dailyLotteryEnsure = 0;
  dailyLotteryEnsureCount = 0;
  /** Awards for draws that were taken in this period. */
  dailyLotteryReceiveds: number[] = [];
  dailyLotteryProgressAwardList: DailyLotteryProgress[] = [];
  dailyLotteryProgressAwardMap: Record<number, DailyLotteryProgress> = {};

  /** The draws of a day from the fortune cat, in their order. */
  fortuneCatList: FortuneCatData[] = [];
  fortuneCatMap: Record<number, FortuneCatData> = {};
  /** NT$ paid today, as the cat counts them. */
  fortuneCatRechargeMoney = 0;
  /** Today's draws, and how many of them are unlocked. */
  fortuneCatNum = 0;
  fortuneCatTotal = 0;
  fortuneCatRefreshTime = 0;

  /** The seven days of logging in: how many were counted, when the last one was, and whose gifts were taken. */
  sevenDayLoginTotalDay = 0;
  sevenDayLoginLastTime = 0;
  sevenDayLoginReceived: number[] = [];

  /** The questionnaire: when it was begun, ms, the last question that was answered, and whether none follows it. */
  startQuestionnaireTime = 0;
  currQuestionId = 0;
  finishQuestionnaire = false;
  questionnaireReceived = false;
  questionnaireList: Question[] = [];
  questionnaireMap: Record<number, Question> = {};
  questionnaireAward: AwardItem[] | null = null;

  /** Payments on days in a row: which set of awards, how many days, and the awards that were taken. */
  continuousStage = 0;
  continuousDay = 0;
  continuousAwards: number[] = [];

  /** The weapon hunt's exchange: what was spent in all, the highest floor that is open, and how often each ware was taken. */
  openWeaponExchangeConsume = 0;
  openWeaponExchangeUnlock = 1;
  openWeaponExchangeReceiveds: Record<number, number> = {};

  /** How often each exchange of tower vouchers was made, and of which the player is reminded. */
  towerExchangeTimes: Record<number, number> = {};
  towerExchangeReminds: number[] = [];
  towerExchangeList: TowerExchange[] = [];
  towerExchangeMap: Record<number, TowerExchange> = {};

  /** The award of the treasure map was taken. */
  openTreasureReceived = false;
  /** Awards for what was paid on a day of the opening weeks. */
  openRechargeReceived: number[] = [];
  /** What the player has at the present stage of the revel's rank. */
  revelScore = 0;

  /** The circle's login gifts that were taken. */
  threeLoginGiftReceiveds: number[] = [];

  /** The draws of this run, and the rebates on them that were taken. */
  lotteryRebateNum = 0;
  lotteryRebateReceiveds: number[] = [];
  lotteryRebateAwardList: LotteryRebate[] = [];

  readonly currentQuestion = new DailyQuestion();
  /** Questions that were answered rightly, and the gifts for them that were taken. */
  dailyQuestionNum = 0;
  dailyQuestionReceives: number[] = [];

  /** The highest floor of the exchange that is open, and what was spent there. */
  circleExchangeUnlock = 1;
  circleExchangeConsume = 0;
  /** How often each ware was taken. */
  circleExchangeReceiveds: Record<number, number> = {};
  circleExchangeFloorList: CircleExchangeFloor[] = [];
  circleExchangeMap: Record<number, CircleExchange> = {};
  /** A floor has opened, and no screen has shown it yet. */
  newFloorUnlock = false;

  /** The form of the partner who is favoured in this run, and the level that he had then. */
  circleFavorWarriorId = 0;
  currCircleFavorLevel = 0;
  /** By form. They outlast the runs. */
  circleFavorWarriorLevel: Record<number, number> = {};
  circleFavorWarriorExp: Record<number, number> = {};
  circleFavorJoy = 0;
  circleFavorReceived: number[] = [];

  readonly monsterData = new MonsterData();

  /** After a merge: NT$ paid in this run, the stages that were taken, and when the award of the day was. */
  mergeRechare = 0;
  mergeRechareReceived: number[] = [];
  mergeRechareDayAwardTime = 0;
  /** The days whose own award was taken, and those whose bought ones were. */
  mergeLoginReceivedBase: number[] = [];
  mergeLoginReceived: number[] = [];
  /** The lanterns that were drawn on the day of that time, and how many of this run's had a great award. */
  mergeLotteryAward: number[] = [];
  mergeLotteryTime = 0;
  mergeLotteryBigCount = 0;
  /** The packs that were bought, and the batch that is for sale. */
  mergeGiftBought: number[] = [];
  mergeGiftBatch = 1;
  /** The swap of blessings after a merge, and on a new server. */
  readonly mergeSwop = new Swop(mergeSwopRules);
  readonly openSwop = new Swop(openSwopRules);
  /** Five days after a merge. */
  readonly fiveDays = new DayEvent(dayRules.five);
  /** A new player's seven days, and their kind; 0: they are over. */
  readonly sevenDays = new DayEvent(dayRules.seven);
  sevenDaysType = 0;

  /** The tier of the bank that the player has bought, and when; 0: none. */
  bankId = 0;
  bankTime = 0;
  /** The days whose award was taken. */
  bankReceiveIds: number[] = [];
  bankGiftList: BankGift[] = [];

  getMergeRechargeTemplates(): MergeRechargeTemplate[] {
    return GameConfig.getGroup('mergeRecharge', 'group', GameData.globalInfo.mergeRechargeGroup);
  }

  getMergeLoginTemplates(): MergeLoginTemplate[] {
    return GameConfig.getGroup('mergeLogin', 'group', GameData.globalInfo.mergeLoginGroup);
  }

  getMergeLotteryTemplates(): MergeLotteryTemplate[] {
    return GameConfig.getGroup('mergeLottery', 'group', GameData.globalInfo.mergeLotteryGroup);
  }

  /** The first batch is there before the server has told of any. */
  getCurrMergeGiftList(): MergeGiftTemplate[] {
    return GameConfig.getGroup('mergeGift', 'batch', Math.max(1, this.mergeGiftBatch));
  }

  initTowerExchangeList(): void {
    this.towerExchangeList = GameConfig.getSheetList('towerExchange', 'id').map(({ id }) =>
      Object.assign(new TowerExchange(id), {
        exchangeTimes: this.towerExchangeTimes[id] ?? 0,
        remind: this.towerExchangeReminds.includes(id),
      }),
    );
    this.towerExchangeMap = Object.fromEntries(
      this.towerExchangeList.map((exchange) => [exchange.templateId, exchange]),
    );
  }

  isBuyBankGift(): boolean {
    return this.bankId > 0;
  }

  /** The question that follows this answer; null at the end. */
  getNextQuestion(templateId: number, answer: string): Question | null {
    return this.questionnaireMap[this.questionnaireMap[templateId]?.getNextId(answer) ?? 0] ?? null;
  }

  /** The bank pays from the day on which it was bought, one award a day. */
  updateBankGiftList(): void {
    const days = DateUtil.getOffsetOfTowDate(this.bankTime, DateUtil.now());
    this.bankGiftList = GameConfig.getSheetList('bank', 'id').map(({ id }) => ({
      templateId: id,
      available: this.isBuyBankGift() && days >= id - 1,
      received: this.bankReceiveIds.includes(id),
    }));
  }

  /** Brings the favoured partners' levels up to their experience. */
  checkCircleFavorLevel(): void {
    const { circleFavorLevelMap } = GameData.circleActivityData;
    const [levels, exps] = [this.circleFavorWarriorLevel, this.circleFavorWarriorExp];
    for (const formId of Object.keys(exps).map(Number)) {
      const needOf = () => circleFavorLevelMap[levels[formId] ?? 1]?.needExp ?? 0;
      for (let need = needOf(); need && exps[formId] >= need; need = needOf()) {
        exps[formId] -= need;
        levels[formId] = (levels[formId] ?? 1) + 1;
      }
    }
  }

  getCirCleExchangeListByGroup(group: number): CircleExchange[] {
    return Object.values(this.circleExchangeMap).filter((ware) => ware.getTemplate().group === group);
  }

  getCircleExchangeListByFloorAndGroup(floor: number, group: number): CircleExchange[] {
    return this.getCirCleExchangeListByGroup(group).filter((ware) => ware.getTemplate().floor === floor);
  }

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

  /** Brings the awards for draws up to what was drawn and taken. */
  initDailyLotteryProgressAwardList(): void {
    this.dailyLotteryProgressAwardList = GameConfig.getSheetList('dailyLotteryProgressAward', 'progress').map(
      ({ id, progress }) => {
        const award = (this.dailyLotteryProgressAwardMap[id] ??= new DailyLotteryProgress(id));
        award.received = this.dailyLotteryReceiveds.includes(id);
        award.available = !award.received && this.dailyLotteryCount >= progress;
        award.update();
        return award;
      },
    );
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
      entry.setData({ templateId, received, available });
      entry.update();
    }
  }

  override setData(record: ActivityRecord): void {
    super.setData(record);
    if (!record) return;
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

  /** The question, too: another one comes without the answer that the last one has had. */
  override dropValues(): void {
    super.dropValues();
    const { today, week, month, currentQuestion, fiveDays, sevenDays, mergeSwop, openSwop } = this;
    const own = [today, week, month, currentQuestion, fiveDays, sevenDays, mergeSwop, openSwop];
    for (const record of own) record.dropData();
  }
}
