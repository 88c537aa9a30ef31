import { LuckLists } from './LuckLists';

/** The records of the tile game and the air war. */
export abstract class GameLists extends LuckLists {
  removeFloor: any = null;
  getAirWar: any = null;
}
