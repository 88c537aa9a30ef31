/*
 * Joins the same round to the game before the login, and leaves the rest to PreLoginGameMediator.
 * The round must end with the view, because it listens at the Facade.
 */
import { PreLoginGameMediator } from '../PreLoginGameMediator';
import { NotWhiteRound } from './NotWhiteRound';
import type { NotWhiteView } from './NotWhiteView';

/** White tiles before the login. */
export class PreNotWhiteViewMediator extends PreLoginGameMediator<NotWhiteView> {
  private round!: NotWhiteRound;

  override onRegister(): void {
    super.onRegister();
    this.round = new NotWhiteRound(this.view);
  }

  override onRemove(): void {
    this.round.end();
    super.onRemove();
  }
}
