import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What points in a stretch bring. */
export class XuyuMirageAwardTemplate extends Template {
  id = 0;
  level = 0;
  stage = 0;
  /** The grade that opens it. */
  point = 0;
  award: AwardItem[] = [];
  finalAward = false;

  static getXuyuMirageAwardTemplateList(level: number, stage: number): XuyuMirageAwardTemplate[] {
    return GameConfig.getGroup('xuyuMirageAward', 'stage', stage).filter((one) => one.level === level);
  }
}
