/*
 * Keeps the review of the story in step with the server. Answers change entries, chapters and the
 * profile in GameData, and from that data the marks on the chapters and on two features are worked
 * out anew. Nothing is counted up from one answer to the next, so a check can be repeated without
 * harm. The public checks only schedule their work through CallLater; the methods that begin with
 * "do" carry it out. Award requests go out with rpcOnce, and their answers are matched to them by
 * method name and id.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AwardResultContext, AwardResultView, FeatureLayoutUtil, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { QuestsSeeInfo } from '@/model/meta/quests/QuestsSeeInfo';
import type { QuestsSeeInfoRecord } from '@/model/meta/quests/QuestsSeeInfoData';
import { CallLater } from '@/utils/CallLater';
import { Banner } from './banners';

/** Something behind the feature is new. */
const FEATURE_FLAG_NEW = 8;

declare module '@/core/mvc' {
  interface Answers {
    3609: QuestsSeeInfoRecord;
    3611: number; // the entry whose award was taken
    3612: number[]; // entries whose status has risen
    3613: QuestsSeeInfoRecord[];
    3625: number; // the chapter whose award was taken
    3626: number; // the quest whose part of a chapter was read
  }
  interface Notifications {
    QUESTS_SEE_INFO_UPDATE_LIST: undefined;
  }
}

