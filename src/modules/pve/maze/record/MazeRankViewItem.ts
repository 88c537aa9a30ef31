import { type Ranked, RankRow, rankedPlayer } from '@/component';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';

export const describeFinisher = (entry: PlayerRank): Ranked =>
  rankedPlayer(entry, entry.score ? entry.getContent() : '', GameResource.fill('{0}級', entry.level));

export class MazeRankViewItem extends RankRow<PlayerRank> {
  protected describe = describeFinisher;
}
