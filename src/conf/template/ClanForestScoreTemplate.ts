import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** A box that the score of a forest opens. */
export class ClanForestScoreTemplate extends Template {
  id = 0;
  forestId = 0;
  score = 0;
  awards: AwardItem[] = [];

  static getTemplateListByForest(forestId: number): ClanForestScoreTemplate[] {
    return GameConfig.getGroup('clanForestScore', 'forestId', forestId);
  }
}
