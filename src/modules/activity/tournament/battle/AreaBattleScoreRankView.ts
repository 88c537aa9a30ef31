import { GameData } from '@/model/meta/GameData';
import { ScoreRankView } from '../ScoreRankView';

export class AreaBattleScoreRankView extends ScoreRankView {
  protected readonly board = GameData.battleData;

  protected get own() {
    const { myBattlePreRank: place, myBattlePreScore: score } = this.board;
    return { place, score };
  }
}
