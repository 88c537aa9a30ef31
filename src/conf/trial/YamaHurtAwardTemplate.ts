import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What damage to the boss under the sacred tree brings. */
export class YamaHurtAwardTemplate extends Template {
  id = 0;
  stage = 0;
  hurt = 0;
  power = 0;
  awards: AwardItem[] = [];

  static getYamaHurtAwardTemplateByStage(stage: number): YamaHurtAwardTemplate[] {
    return GameConfig.getGroup('yamaHurtAward', 'stage', stage);
  }

  /** The next one to reach. */
  static getNextYamaHurtAwardTemplate(stage: number, hurt: number): YamaHurtAwardTemplate | null {
    return YamaHurtAwardTemplate.getYamaHurtAwardTemplateByStage(stage).find((one) => one.hurt > hurt) ?? null;
  }
}
