import { GameData } from '@/model/meta/GameData';
import { GuessListView } from '../GuessListView';

export class ApexSupportRankView extends GuessListView {
  protected readonly data = GameData.apexData;
}
