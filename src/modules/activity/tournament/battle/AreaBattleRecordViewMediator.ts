import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { AreaBattleRecordView } from './AreaBattleRecordView';

export class AreaBattleRecordViewMediator extends TournamentPopupMediator<AreaBattleRecordView> {
  protected readonly service = this.getService(BattleService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_BATTLE_RECORD_LIST', () => this.view.draw());
  }
}
