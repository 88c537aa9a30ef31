import type { SupportContext } from '../commands';
import type { GuessListView } from './GuessListView';
import { TournamentPopupMediator } from './TournamentPopupMediator';

const GUESS = 2;

export abstract class GuessListViewMediator<V extends GuessListView> extends TournamentPopupMediator<V> {
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('GUESS_CHAMPION', this, (id: number) => this.openSupport({ id, type: GUESS }));
    this.refresh();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.championNotice, this.refresh);
    this.onNotify('AREA_ACTIVITY_STAGE_CHANGE', this.refresh);
  }

  protected abstract openSupport(context: SupportContext): void;

  private refresh(): void {
    const { service } = this;
    this.view.draw(service.stage === service.guessStage);
  }
}
