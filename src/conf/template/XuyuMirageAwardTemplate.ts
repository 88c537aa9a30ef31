/*
 * Lists the awards for points within one level and stage.
 */
import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** What points in a stretch bring. */
export class XuyuMirageAwardTemplate extends Template {
  id = 0;
  level = 0;
  stage = 0;
  point = 0;
  award: AwardItem[] = [];
  finalAward = false;
  sortStatus = 0;

  static getXuyuMirageAwardTemplateList(level: number, stage: number): XuyuMirageAwardTemplate[] {
    // The group is keyed by stage alone, so rows of other levels with the same stage must be
    // filtered out.
    return GameConfig.getGroup('xuyuMirageAward', 'stage', stage).filter((one) => one.level === level);
  }
}
