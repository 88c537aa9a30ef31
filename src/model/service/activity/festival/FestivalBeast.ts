import { FestivalEggs } from './FestivalEggs';

/** The beast of the festival. Its codes begin at 65801. */
export abstract class FestivalBeast extends FestivalEggs {
  getMonsterStageAwardData(): void {}

  getMonsterTotalAwards(): void {}

  getMonsterAttData(): void {}

  checkMonster(): void {}

  resetMonsterData(): void {}

  finishMonster(): void {}
}
