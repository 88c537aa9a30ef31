import { GameData } from '@/model/meta/GameData';
import { TeamService } from '@/model/service/pve/trial/TeamService';
import { AbstractPopupMediator } from '@/view';
import type { TeamPointInviteFriendView } from './TeamPointInviteFriendView';

export class TeamPointInviteFriendViewMediator extends AbstractPopupMediator<TeamPointInviteFriendView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.relationData);
    view.on('ON_INVITE', this, this.onInvite);
    this.notify('TEAM_POINT_CLOSE_TIP');
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ['TEAM_KICKED', 'TEAM_DISMISSED', 'RECONNECTED'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  private onInvite(profileId: number): void {
    const { team } = GameData.teamPointData;
    if (team) this.getService(TeamService).inviteFriend(profileId, team.teamTemplateId);
  }
}
