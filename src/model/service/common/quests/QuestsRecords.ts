import { VitalityAwardTemplate } from '@/conf/achieve/VitalityAwardTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import type { Answers } from '@/core/mvc';
import { AwardResultContext, AwardResultView, FeatureLayoutUtil, type Goods, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { FEATURE_DAILY, FEATURE_WEEKLY } from '@/model/meta/achieve/featureIds';
import type { ResFindRecord } from '@/model/meta/feature/ResFindData';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { Quests } from '@/model/meta/quests/Quests';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import type { QuestsSeeInfoRecord } from '@/model/meta/quests/QuestsSeeInfoData';
import { GameUtil } from '@/utils/GameUtil';
import { QuestsRequests } from './QuestsRequests';

const DAILY = 2;
const WEEKLY = 3;

/** Uses of these counters come back when a new day or week begins: until the server has renewed the quests, the old ones are void. */
const DAILY_RENEWAL = 2021;
const WEEKLY_RENEWAL = 2022;
const WEEKLY_POINTS = 10100033;

const FEATURE_REVIEW = 100101;
const FEATURE_DRAGON = 2100103;
const FEATURE_RES_FIND = 31007;
const FEATURE_SEVEN_DAYS = 17001;
/** Something behind the feature is new. */
const FEATURE_FLAG_NEW = 8;

const DRAGON_TOURNAMENT = 1004;

/** The banners that tell how a line of quests goes on. */
export const Banner = { PATH: 1, UPDATE: 2, FINISH: 3, DREAM_RESULT: 4 } as const;

declare module '@/core/mvc' {
  interface Answers {
    3606: { type: number; questsAward?: number[]; dailyFactor?: number };
    3607: number[]; // the daily awards that were taken
    3609: QuestsSeeInfoRecord;
    3611: number; // the entry of the review whose award was taken
    3612: number[]; // entries of the review whose status has risen
    3613: QuestsSeeInfoRecord[];
    44050: ResFindRecord[];
    44051: { templateIds: number[]; awards: Goods[] };
  }
  interface Notifications {
    QUESTS_DAILY_AWARD_SUCC: undefined;
    QUESTS_DAILY_REFRESH: undefined;
    QUESTS_SEE_INFO_UPDATE_LIST: undefined;
    RES_FIND_SUCC: undefined;
  }
}

/** What goes beside the story: quests of the day and the week, the story review, missed resources, and their red dots. */
export abstract class QuestsRecords extends QuestsRequests {
  override onRegister() {
    super.onRegister();
    this.onRpc(3606, this.setDailyQuestsAward);
    this.onRpc(3607, this.setDailyAwardSucc);
    this.onRpc(3609, this.setQuestsSeeInfoUpdate);
    this.onRpc(3611, this.setQuestsSeeInfoUpdateHand);
    this.onRpc(3612, this.setUpSeeQuestsStatus);
    this.onRpc(3613, this.setQuestsSeeInfoUpdateList);
    this.onRpc(44050, this.setRefreshFindRes);
    this.onRpc(44051, this.setFindRes);
  }

  /** Takes the awards that are due for the points of the day (2) or of the week (3). */
  receiveDailyQuestsAward(type: number): void {
    this.rpcOnce('questsRO', 'receiveDailyQuestsAward', [type]);
  }

  checkDailyQuests(): void {
    const { questsData, profile } = GameData;
    if (profile.getCd(DAILY_RENEWAL).getValue() > 0) this.dropQuests(questsData.dailyQuestsList);
    if (profile.getCd(WEEKLY_RENEWAL).getValue() > 0) this.dropQuests(questsData.weekQuestsList);
    GameUtil.addCallLater(this, this.doCheckDailyQuests);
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
    featureData.getFeature(FEATURE_DAILY).setTipNum(+daily);
    featureData.getFeature(FEATURE_WEEKLY).setTipNum(+weekly);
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
    const awardList = templates.flatMap(({ items }) => AwardItem.newAwardItemList(items));
    if (awardList.length) AwardResultView.alert({ awardList });
    this.notify('QUESTS_DAILY_AWARD_SUCC');
    this.checkDailyQuests();
  }

  private dropQuests(list: readonly Quests[]) {
    for (const quests of list) GameData.questsData.deleteQuests(quests);
  }

  /** Takes the award of a line of quests that is done. */
  receiveSeeInfoAward(templateId: number): void {
    this.rpcOnce('questsRO', 'receiveSeeInfoAward', [templateId]);
  }

  checkQuestsSeeInfoRed(): void {
    GameUtil.addCallLater(this, this.doCheckQuestsSeeInfoRed);
  }

  doCheckQuestsSeeInfoRed(): void {
    const { questsSeeInfoData, featureData } = GameData;
    let awards = 0;
    let news = 0;
    for (const chapter of questsSeeInfoData.chapterList) {
      if (chapter.status === QuestsChapter.STATUS_LOCKED) continue;
      const entries = questsSeeInfoData.getQuestsSeeInfoListByChapter(chapter.id);
      const fresh = entries.filter((entry) => entry.isListed() && entry.isNew()).length;
      const due = entries.filter((entry) => entry.isCompassable()).length;
      const changes = [
        mark(chapter, QuestsChapter.FLAG_NEW, fresh > 0),
        mark(chapter, QuestsChapter.FLAG_AWARD, due > 0),
      ];
      if (changes.includes(true)) chapter.update();
      awards += due;
      news += fresh;
    }
    const feature = featureData.getFeature(FEATURE_REVIEW);
    mark(feature, FEATURE_FLAG_NEW, news > 0);
    feature.setTipNum(awards);
  }

  private setQuestsSeeInfoUpdate(record: QuestsSeeInfoRecord, refresh = true) {
    const entry = GameData.questsSeeInfoData.updateQuestsSeeInfo(record);
    if (!entry) return;
    this.notify('QUESTS_PATH_UPDATE');
    if (refresh) this.seeInfoChanged();
    if (!entry.isCompassable()) return;
    TipsView.showQuestsUpdate(Banner.FINISH, entry);
    const button = FeatureLayoutUtil.featureMap[FEATURE_REVIEW];
    if (!button) return;
    const target = button.localToGlobal(new Point(button.width / 2, button.height / 2));
    TipsView.showFlyEffect(null, target);
  }

  private setQuestsSeeInfoUpdateList(records: QuestsSeeInfoRecord[] = []) {
    for (const record of records) this.setQuestsSeeInfoUpdate(record, false);
    if (records.length) this.seeInfoChanged();
    else GameData.questsSeeInfoData.checkChapterStatus();
  }

  /** The award of an entry was taken; a concealed one comes to light with it. */
  private setQuestsSeeInfoUpdateHand(templateId: number) {
    this.answered('receiveSeeInfoAward', templateId);
    const entry = GameData.questsSeeInfoData.questsSeeInfoMap[templateId];
    if (!entry) return;
    entry.status = QuestsSeeInfo.STATUS_RECEIVED;
    entry.update();
    this.notify('QUESTS_PATH_UPDATE');
    const { conceal, items } = entry.getSeeInfoQuestsTemplate();
    if (conceal) {
      if (items.length) AwardResultView.alert(new AwardResultContext(AwardItem.newAwardItemList(items)));
      TipsView.showQuestsUpdate(Banner.FINISH, entry);
    }
    this.seeInfoChanged();
  }

  private setUpSeeQuestsStatus(ids: number[] = []) {
    if (!ids.length) return;
    const entries = ids.flatMap((id) => GameData.questsSeeInfoData.questsSeeInfoMap[id] ?? []);
    for (const entry of entries) {
      entry.status = QuestsSeeInfo.STATUS_DOING;
      entry.update();
    }
    this.checkQuestsSeeInfoRed();
  }

  private seeInfoChanged() {
    GameData.questsSeeInfoData.checkChapterStatus();
    this.checkQuestsSeeInfoRed();
    this.notify('QUESTS_SEE_INFO_UPDATE_LIST');
  }

  checkDragonQuests(): void {
    GameUtil.addCallLater(this, this.doCheckDragonQuests);
  }

  doCheckDragonQuests(): void {
    const { areaActivityData, featureData, questsData } = GameData;
    if (!areaActivityData.isActivityRunning(DRAGON_TOURNAMENT) || !featureData.isFeatureOpen(FEATURE_DRAGON)) return;
    featureData.getFeature(FEATURE_DRAGON).setTipNum(countReached(questsData.dragonQuestsList));
  }

  checkSevenDays(): void {
    GameUtil.addCallLater(this, this.doCheckSevenDays);
  }

  doCheckSevenDays(): void {
    const { featureData, profile, questsData } = GameData;
    const count = countReached(questsData.sevenDaysQuestsList) + profile.activityData.sevenDays.countDue();
    featureData.getFeature(FEATURE_SEVEN_DAYS).setTipNum(count);
  }

  /** Buys back what was missed yesterday. */
  findRes(templateIds: number[]): void {
    this.rpcOnce('questsRO', 'findRes', [templateIds], null);
  }

  checkResFindRed(): void {
    GameUtil.addCallLater(this, this.doCheckResFindRed);
  }

  doCheckResFindRed(): void {
    const { resFindData, featureData, profile } = GameData;
    const isDue = resFindData.getFindList().some(({ findCount }) => findCount > 0);
    const reminds = isDue && GameData.checkLocalTipTime(`${profile.id}FIND_RES_TIP`);
    featureData.getFeature(FEATURE_RES_FIND).setTipNum(+reminds);
  }

  private setRefreshFindRes(records: ResFindRecord[] = []) {
    GameData.resFindData.setData(records);
    GameData.resFindData.update();
    this.checkResFindRed();
  }

  private setFindRes({ templateIds = [], awards = [] }: Answers[44051]) {
    this.answered('findRes');
    for (const id of templateIds) {
      const entry = GameData.resFindData.resFindMap[id];
      if (!entry) continue;
      entry.findCount = 0;
      entry.update();
    }
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('RES_FIND_SUCC');
    this.checkResFindRed();
  }
}

function mark(target: { addFlag(bit: number): boolean; removeFlag(bit: number): boolean }, bit: number, on: boolean) {
  return on ? target.addFlag(bit) : target.removeFlag(bit);
}

const countReached = (list: readonly Quests[]) => list.filter((quests) => quests.isCompassable()).length;
