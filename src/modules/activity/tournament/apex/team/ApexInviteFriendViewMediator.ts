import type { InviteFriendView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { ApexService } from '@/model/service/activity/ApexService';
import { TournamentPopupMediator } from '../../TournamentPopupMediator';

export class ApexInviteFriendViewMediator extends TournamentPopupMediator<InviteFriendView> {
  override closeWhenPopup = false;
  override hideNavigator = false;
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.setData(GameData.relationData);
    view.on('ON_INVITE', this, (profileId: number) => service.data.myTeam && service.inviteFriend(profileId));
  }
}
