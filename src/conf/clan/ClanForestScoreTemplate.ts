import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** A box that the score of a forest opens. */
export class ClanForestScoreTemplate extends Template {
  id = 0;
  forestId = 0;
  score = 0;
  awardItems: AwardItem[] = [];

  static getTemplateListByForest(forestId: number): ClanForestScoreTemplate[] {
    return GameConfig.getGroup('clanForestScore', 'forestId', forestId);
  }
}
