import { TournamentPopupMediator } from './TournamentPopupMediator';
import type { WorshipView } from './WorshipView';

export abstract class WorshipViewMediator<V extends WorshipView> extends TournamentPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('THUMB_CLICK', null, (id: number) => this.service.worship(id));
  }
}
