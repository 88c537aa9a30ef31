import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalAirWar } from './FestivalAirWar';
import type { FestivalRemoveFloor } from './FestivalRemoveFloor';

/** The tile game and the air war, when the player has played them, and taken what a game a day brings. */
export class FestivalGames extends Updater {
  /** Null until the server has told of it. */
  removeFloor: FestivalRemoveFloor | null = null;
  readonly getAirWar = new FestivalAirWar();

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
