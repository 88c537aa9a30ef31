import { DateUtil } from '@/utils/DateUtil';
import { LuckRecord } from './LuckRecord';

/** When the player has played the games of the festival, and taken what a game a day brings. */
export abstract class GameRecord extends LuckRecord {
  /** The last tile game. */
  festivalGameTime = 0;
  festivalGameAwardTime = 0;
  airWarAwardTime = 0;

  hasTakenGameAward(): boolean {
    return DateUtil.isToday(this.festivalGameAwardTime);
  }

  hasTakenAirWarAward(): boolean {
    return DateUtil.isToday(this.airWarAwardTime);
  }
}
