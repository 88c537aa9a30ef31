import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { QuestsTemplate } from './QuestsTemplate';

/** A kind of goal, by its key. */
export class QuestsTypeTemplate extends Template {
  id = '';
  name = '';
  /** The kind of path that leads there. */
  path = '';
  canPath = false;
  /** Nothing counts for it before this is open; 0: what its way leads to. */
  feature = 0;
  fightTypes: number[] = [];
}

/** A kind of path, by its key. */
export class QuestsPathTemplate extends Template {
  path = '';
  name = '';
  /** Where it leads; 0: it is walked in the scenes. */
  feature = 0;
  /** The guide that waits at its end. */
  guide = 0;
}

/** What a quest changes in the world: 8 and 9 lock and free an exit, 10 to 12 a place. */
export class QuestsActionTemplate extends Template {
  id = 0;
  action = 0;
  target = '';
}

/** A chapter of the story. */
export class QuestsChapterTemplate extends Template {
  id = 0;
  name = '';
  summary = '';
  awards: AwardItem[] = [];
}

/** A quest within a chapter. */
export class QuestsChapterInfoTemplate extends Template {
  questId = 0;
  chapterId = 0;
  order = 0;
}

/** A line of quests beside the main story, which the story review lists. */
export class QuestsSeeInfoTemplate extends Template {
  id = 0;
  name = '';
  chapterId = 0;
  /** The first quest of the line. */
  seeId = 0;
  /** 2: its person speaks up when the player comes near. */
  passive = 0;
  /** Nobody knows of it before it is done. */
  conceal = false;
  items: AwardItem[] = [];
}

/** A dream: the story as it might have gone, with several endings. */
export class DreamInfoTemplate extends Template {
  id = 0;
  name = '';
  /** The main quest that unlocks it. */
  questsId = 0;
  /** It can be entered; others are only announced. */
  open = false;
  initStage = 0;
  /** What the player reads before he first enters it. */
  letter = '';
  /** What each ending brings. */
  finishIds: number[] = [];
  /** What all endings together bring. */
  awards: AwardItem[] = [];

  getFinishIdsWithoutHide(): number[] {
    return this.finishIds.filter((id) => !GameConfig.getDreamFinishAwardTemplate(id)?.hide);
  }
}

/** A stage of a dream. */
export class DreamStageTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  bgImg = '';
  hideDramaId = 0;
  startQuest = 0;
  endQuest = 0;
  /** The dream that it belongs to. */
  group = 0;
  /** The stage that leads to it; 0 for the first. */
  pre = 0;
  dramaList: number[] = [];
  questsList: number[] = [];
}

/** What an ending brings. */
export class DreamFinishAwardTemplate extends Template {
  id = 0;
  stage = 0;
  hide = false;
  awardItems: AwardItem[] = [];
}

/** What a dream promises. */
export class DreamInfoPreviewTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  awards: AwardItem[] = [];
}

/** A moment of the story that a place remembers. */
export class DreamWakeTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  pointId = 0;
  awards: AwardItem[] = [];
}

export const questsSheets = {
  getDreamFinishAwardTemplate: sheet(() => DreamFinishAwardTemplate),
  getDreamInfoTemplate: sheet(() => DreamInfoTemplate),
  getDreamInfoPreviewTemplate: sheet(() => DreamInfoPreviewTemplate),
  getDreamStageTemplate: sheet(() => DreamStageTemplate),
  getDreamWakeTemplate: sheet(() => DreamWakeTemplate),
  getQuestsTemplate: sheet(() => QuestsTemplate),
  getQuestsActionTemplate: sheet(() => QuestsActionTemplate),
  getQuestsChapterTemplate: sheet(() => QuestsChapterTemplate),
  getQuestsChapterInfoTemplate: sheet(() => QuestsChapterInfoTemplate, 'questId'),
  getQuestsPathTemplate: sheet(() => QuestsPathTemplate, 'path'),
  getQuestsSeeInfoTemplate: sheet(() => QuestsSeeInfoTemplate),
  getQuestsTypeTemplate: sheet(() => QuestsTypeTemplate),
};
