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
    const agree = () => (this.hasLeft ? this.closeHandler() : this.teams.apexAppoint(view.wish.profileId));
    view.on('E_AUTO_AGREE', this, agree);
    view.agreeBtn.on('click', this, agree);
    view.refuseBtn.on('click', this, this.closeHandler);
  }

  /** Nothing comes of it any more. */
  private get hasLeft(): boolean {
    const { myTeam } = this.service.data;
    return !!myTeam && !myTeam.memberList.some(({ profileId }) => profileId === this.view.wish.profileId);
  }

  /** It stays until another one leads: the server may refuse, and whoever else has wished to lead still waits then. */
  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_TEAM_UPDATE', () => this.service.data.myTeam?.isLed === false && this.removeMediator(this));
  }

  override onStartAgain(wish: ApexAccusePromptCmd['context']): void {
    const known = [this.view.wish, ...this.waiting];
    if (!known.some(({ profileId }) => profileId === wish.profileId)) this.waiting.push(wish);
  }

  /** Whoever closes it refuses, too. */
  override closeHandler(): void {
    super.closeHandler();
    for (const wish of this.waiting) ApexAccusePromptCmd.start(wish);
  }
}
