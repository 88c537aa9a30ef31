import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** What the entry says of the first payment. */
export class FirstRechargeBubbleTemplate extends Template {
  id = 0;
  level = 0;
  content = '';

  static getTemplateByLevel(level: number): FirstRechargeBubbleTemplate | null {
    return GameConfig.getSheetList('firstRechargeBubble', 'level').findLast((one) => one.level <= level) ?? null;
  }
}
