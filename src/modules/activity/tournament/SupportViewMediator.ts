import type { TournamentService } from '@/model/service/activity/tournament/TournamentService';
import { AbstractPopupMediator } from '@/view';
import type { SupportView } from './SupportView';

export abstract class SupportViewMediator<V extends SupportView> extends AbstractPopupMediator<V> {
  override closeOtherPopup = false;
  override hideWhenShowFight = true;

  protected abstract readonly service: TournamentService;

  override onRegister(): void {
    const { view } = this;
    view.freeBtn.on('click', this, () => this.choose(false));
    view.consumeBtn.on('click', this, () => this.choose(true));
    view.layout();
    super.onRegister();
  }

  /** The server decides; the popup is done. */
  private choose(isPaid: boolean): void {
    const { view, service } = this;
    const option = view.getOption(isPaid);
    if (option && view.isCheer) service.support(view.playerId, option);
    else if (option) service.champion(view.playerId, option);
    this.removeMediator(this);
  }
}
