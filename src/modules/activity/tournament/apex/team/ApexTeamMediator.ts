import type { Command } from '@/core/mvc';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexTeamService } from '@/model/service/activity/tournament/ApexTeamService';
import type { AbstractPopup } from '@/view';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';

/** Drives a popup about teams. */
export abstract class ApexTeamMediator<
  V extends AbstractPopup,
  K extends Command | undefined = Command | undefined,
> extends TournamentPopupMediator<V, K> {
  protected readonly service = this.getService(ApexService);
  protected readonly teams = this.getService(ApexTeamService);
}
