import { FestivalLuck } from './FestivalLuck';

/** The tile game and the air war. Its codes begin at 66001. */
export abstract class FestivalGames extends FestivalLuck {
  checkRemoveFloorTip(): void {}

  resetFestivalRemoveFloor(): void {}

  checkAirWarTip(): void {}
}
