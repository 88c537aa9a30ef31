import { EXPERIENCE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { lineupOf } from '../resultPictures';
import { FightResultInfoWinView } from './FightResultInfoWinView';
import { fitRow } from './fitRow';
import { shareExperience } from './shareExperience';

const CELL_WIDTH = 100;
const CELL_GAP = 24;

/** A fight of the story, and the experience that it has brought to each hero. */
export class FightResultPveWinView extends FightResultInfoWinView {
  awardExp = 0;

  protected override drawDetails(): void {
    this.awardExp = this.awardItems.find(({ id }) => id === EXPERIENCE)?.getNum() ?? 0;
    const side = lineupOf(this.record);
    shareExperience(side, this.awardExp, GameData.globalInfo.topLevel);
    const heroes = side.warriorList.filter((warrior) => warrior.getTemplate());
    fitRow(this.warriorList, heroes.length, CELL_WIDTH, CELL_GAP);
    this.warriorList.array = heroes;
  }
}
