import { type Claim, ClaimRow } from '@/component';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { chapterTitle } from './chapterTexts';

/** A chapter's award. Raises "E_CHAPTER_AWARD_RECEIVE" with the chapter's id. */
export class ChapterInfoAwardItem extends ClaimRow<QuestsChapter> {
  protected override readonly events = { claim: 'E_CHAPTER_AWARD_RECEIVE' };

  constructor() {
    super({ cellSize: 70 });
  }

  protected override payloadOf({ id }: QuestsChapter): number {
    return id;
  }

  protected describe(chapter: QuestsChapter): Claim {
    const claim = { text: chapterTitle(chapter), awards: chapter.getTemplate().awards };
    if (chapter.received) return { ...claim, state: 'received' };
    if (chapter.canReceive()) return { ...claim, state: 'due' };
    if (chapter.status === QuestsChapter.STATUS_LOCKED) return { ...claim, state: 'locked' };
    return {
      ...claim,
      state: 'unreached',
      label: chapter.status === QuestsChapter.STATUS_FINISHED ? '未閱讀' : '未完成',
    };
  }
}
