import type { InviteFriendView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { ApexTeamMediator } from './ApexTeamMediator';

export class ApexInviteFriendViewMediator extends ApexTeamMediator<InviteFriendView> {
  override closeWhenPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view, teams } = this;
    view.setData(GameData.relationData);
    view.on('ON_INVITE', this, (profileId: number) => GameData.apexData.myTeam && teams.inviteFriend(profileId));
  }
}
