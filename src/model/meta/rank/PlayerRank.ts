import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** A place in a rank list and who holds it. */
export class PlayerRank extends Updater {
  /** 0 or below: nobody holds the place. */
  profileId = 0;
  /** The rank type. */
  type = 0;
  rank = 0;
  name = '';
  score = 0;
  /** A ready text beside him, in ranks that have one. */
  content = '';
  level = 0;
  avatar = 0;
  avatarBox = 0;
  bodyAssets = 0;

  static create(type: number, record: Partial<PlayerRank>): PlayerRank {
    const entry = new PlayerRank();
    entry.setData(record);
    entry.type = type;
    return entry;
  }

  /** The score in words, for ranks that don't go by combat power. */
  getContent(): string {
    const pattern = GameConfig.getRankTemplate(this.type)?.content ?? '{0}';
    return pattern.replace('{0}', () => String(this.score));
  }
}
