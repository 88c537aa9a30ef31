/*
 * Connects the invitation list to TeamService. Joining sends the team and the stage, refusing only
 * the team. Neither handler changes the list itself; the view redraws when the data reports an
 * update.
 */
import { GameData } from '@/model/meta/GameData';
import type { TeamPointData } from '@/model/meta/trial/TeamPointData';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractPopupMediator } from '@/view';
import type { TeamPointBeInviteView } from './TeamPointBeInviteView';

type Invitation = TeamPointData['inviteList'][number];

export class TeamPointBeInviteViewMediator extends AbstractPopupMediator<TeamPointBeInviteView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const teams = this.getService(TeamService);
    view.setData(GameData.teamPointData);
    view.on('E_JOIN', this, ({ teamId, templateId }: Invitation) => teams.joinTeamByInvite(teamId, templateId));
    view.on('E_REFUSE', this, ({ teamId }: Invitation) => teams.refuseInvite(teamId));
  }

  override listNotify(): void {
    super.listNotify();
    // The mediator removes itself on this notice, whether or not an invitation was answered.
    this.onNotify('TEAM_NOTIFY_INVITE_VIEW', () => this.removeMediator(this));
  }
}
