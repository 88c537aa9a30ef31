import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';
import { isByPower } from './rankRules';

/** What counts in the rank, for a line of a list. */
export const scoreText = (entry: PlayerRank) =>
  isByPower(entry.type) ? `戰力 ${GameResource.getFcNumber(entry.score)}` : entry.getContent();
