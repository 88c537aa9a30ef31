import type { InvitationView } from '@/component';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { ApexService } from '@/model/service/activity/ApexService';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';

export class ApexBeInviteViewMediator extends TournamentPopupMediator<InvitationView> {
  override closeWhenPopup = false;
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('E_JOIN', this, ({ teamId }: TeamInviteInfo) => service.joinTeamByInvite(teamId));
    view.on('E_REFUSE', this, ({ teamId }: TeamInviteInfo) => service.refuseInvite(teamId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APEX_TEAM_NOTIFY_INVITEVIEW', () => this.removeMediator(this));
  }
}
