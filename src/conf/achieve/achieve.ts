import type { AwardItem } from '@/conf/item/AwardItem';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { AchieveTypeTemplate } from './AchieveTypeTemplate';
import { BattlePassLevelTemplate, BattlePassQuestsTemplate, BattlePassTemplate } from './battlePass';
import { VitalityAwardTemplate } from './VitalityAwardTemplate';

/** An achievement. Those of one `mergeType` are its levels, which come one after the other. */
export class AchieveQuestTemplate extends Template {
  id = 0;
  name = '';
  desc = '';
  /** 4 hidden, 5 for a limited time, 99 of a maze; the others are lists. */
  type = 0;
  smallType = 0;
  mergeType = 0;
  needType = '';
  needNum = 0;
  needParams: (number | string)[] = [];
  /** ms that a limited one runs for. */
  cycle = 0;
  mazeId = 0;
  /** What it belongs to; 0: it is there from the start. */
  feature = 0;
  /** From this level on. */
  level = 0;
  items: AwardItem[] = [];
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

export const achieveSheets = {
  getAchieveHideAwardTemplate: sheet(() => AchieveHideAwardTemplate),
  getAchieveHideTotalAwardTemplate: sheet(() => AchieveHideTotalAwardTemplate),
  getAchieveLevelTemplate: sheet(() => AchieveLevelTemplate, 'level'),
  getAchieveQuestTemplate: sheet(() => AchieveQuestTemplate),
  getAchieveSmallTypeTemplate: sheet(() => AchieveSmallTypeTemplate, 'type'),
  getAchieveTypeTemplate: sheet(() => AchieveTypeTemplate, 'type'),
  getBattlePassTemplate: sheet(() => BattlePassTemplate),
  getBattlePassLevelTemplate: sheet(() => BattlePassLevelTemplate, 'level'),
  getBattlePassQuestsTemplate: sheet(() => BattlePassQuestsTemplate, 'questsId'),
  getVitalityAwardTemplate: sheet(() => VitalityAwardTemplate),
};
