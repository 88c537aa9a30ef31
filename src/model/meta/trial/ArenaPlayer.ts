import { type Fields, Updater } from '@/model/meta/Updater';

export type ArenaPlayerRecord = Required<Pick<ArenaPlayer, 'id' | 'rank' | 'name'>> & Fields<ArenaPlayer>;

/** Whoever holds a rank of a ladder. */
export class ArenaPlayer extends Updater {
  id = 0;
  rank = 0;
  name = '';
  level = 0;
  fc = 0;
  bodyAssets = 0;
  avatar = 0;
  avatarBox = 0;

  static create(record: ArenaPlayerRecord): ArenaPlayer {
    const player = new ArenaPlayer();
    player.setData(record);
    return player;
  }
}
