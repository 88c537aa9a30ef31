/*
 * Puts the dragon scores on the shared board. The getter renames rank to place and reads myInfo
 * afresh each time.
 */
import { GameData } from '@/model/meta/GameData';
import { ScoreRankView } from '../ScoreRankView';

export class DragonScoreRankView extends ScoreRankView {
  protected readonly board = GameData.dragonData;

  protected get own() {
    const { rank: place, score } = this.board.myInfo;
    return { place, score };
  }
}
