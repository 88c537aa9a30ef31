import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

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
