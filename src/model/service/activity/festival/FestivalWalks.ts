import { FestivalGames } from './FestivalGames';
import { REMOTE } from './FestivalLogins';

/** Places to find by their pictures. Its codes begin at 66051. */
export abstract class FestivalWalks extends FestivalGames {
  checkFestivalWalk(): void {}

  checkFestivalWalkTip(): void {}

  finishFestivalWalk(walkId: number): void {
    this.rpcOnce(REMOTE, 'finishFestivalWalk', [walkId]);
  }
}