/** The review of the story: its lines of quests, and the chapters in which it can be read. */
export class QuestsReviewService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(3609, this.setQuestsSeeInfoUpdate);
    this.onRpc(3611, this.setQuestsSeeInfoUpdateHand);
    this.onRpc(3612, this.setUpSeeQuestsStatus);
    this.onRpc(3613, this.setQuestsSeeInfoUpdateList);
    this.onRpc(3625, this.setReceiveChapterAward);
    this.onRpc(3626, this.setChapterRead);
    this.onNotify('QUESTS_REVIEW_UPDATE', this.checkQuestsSeeInfoRed);
    this.onNotify('QUESTS_HANDED', this.checkChapterRed);
    this.onFeatureOpen(FeatureId.CHAPTER_INFO, this.checkChapterRed);
  }

  /**
   * Both checks run here because the marks have to be right before any answer has changed
   * something.
   */
  override onInitialize() {
    super.onInitialize();
    this.checkQuestsSeeInfoRed();
    this.checkChapterRed();
  }

  /** Takes the award of a line of quests that is done. */
  receiveSeeInfoAward(templateId: number): void {
    this.rpcOnce('questsRO', 'receiveSeeInfoAward', [templateId]);
  }

  checkQuestsSeeInfoRed(): void {
    CallLater.add(this, this.doCheckQuestsSeeInfoRed);
  }

  /**
   * Sets two flags on each chapter that isn't locked and adds up the entries for the feature. If
   * two chapters have 1 and 2 entries with an award due and none that is new, the feature shows
   * the number 3 and loses its flag.
   */
  doCheckQuestsSeeInfoRed(): void {
    const { questsSeeInfoData, featureData } = GameData;
    let awards = 0;
    let news = 0;
    for (const chapter of questsSeeInfoData.chapterList) {
      // Entries of a locked chapter count for nothing, and its own flags stay as they were.
      if (chapter.status === QuestsChapter.STATUS_LOCKED) continue;
      const entries = questsSeeInfoData.getQuestsSeeInfoListByChapter(chapter.id);
      const fresh = entries.filter((entry) => entry.isListed() && entry.isNew()).length;
      const due = entries.filter((entry) => entry.isCompassable()).length;
      // Both calls stand in an array so that both are made. Joined by ||, a true from the first
      // would leave the second flag unset.
      const changes = [
        chapter.setFlag(QuestsChapter.FLAG_NEW, fresh > 0),
        chapter.setFlag(QuestsChapter.FLAG_AWARD, due > 0),
      ];
      if (changes.includes(true)) chapter.update();
      awards += due;
      news += fresh;
    }
    const feature = featureData.getFeature(FeatureId.REVIEW);
    feature.setFlag(FEATURE_FLAG_NEW, news > 0);
    feature.setTipNum(awards);
  }

  /**
   * The list handler passes false for refresh, as it refreshes once for all its records. The
   * banner and the flying effect come with each compassable entry either way.
   */
  private setQuestsSeeInfoUpdate(record: QuestsSeeInfoRecord, refresh = true) {
    const entry = GameData.questsSeeInfoData.updateQuestsSeeInfo(record);
    if (!entry) return;
    this.notify('QUESTS_PATH_UPDATE');
    if (refresh) this.seeInfoChanged();
    if (!entry.isCompassable()) return;
    TipsView.showQuestsUpdate(Banner.FINISH, entry);
    const button = FeatureLayoutUtil.featureMap[FeatureId.REVIEW];
    if (!button) return;
    // Half the width and height is the button's middle in its own coordinates: (40, 30) for one of
    // 80 by 60. The effect needs that point in global ones.
    const target = button.localToGlobal(new Point(button.width / 2, button.height / 2));
    TipsView.showFlyEffect(null, target);
  }

  /**
   * Three records mean three entry updates but a single refresh. An empty or absent list still has
   * the chapter statuses checked, without a notice.
   */
  private setQuestsSeeInfoUpdateList(records: QuestsSeeInfoRecord[] = []) {
    for (const record of records) this.setQuestsSeeInfoUpdate(record, false);
    if (records.length) this.seeInfoChanged();
    else GameData.questsSeeInfoData.checkChapterStatus();
  }

  /** The award of an entry was taken; a concealed one comes to light with it. */
  private setQuestsSeeInfoUpdateHand(templateId: number) {
    // Stands before the lookup, so that the request counts as answered even if the entry isn't
    // known here.
    this.answered('receiveSeeInfoAward', templateId);
    const entry = GameData.questsSeeInfoData.questsSeeInfoMap[templateId];
    if (!entry) return;
    entry.status = QuestsSeeInfo.STATUS_RECEIVED;
    entry.update();
    this.notify('QUESTS_PATH_UPDATE');
    const { conceal, items } = entry.getSeeInfoQuestsTemplate();
    if (conceal) {
      if (items.length) AwardResultView.alert(new AwardResultContext(AwardItem.generate(items)));
      TipsView.showQuestsUpdate(Banner.FINISH, entry);
    }
    this.seeInfoChanged();
  }

  /**
   * Ids without an entry drop out, since flatMap turns their empty array into nothing: of [5, 9]
   * with only 5 known, one entry is set to doing.
   */
  private setUpSeeQuestsStatus(ids: number[] = []) {
    if (!ids.length) return;
    const entries = ids.flatMap((id) => GameData.questsSeeInfoData.questsSeeInfoMap[id] ?? []);
    for (const entry of entries) {
      entry.status = QuestsSeeInfo.STATUS_DOING;
      entry.update();
    }
    this.checkQuestsSeeInfoRed();
  }

  /**
   * The chapter statuses come first, because the check that follows skips locked chapters.
   */
  private seeInfoChanged() {
    GameData.questsSeeInfoData.checkChapterStatus();
    this.checkQuestsSeeInfoRed();
    this.notify('QUESTS_SEE_INFO_UPDATE_LIST');
  }

  receiveChapterAward(chapterId: number): void {
    this.rpcOnce('questsRO', 'receiveChapterAward', [chapterId]);
  }

  /** The quest on whose page the player has closed the book. */
  updateLastReadChapter(questId: number): void {
    this.rpc('questsRO', 'updateLastReadChapter', [questId]);
  }

  checkChapterRed(): void {
    CallLater.add(this, this.doCheckChapterRed);
  }

  /**
   * Refreshes the statuses before it asks canReceive, since a handed quest or an opened feature
   * leads here without having done so.
   */
  doCheckChapterRed(): void {
    const { questsSeeInfoData, featureData } = GameData;
    questsSeeInfoData.checkChapterStatus();
    const due = questsSeeInfoData.chapterList.filter((chapter) => chapter.canReceive());
    featureData.getFeature(FeatureId.CHAPTER_INFO).setTipNum(due.length);
  }

  private setReceiveChapterAward(chapterId: number) {
    this.answered('receiveChapterAward', chapterId);
    const { simpleData } = GameData.profile;
    // The list may be absent before the first award. It has to hold the new id before checkStatus
    // and the later check run.
    simpleData.chapterAward = [...(simpleData.chapterAward ?? []), chapterId];
    GameData.questsSeeInfoData.chapterMap[chapterId]?.checkStatus();
    GameData.questsSeeInfoData.update();
    this.checkChapterRed();
  }

  private setChapterRead(questId: number) {
    const info = GameConfig.getQuestsChapterInfoTemplate(questId);
    if (!info) return;
    const { simpleData } = GameData.profile;
    simpleData.chapterQuestsId = questId;
    // The Set keeps a chapter once, however many of its parts are read: [1, 2] stays [1, 2] after
    // another quest of chapter 2.
    simpleData.chapterInfoReads = [...new Set([...simpleData.chapterInfoReads, info.chapterId])];
    GameData.questsSeeInfoData.chapterMap[info.chapterId]?.checkStatus();
    GameData.questsSeeInfoData.update();
    this.checkChapterRed();
  }
}
