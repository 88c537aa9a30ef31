import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A box that a clan's donations open. */
export class ClanDonateScoreTemplate extends Template {
  /** Of the donations. */
  level = 0;
  awardLevel = 0;
  score = 0;
  awards: AwardItem[] = [];

  static getLevelTemplateList(level: number): ClanDonateScoreTemplate[] {
    return GameConfig.getGroup('clanDonateScore', 'level', level);
  }

  getDonateScoreFlag(): number {
    return 1 << this.awardLevel;
  }
}
