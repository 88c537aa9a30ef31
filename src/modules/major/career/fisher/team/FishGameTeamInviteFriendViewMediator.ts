/*
 * Lets the player invite friends into his contest team, filling the common friends' view from the
 * relation data.
 */
import type { InviteFriendView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { AbstractPopupMediator } from '@/view';

export class FishGameTeamInviteFriendViewMediator extends AbstractPopupMediator<InviteFriendView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.relationData);
    view.on('ON_INVITE', this, this.onInvite);
    // Sent at each opening, after the view has its friends.
    this.notify('FISH_CONTEST_TEAM_POINT_CLOSE_TIP');
  }

  /**
   * Without a team there is nothing to invite to, so the tap has no effect.
   */
  private onInvite(profileId: number): void {
    if (GameData.contestData.fishTeam) this.getService(FishContestService).inviteFriend(profileId);
  }
}
