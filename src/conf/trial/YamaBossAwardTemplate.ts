import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a rank among the hunters of the boss under the sacred tree brings. */
export class YamaBossAwardTemplate extends Template {
  id = 0;
  stage = 0;
  floor = 0;
  /** -1: no end. */
  ceil = 0;
  awards: AwardItem[] = [];

  static getYamaBossAwardTemplateListByStage(stage: number): YamaBossAwardTemplate[] {
    return GameConfig.getGroup('yamaBossAward', 'stage', stage);
  }

  static getYamaBossAwardTemplate(stage: number, rank: number): YamaBossAwardTemplate | null {
    const bands = YamaBossAwardTemplate.getYamaBossAwardTemplateListByStage(stage);
    return bands.find((one) => rank >= one.floor && (one.ceil < 0 || rank <= one.ceil)) ?? null;
  }
}
