import { GameConfig } from '@/conf/GameConfig';
import type { RankGoalTemplate } from '@/conf/rank/rank';
import { GameData } from '@/model/meta/GameData';

export interface RankGoalRecord {
  templateId: number;
  reached: boolean;
}

/** Something that the best player reaches for the whole server; then everybody may take its award once. */
export class RankGoalData {
  readonly templateId: number;
  readonly reached: boolean;

  constructor({ templateId, reached }: RankGoalRecord) {
    this.templateId = templateId;
    this.reached = reached;
  }

  isReceived(): boolean {
    return GameData.profile.simpleData.rankGoalReceived.includes(this.templateId);
  }

  get isDue(): boolean {
    return this.reached && !this.isReceived();
  }

  getTemplate(): RankGoalTemplate {
    return GameConfig.getRankGoalTemplate(this.templateId)!;
  }
}
