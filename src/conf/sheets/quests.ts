import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import { sheet } from '../Sheet';
import { Template } from '../Template';
import { AchieveTypeTemplate } from '../template/AchieveTypeTemplate';
import { VitalityAwardTemplate } from '../template/VitalityAwardTemplate';
import { VivoAchieveTemplate } from '../template/VivoAchieveTemplate';

/** A quest. */
export class QuestsTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  desc = '';
  needType = '';
  needNum = 0;
  needParams: number[] = [];
  /** Who gives it; 0: nobody. */
  acceptNpc = 0;
  handNpc = 0;
  handDialogue = 0;
  next = 0;
  dreamStage = 0;
  flag = 0;
  items: AwardItem[] = [];
  /** Who joins the player or leaves him when it is taken and when it is done: weight 0 leaves. */
  acceptFollow: { value: number; weight: number }[] = [];
  finishFollow: { value: number; weight: number }[] = [];

  hasFlag(bit: number): boolean {
    return (this.flag & bit) !== 0;
  }

  /** It belongs to a dream. */
  isDream(): boolean {
    return this.dreamStage > 0;
  }

  getTypeTemplate(): QuestsTypeTemplate | null {
    return GameConfig.getQuestsTypeTemplate(this.needType);
  }
}

/** A kind of goal, by its key. */
export class QuestsTypeTemplate extends Template {
  id = '';
  name = '';
  /** The kind of path that leads there. */
  path = '';
  canPath = false;
  fightTypes: number[] = [];
}

/** A kind of path. */
export class QuestsPathTemplate extends Template {
  id = '';
  path = '';
  name = '';
  /** What must be open for it. */
  feature = 0;
  target = '';
  guide = 0;
}

/** What a quest changes in the world. */
export class QuestsActionTemplate extends Template {
  id = 0;
  action = 0;
  target = '';
}

/** A chapter of the story. */
export class QuestsChapterTemplate extends Template {
  id = 0;
  name = '';
  awards: AwardItem[] = [];
}

/** A quest within a chapter. */
export class QuestsChapterInfoTemplate extends Template {
  questId = 0;
  chapterId = 0;
  order = 0;

  getLastTemplate(): QuestsChapterInfoTemplate | null {
    return this.neighbour(-1);
  }

  getNextTemplate(): QuestsChapterInfoTemplate | null {
    return this.neighbour(1);
  }

  private neighbour(step: number): QuestsChapterInfoTemplate | null {
    const list = GameConfig.getSheetList('questsChapterInfo', 'order');
    return list[list.indexOf(this) + step] ?? null;
  }
}

/** A scene that plays by itself. */
export class DramaTemplate extends Template {
  id = 0;
  quests = 0;
  /** 3: of a dream. */
  type = 0;
  scene = 0;
  dreamStage = 0;
  nextDrama = 0;
  /** What follows: 1 a dialogue or another scene, 2 the way to a person. */
  action = 0;
  target = '';
  flag = 0;
  finishFollow: { value: number; weight: number }[] = [];
  actionList: { npcList?: { templateId: number; dir: number; locX: number; locY: number }[]; [field: string]: any }[] =
    [];

  /** The way to the followed quest begins whatever its state. */
  hasPathFlag(): boolean {
    return (this.flag & 1) !== 0;
  }

  hasQuestsUpdateEffectFlag(): boolean {
    return (this.flag & 2) !== 0;
  }

  hasQuestsFinishEffectFlag(): boolean {
    return (this.flag & 4) !== 0;
  }
}

/** A talk. */
export class DialogueTemplate extends Template {
  id = 0;
  /** 6: its choices are remembered. 15: a rumour, which ends with the day. */
  dialogueType = 0;
  uiType = 0;
  /** One option of each line chooses itself. */
  countdown = false;
  switchScene = false;
  /** Its lines in order, with the speaker of either side. */
  detailList: any[] = [];
  poem: { key: string; value: number } | null = null;

  swidthScene(): boolean {
    return this.switchScene;
  }
}

/** What someone says in passing. */
export class DialogueBubbleTemplate extends Template {
  id = 0;
  content = '';
  time = 0;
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
  group = 0;
  dramaList: number[] = [];
  questsList: number[] = [];

  getQuestsList(): number[] {
    return this.questsList;
  }
}

/** What an ending brings. */
export class DreamFinishAwardTemplate extends Template {
  id = 0;
  stage = 0;
  awardItems: AwardItem[] = [];
}

/** What a dream promises. */
export class DreamInfoPreviewTemplate extends Template {
  id = 0;
  awards: AwardItem[] = [];
}

/** A quest among the achievements. */
export class AchieveQuestTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  smallType = 0;
  mergeType = 0;
}

/** A group within a list of achievements. */
export class AchieveSmallTypeTemplate extends Template {
  type = 0;
  name = '';
}

/** The level of all achievements. */
export class AchieveLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awards: AwardItem[] = [];
}

/** What hidden achievements bring. */
export class AchieveHideAwardTemplate extends Template {
  id = 0;
  level = 0;
  achieveCount = 0;
  majorQuest = 0;
  awards: AwardItem[] = [];
}

/** What the hidden achievements of all players together bring. */
export class AchieveHideTotalAwardTemplate extends Template {
  id = 0;
  playerCount = 0;
  achieveCount = 0;
  awards: AwardItem[] = [];
}

/** Quests, stories, dialogues, achievements. */
export const questsSheets = {
  getAchieveHideAwardTemplate: sheet(() => AchieveHideAwardTemplate),
  getAchieveHideTotalAwardTemplate: sheet(() => AchieveHideTotalAwardTemplate),
  getAchieveLevelTemplate: sheet(() => AchieveLevelTemplate, 'level'),
  getAchieveQuestTemplate: sheet(() => AchieveQuestTemplate),
  getAchieveSmallTypeTemplate: sheet(() => AchieveSmallTypeTemplate, 'type'),
  getAchieveTypeTemplate: sheet(() => AchieveTypeTemplate, 'type'),
  getDialogueTemplate: sheet(() => DialogueTemplate),
  getDialogueBubbleTemplate: sheet(() => DialogueBubbleTemplate),
  getDramaTemplate: sheet(() => DramaTemplate),
  getDreamFinishAwardTemplate: sheet(() => DreamFinishAwardTemplate),
  getDreamInfoPreviewTemplate: sheet(() => DreamInfoPreviewTemplate),
  getDreamStageTemplate: sheet(() => DreamStageTemplate),
  getQuestsTemplate: sheet(() => QuestsTemplate),
  getQuestsActionTemplate: sheet(() => QuestsActionTemplate),
  getQuestsChapterTemplate: sheet(() => QuestsChapterTemplate),
  getQuestsChapterInfoTemplate: sheet(() => QuestsChapterInfoTemplate, 'questId'),
  getQuestsPathTemplate: sheet(() => QuestsPathTemplate),
  getQuestsTypeTemplate: sheet(() => QuestsTypeTemplate),
  getVitalityAwardTemplate: sheet(() => VitalityAwardTemplate),
  getVivoAchieveTemplate: sheet(() => VivoAchieveTemplate),
};
