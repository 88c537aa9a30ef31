import type { AwardItem } from '@/conf/item/AwardItem';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** A kind of rank list. */
export class RankTemplate extends Template {
  id = 0;
  title = '';
  /** Its place in the rank hall. */
  order = 0;
  /** How a score reads, with {0} for the number. */
  content = '{0}';
  /** Across all servers. */
  area = false;
  /** Shown in the rank hall. */
  list = false;
  /** What must be open for it. */
  feature = 0;
}

/** An award that a whole server earns by its ranks. */
export class RankGoalTemplate extends Template {
  id = 0;
  rankId = 0;
  /** What the best of the server has to reach. */
  score = 0;
  desc = '';
  awards: AwardItem[] = [];
}

export const rankSheets = {
  getRankTemplate: sheet(() => RankTemplate),
  getRankGoalTemplate: sheet(() => RankGoalTemplate),
};
