import { VitalityAwardTemplate } from '@/conf/achieve/VitalityAwardTemplate';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { ResFindRecord } from '@/model/meta/feature/ResFindData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Quests } from '@/model/meta/quests/Quests';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const DAILY = 2;
const WEEKLY = 3;
const WEEKLY_POINTS = 10100033;
const FEATURE_RES_FIND = 31007;

declare module '@/core/mvc' {
  interface Answers {
    3606: { type: number; questsAward?: number[]; dailyFactor?: number };
    3607: number[]; // the daily awards that were taken
    44050: ResFindRecord[];
    44051: { templateIds: number[]; awards: Goods[] };
  }
  interface Notifications {
    QUESTS_DAILY_AWARD_SUCC: undefined;
    QUESTS_DAILY_REFRESH: undefined;
    RES_FIND_SUCC: undefined;
  }
}

/** Quests that come back: those of the day, the week and some events, and what was missed yesterday. */
export class QuestsDailyService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(3606, this.setDailyQuestsAward);
    this.onRpc(3607, this.setDailyAwardSucc);
    this.onRpc(44050, this.setRefreshFindRes);
    this.onRpc(44051, this.setFindRes);
    this.onNotify('QUESTS_DAILY_UPDATE', this.checkDailyQuests);
    this.onNotify('DRAGON_QUESTS_REFRESH', this.checkDragonQuests);
  }

  override onInitialize() {
    super.onInitialize();
    for (const id of [DAILY_POINTS, WEEKLY_POINTS]) {
      GameData.itemData.getDefaultItem(id).onUpdate(this, this.checkDailyQuests);
    }
    DateUtil.onDaily(this, this.onDaily);
    this.onDaily();
    this.checkDragonQuests();
  }

  private onDaily() {
    this.checkDailyQuests();
    this.checkResFindRed();
  }

  /** Takes the awards that are due for the points of the day (2) or of the week (3). */
  receiveDailyQuestsAward(type: number): void {
    this.rpcOnce('questsRO', 'receiveDailyQuestsAward', [type]);
  }

  checkDailyQuests(): void {
    const { questsData, profile } = GameData;
    if (profile.getCd(CounterId.DAILY_QUESTS).getValue() > 0) this.dropQuests(questsData.dailyQuestsList);
    if (profile.getCd(CounterId.WEEKLY_QUESTS).getValue() > 0) this.dropQuests(questsData.weekQuestsList);
    CallLater.add(this, this.doCheckDailyQuests);
  }

  doCheckDailyQuests(): void {
    const { questsData, profile, featureData } = GameData;
    const isDue = (type: number, quests: Quests[], points: number, received: number[]) =>
      quests.some((one) => one.isShow() && one.isCompassable()) ||
      VitalityAwardTemplate.getDailyAward(type).some(
        ({ id, needNum }) => !received.includes(id) && GameUtil.checkItem(points, needNum, false),
      );
    const { dailyAward, weekAward } = profile.simpleData;
    const daily = isDue(DAILY, questsData.dailyQuestsList, DAILY_POINTS, dailyAward);
    const weekly = isDue(WEEKLY, questsData.weekQuestsList, WEEKLY_POINTS, weekAward);
    featureData.getFeature(FeatureId.DAILY_QUESTS).setTipNum(+daily);
    featureData.getFeature(FeatureId.WEEKLY_QUESTS).setTipNum(+weekly);
  }

  /** A new day or week has begun. */
  private setDailyQuestsAward({ type, questsAward = [], dailyFactor = 0 }: Answers[3606]) {
    const { questsData, profile } = GameData;
    if (type === DAILY) {
      profile.simpleData.dailyAward = questsAward;
      profile.dailyFactor = dailyFactor;
      this.dropQuests(questsData.dailyQuestsList);
    } else if (type === WEEKLY) {
      profile.simpleData.weekAward = questsAward;
      this.dropQuests(questsData.weekQuestsList);
    }
    this.checkDailyQuests();
    this.notify('QUESTS_DAILY_REFRESH');
  }

  private setDailyAwardSucc(ids: number[] = []) {
    this.answered('receiveDailyQuestsAward');
    const { simpleData } = GameData.profile;
    const templates = ids.flatMap((id) => GameConfig.getVitalityAwardTemplate(id) ?? []);
    for (const { id, type } of templates) {
      if (type === DAILY) simpleData.dailyAward = [...simpleData.dailyAward, id];
      else simpleData.weekAward = [...simpleData.weekAward, id];
    }
    const awardList = templates.flatMap(({ items }) => AwardItem.generate(items));
    if (awardList.length) AwardResultView.alert({ awardList });
    this.notify('QUESTS_DAILY_AWARD_SUCC');
    this.checkDailyQuests();
  }

  private dropQuests(list: readonly Quests[]) {
    for (const quests of list) GameData.questsData.deleteQuests(quests);
  }

  checkDragonQuests(): void {
    CallLater.add(this, this.doCheckDragonQuests);
  }

  doCheckDragonQuests(): void {
    const { areaActivityData, featureData, questsData } = GameData;
    const isOn = areaActivityData.isActivityRunning(AreaActivityId.DRAGON);
    featureData.getFeature(FeatureId.DRAGON_QUESTS).setTipNum(isOn ? countReached(questsData.dragonQuestsList) : 0);
  }

  /** Buys back what was missed yesterday. */
  findRes(templateIds: number[]): void {
    this.rpcOnce('questsRO', 'findRes', [templateIds], null);
  }

  checkResFindRed(): void {
    CallLater.add(this, this.doCheckResFindRed);
  }

  doCheckResFindRed(): void {
    const { resFindData, featureData, profile } = GameData;
    const isDue = resFindData.getFindList().some(({ findCount }) => findCount > 0);
    const reminds = isDue && GameData.checkLocalTipTime(`${profile.id}FIND_RES_TIP`);
    featureData.getFeature(FEATURE_RES_FIND).setTipNum(+reminds);
  }

  private setRefreshFindRes(records: ResFindRecord[] = []) {
    GameData.resFindData.change(records);
    this.checkResFindRed();
  }

  private setFindRes({ templateIds = [], awards = [] }: Answers[44051]) {
    this.answered('findRes');
    for (const id of templateIds) {
      const entry = GameData.resFindData.resFindMap[id];
      if (!entry) continue;
      entry.change({ findCount: 0, foundCount: entry.findCount || entry.foundCount });
    }
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('RES_FIND_SUCC');
    this.checkResFindRed();
  }
}

const countReached = (list: readonly Quests[]) => list.filter((quests) => quests.isCompassable()).length;
