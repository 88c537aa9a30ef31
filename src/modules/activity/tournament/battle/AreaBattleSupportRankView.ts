import { GameData } from '@/model/meta/GameData';
import { GuessListView } from '../GuessListView';

export class AreaBattleSupportRankView extends GuessListView {
  protected readonly data = GameData.battleData;
}
