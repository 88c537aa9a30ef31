import { GameData } from '@/model/meta/GameData';
import { FinalsGroupView } from '../FinalsGroupView';

export class AreaBattleFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.battleData;
}
