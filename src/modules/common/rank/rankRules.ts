import type { Score } from '@/component';
import { CommonRuleView } from '@/core/ui';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';

export const CLAN_RANK = 4;

const USUAL_RULE = 503;
const rules: Record<number, number> = {
  1: 501,
  2: 502,
  [CLAN_RANK]: 504,
  22: 803,
  31: 804,
  41: 4602,
  42: 4603,
  43: 4605,
  44: 4604,
  45: 4607,
  46: 4606,
  47: 4608,
  49: 4609,
  51: 6603,
  52: 4009,
  53: 805,
  54: 806,
};

export const showRankRule = (type: number) => CommonRuleView.alert(rules[type] ?? USUAL_RULE);

/** Whether the score of a rank type is combat power. */
const isByPower = (type: number) => type === 3 || (type >= 41 && type <= 49);

/** What counts in the rank. */
export const scoreOf = (entry: PlayerRank): Score =>
  isByPower(entry.type) ? { power: entry.score } : entry.getContent();
