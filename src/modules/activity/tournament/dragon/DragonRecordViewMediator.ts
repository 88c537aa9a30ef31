/*
 * Redraws the popup of fight records whenever their list is announced. The view is handed nothing,
 * so it has to find the records by itself.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { DragonRecordView } from './DragonRecordView';

export class DragonRecordViewMediator extends TournamentPopupMediator<DragonRecordView> {
  protected readonly service = this.getService(DragonService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DRAGON_RECORD_LIST', () => this.view.draw());
  }
}
