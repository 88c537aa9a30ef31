import type { QuestsChapter } from '@/model/meta/quests/QuestsChapter';

export const chapterNumber = ({ id }: QuestsChapter) => `第${id}章`;

export const chapterTitle = (chapter: QuestsChapter) => `${chapterNumber(chapter)}　${chapter.getTemplate().name}`;
