/*
 * Passes the player's answer to an invitation on to the contest service. The view raises the
 * events with the whole invitation, of which only the team's id is needed.
 */
import type { InvitationView } from '@/component';
import type { TeamInviteInfo } from '@/model/meta/career/FishTeam';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { AbstractPopupMediator } from '@/view';

export class FishGameBeInviteViewMediator extends AbstractPopupMediator<InvitationView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    const contest = this.getService(FishContestService);
    super.onRegister();
    view.on('E_JOIN', this, ({ teamId }: TeamInviteInfo) => contest.joinTeamById(teamId));
    view.on('E_REFUSE', this, ({ teamId }: TeamInviteInfo) => contest.refuseInvite(teamId));
  }

  override listNotify(): void {
    super.listNotify();
    // The popup removes itself on this notification, whichever way the invitation was settled.
    this.onNotify('FISH_CONTEST_TEAM_NOTIFY_INVITE_VIEW', () => this.removeMediator(this));
  }
}
