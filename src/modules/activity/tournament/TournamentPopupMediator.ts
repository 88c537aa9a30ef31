import type { Command } from '@/core/mvc';
import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import type { AbstractPopup } from '@/view';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';

/** Drives a popup over the hub of a tournament. It ends with the run, as the hub does. */
export abstract class TournamentPopupMediator<
  V extends AbstractPopup,
  K extends Command | undefined = Command | undefined,
> extends ActivityScreenMediator<V, K> {
  override closeOtherPopup = false;

  protected abstract readonly service: TournamentService;

  protected override get activity() {
    return this.service.activity;
  }
}
