import type { Game } from '@/model/meta/tournament/FinalsRecords';
import type { FinalsMatchCmd } from '../../commands';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { FinalsMatchView } from './FinalsMatchView';
import { serviceOf } from './serviceOf';

export class FinalsMatchViewMediator extends TournamentPopupMediator<FinalsMatchView, FinalsMatchCmd> {
  /** The player comes back to it from each game. */
  override hideWhenShowFight = true;
  protected readonly service = serviceOf(this.command.context);

  override onRegister(): void {
    super.onRegister();
    const { match } = this.command.context;
    this.view.on('SELECT_RECORD', this, ({ round, fightRecordId }: Game) =>
      this.service.loadGame(match, round, fightRecordId),
    );
  }
}
