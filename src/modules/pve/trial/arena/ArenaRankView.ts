import { PodiumStand } from '@/component/rank/PodiumStand';
import { rankedPlayer } from '@/component/rank/Ranked';
import type { ArenaPlayer } from '@/model/meta/trial/ArenaPlayer';

/** One of the arena's three best. */
export class ArenaRankView extends PodiumStand {
  constructor(place: number, width: number, height: number) {
    super(place, width, height);
    this.setData(undefined);
  }

  setPlayer(player: ArenaPlayer | null): void {
    this.setData(player && rankedPlayer({ ...player, profileId: player.id }, { power: player.fc }));
  }
}
