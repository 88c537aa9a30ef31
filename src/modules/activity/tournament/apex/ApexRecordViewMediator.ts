import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { ApexRecordView } from './ApexRecordView';

export class ApexRecordViewMediator extends TournamentPopupMediator<ApexRecordView> {
  protected readonly service = this.getService(ApexService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_RECORD_LIST', () => this.view.draw());
  }
}
