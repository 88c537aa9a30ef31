import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import { AbstractPopupMediator } from '@/view';
import type { WorshipView } from './WorshipView';

export abstract class WorshipViewMediator<V extends WorshipView> extends AbstractPopupMediator<V> {
  override closeOtherPopup = false;

  protected abstract readonly service: TournamentService;

  override onRegister(): void {
    super.onRegister();
    this.view.on('THUMB_CLICK', null, (id: number) => this.service.worship(id));
    this.view.layout();
  }
}
