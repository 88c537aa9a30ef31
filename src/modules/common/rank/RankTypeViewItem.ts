import { type Ranked, RankRow, rankedPlayer } from '@/component';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { scoreOf } from './rankRules';

export const describePlayer = (entry: PlayerRank): Ranked => rankedPlayer(entry, scoreOf(entry));

/** A player below the podium. */
export class RankTypeViewItem extends RankRow<PlayerRank> {
  protected describe = describePlayer;
}
