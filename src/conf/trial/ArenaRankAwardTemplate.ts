/*
 * Rows of rank awards, narrowed by type and then either listed for one group or searched for the
 * band around a rank.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a range of ranks brings. */
export class ArenaRankAwardTemplate extends Template {
  id = 0;
  /** 1 arena, 2 area arena. */
  type = 0;
  /** 1 daily, 2 weekly. */
  group = 0;
  floorRank = 0;
  /** -1: no end. */
  ceilRank = 0;
  level = 0;
  star = 0;
  awards: AwardItem[] = [];

  static getAwardList(group: number, type: number): ArenaRankAwardTemplate[] {
    return GameConfig.getGroup('arenaRankAward', 'type', type).filter((one) => one.group === group);
  }

  static getTemplateByRank(rank: number, type: number): ArenaRankAwardTemplate | null {
    // The first band that holds the rank wins, so row order decides where bands overlap.
    return GameConfig.getGroup('arenaRankAward', 'type', type).find((band) => band.holds(rank)) ?? null;
  }

  getTemplateId(): number {
    return this.id;
  }

  getLevelName(): string {
    return GameConfig.getArenaRankLevelTemplate(this.level)?.name ?? '';
  }

  holds(rank: number): boolean {
    // Both ends count: floorRank 4 with ceilRank 10 takes 4 and 10 but not 11.
    return rank >= this.floorRank && (this.ceilRank < 0 || rank <= this.ceilRank);
  }
}
