import { BattleTargetTemplate } from '@/conf/tournament/BattleTargetTemplate';
import { GameData } from '@/model/meta/GameData';
import { FinalsGroupView } from '../FinalsGroupView';

export class AreaBattleFinalsGroupView extends FinalsGroupView {
  protected readonly data = GameData.battleData;

  protected getRoundName(type: number): string {
    return BattleTargetTemplate.getRoundName(type);
  }
}
