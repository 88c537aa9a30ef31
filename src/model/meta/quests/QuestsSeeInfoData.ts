import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import type { Quests } from './Quests';
import { QuestsChapter } from './QuestsChapter';
import { QuestsSeeInfo } from './QuestsSeeInfo';

export type QuestsSeeInfoRecord = { templateId: number } & Partial<QuestsSeeInfo>;

/** The story by chapters, and the lines of quests beside it. */
export class QuestsSeeInfoData extends Updater {
  questsSeeInfoMap: Record<number, QuestsSeeInfo> = {};
  chapterMap: Record<number, QuestsChapter> = {};
  /** All chapters, in the order of the story. */
  chapterList: QuestsChapter[] = [];

  readonly #entries = new LastingObjects(QuestsSeeInfo);
  readonly #chapters = new LastingObjects(QuestsChapter);

  get questsSeeInfoList(): QuestsSeeInfo[] {
    return Object.values(this.questsSeeInfoMap);
  }

  getQuestsSeeInfoListByChapter(chapterId: number): QuestsSeeInfo[] {
    return this.questsSeeInfoList.filter((entry) => entry.getSeeInfoQuestsTemplate().chapterId === chapterId);
  }

  /** The entry to which a quest belongs, by the quest's own number. */
  getQuestsSeeInfoByQuestsId(id: number): QuestsSeeInfo | null {
    return this.questsSeeInfoList.find((entry) => entry.questsId === id) ?? null;
  }

  /** The chapter that ends with a quest. */
  getChapterByQuestsId(questId: number): QuestsChapter | null {
    return this.chapterList.find((chapter) => chapter.getChapterTemplateArrById().at(-1)?.questId === questId) ?? null;
  }

  /** The chapters as the story review shows them. */
  initChapter(): QuestsChapter[] {
    this.checkChapterStatus();
    return [...this.chapterList];
  }

  checkChapterStatus(): void {
    for (const chapter of this.chapterList) chapter.checkStatus();
  }

  /** The quest leads to a place and not to a person. */
  checkQuestsPath(quests: Quests): boolean {
    const way = quests.getPath();
    return !!way && way.path !== 'npc';
  }

  /** Takes over what the server tells of an entry. Null: there is no such entry. */
  updateQuestsSeeInfo(record: QuestsSeeInfoRecord): QuestsSeeInfo | null {
    const { templateId } = record;
    if (!GameConfig.getQuestsSeeInfoTemplate(templateId)) return null;
    const entry = (this.questsSeeInfoMap[templateId] ??= this.#entries.renew(templateId));
    entry.change(record);
    return entry;
  }

  override setData(records: QuestsSeeInfoRecord[]): void {
    this.chapterMap = this.#chapters.renewAll(GameConfig.getSheetList('questsChapter', 'id'), []);
    this.chapterList = Object.values(this.chapterMap);
    this.questsSeeInfoMap = {};
    for (const record of records) this.updateQuestsSeeInfo(record);
  }
}
