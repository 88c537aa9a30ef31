import { ApexService } from '@/model/service/activity/tournament/ApexService';
import type { AbstractPopup } from '@/view';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';

/** For popups that only tell something of a partner. */
export class ApexInfoMediator extends TournamentPopupMediator<AbstractPopup> {
  protected readonly service = this.getService(ApexService);
}
