import { GameConfig } from '@/conf/GameConfig';
import type { QuestsChapterInfoTemplate, QuestsChapterTemplate } from '@/conf/quests/quests';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A chapter of the story. */
export class QuestsChapter extends Flagable {
  static readonly FLAG_SELECTED = 1;
  /** An entry's award can be received; an entry is new. */
  static readonly FLAG_AWARD = 2;
  static readonly FLAG_NEW = 4;

  static readonly STATUS_LOCKED = 0;
  static readonly STATUS_OPEN = 1;
  static readonly STATUS_FINISHED = 2;

  templateId = 0;
  status = QuestsChapter.STATUS_LOCKED;
  /** Its award has been earned, and taken. */
  available = false;
  received = false;

  get id(): number {
    return this.templateId;
  }

  get chapterStatus(): number {
    return this.status;
  }

  getTemplate(): QuestsChapterTemplate {
    return GameConfig.getQuestsChapterTemplate(this.templateId)!;
  }

  /** Its quests in reading order. */
  getChapterTemplateArrById(chapterId = this.templateId): QuestsChapterInfoTemplate[] {
    return GameConfig.getGroup('questsChapterInfo', 'chapterId', chapterId).sort((a, b) => a.order - b.order);
  }

  getQuestsId(questId: number): QuestsChapterInfoTemplate | null {
    return this.getChapterTemplateArrById().find((info) => info.questId === questId) ?? null;
  }

  canReceive(): boolean {
    return this.available && !this.received;
  }

  /** It opens with the first of its quests, and its award waits for a reader when the last one is done. */
  checkStatus(): void {
    const { questsDic, finished } = GameData.questsData;
    const { chapterAward, chapterInfoReads } = GameData.profile.simpleData;
    const ids = this.getChapterTemplateArrById().map(({ questId }) => questId);
    const done = ids.length > 0 && ids.every((id) => finished[id]);
    const begun = ids.some((id) => finished[id] || questsDic?.[id]);
    this.status = done
      ? QuestsChapter.STATUS_FINISHED
      : begun
        ? QuestsChapter.STATUS_OPEN
        : QuestsChapter.STATUS_LOCKED;
    this.available = done && chapterInfoReads.includes(this.templateId);
    this.received = chapterAward.includes(this.templateId);
  }
}
