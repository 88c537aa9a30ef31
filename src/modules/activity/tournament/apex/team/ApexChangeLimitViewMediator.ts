import type { ApexChangeLimitView } from './ApexChangeLimitView';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexChangeLimitViewMediator extends ApexTeamMediator<ApexChangeLimitView> {
  override onRegister(): void {
    super.onRegister();
    this.view.createBtn.on('click', this, this.onChange);
  }

  private onChange(): void {
    const { limitId } = this.view.limits;
    if (!limitId) return;
    this.teams.changeFcLimit(limitId);
    this.closeHandler();
  }
}
