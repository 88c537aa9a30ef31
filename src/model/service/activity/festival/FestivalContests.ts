import { FestivalWares } from './FestivalWares';

/** The snowman and the tree, which a whole server grows. Its codes begin at 65501. */
export abstract class FestivalContests extends FestivalWares {
  getSnowManStageList(): void {}

  checkSnowMan(): void {}

  resetSnowMan(): void {}

  getTreeStageList(): void {}

  checkTree(): void {}

  resetTree(): void {}
}
