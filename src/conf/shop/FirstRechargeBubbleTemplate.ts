import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What the entry says of the first payment. */
export class FirstRechargeBubbleTemplate extends Template {
  id = 0;
  level = 0;
  content = '';
  /** It appears when this quest comes to this status. */
  quest = 0;
  questStatus = 0;

  static getTemplateByQuest(templateId: number): FirstRechargeBubbleTemplate | null {
    return GameConfig.getGroup('firstRechargeBubble', 'quest', templateId)[0] ?? null;
  }

  static getTemplateByLevel(level: number): FirstRechargeBubbleTemplate | null {
    return GameConfig.getSheetList('firstRechargeBubble', 'level').findLast((one) => one.level <= level) ?? null;
  }
}
