/*
 * Feeds the shared list of guesses with the dragon data.
 */
import { GameData } from '@/model/meta/GameData';
import { GuessListView } from '../GuessListView';

export class DragonSupportRankView extends GuessListView {
  protected readonly data = GameData.dragonData;
}
