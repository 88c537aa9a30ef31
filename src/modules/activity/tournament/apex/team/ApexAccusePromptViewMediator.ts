import { ApexAccusePromptCmd } from '../../../commands';
import type { ApexAccusePromptView } from './ApexAccusePromptView';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexAccusePromptViewMediator extends ApexTeamMediator<ApexAccusePromptView, ApexAccusePromptCmd> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;

  /** Whoever else has wished to lead meanwhile. */
  private readonly waiting: ApexAccusePromptCmd['context'][] = [];

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_AUTO_AGREE', this, this.agree);
    view.agreeBtn.on('click', this, this.agree);
    view.refuseBtn.on('click', this, this.closeHandler);
  }

  override onStartAgain(wish: ApexAccusePromptCmd['context']): void {
    const known = [this.view.wish, ...this.waiting];
    if (!known.some(({ profileId }) => profileId === wish.profileId)) this.waiting.push(wish);
  }

  private agree(): void {
    this.teams.apexAppoint(this.view.wish.profileId);
    this.removeMediator(this);
  }

  /** Whoever closes it refuses, too. */
  override closeHandler(): void {
    super.closeHandler();
    for (const wish of this.waiting) ApexAccusePromptCmd.start(wish);
  }
}
