import type { SupportView } from './SupportView';
import { TournamentPopupMediator } from './TournamentPopupMediator';

export abstract class SupportViewMediator<V extends SupportView> extends TournamentPopupMediator<V> {
  override hideWhenShowFight = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.freeBtn.on('click', this, () => this.choose(false));
    view.consumeBtn.on('click', this, () => this.choose(true));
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
