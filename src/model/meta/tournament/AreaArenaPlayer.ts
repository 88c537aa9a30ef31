import { ArenaPlayer, type ArenaPlayerRecord } from '@/model/meta/trial/ArenaPlayer';

export type AreaArenaPlayerRecord = ArenaPlayerRecord & Pick<AreaArenaPlayer, 'sid'> & { attacklocked?: boolean };

/** Whoever holds a rank of the ladder between the servers. */
export class AreaArenaPlayer extends ArenaPlayer {
  /** The number of his server. */
  sid = 0;
  /** Somebody is fighting him. */
  attacklocked = false;

  static override create(record: AreaArenaPlayerRecord): AreaArenaPlayer {
    const player = new AreaArenaPlayer();
    player.setData(record);
    return player;
  }
}
