import type { InvitationView } from '@/component';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexBeInviteViewMediator extends ApexTeamMediator<InvitationView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view, teams } = this;
    view.on('E_JOIN', this, ({ teamId }: TeamInviteInfo) => teams.joinTeamByInvite(teamId));
    view.on('E_REFUSE', this, ({ teamId }: TeamInviteInfo) => teams.dropInvite(teamId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_TEAM_NOTIFY_INVITE_VIEW', () => this.removeMediator(this));
  }
}
