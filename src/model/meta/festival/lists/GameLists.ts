import { FestivalAirWar } from '../FestivalAirWar';
import type { FestivalRemoveFloor } from '../FestivalRemoveFloor';
import { LuckLists } from './LuckLists';

/** The tile game and the air war. */
export abstract class GameLists extends LuckLists {
  /** Null until the server has told of it. */
  removeFloor: FestivalRemoveFloor | null = null;
  getAirWar = new FestivalAirWar();
}
