import type { ApexAccusePromptView } from './ApexAccusePromptView';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexAccusePromptViewMediator extends ApexTeamMediator<ApexAccusePromptView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_AUTO_AGREE', this, this.agree);
    view.agreeBtn.on('click', this, this.agree);
    view.refuseBtn.on('click', this, () => this.removeMediator(this));
  }

  private agree(): void {
    this.teams.apexAppoint(this.view.wish.profileId);
    this.removeMediator(this);
  }
}
