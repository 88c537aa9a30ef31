import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What sharing brings at a level. */
export class ShareBoxTemplate extends Template {
  id = 0;
  /** 1 box, 2 weekly. */
  type = 0;
  level = 0;
  awardItems: AwardItem[] = [];
  otherAwards: AwardItem[] = [];

  static getTemplateByLevel(level: number, type: number): ShareBoxTemplate | null {
    const steps = GameConfig.getSheetList('shareBox', 'level').filter((one) => one.type === type);
    return steps.findLast((one) => one.level <= level) ?? null;
  }
}
