import type { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { AbstractPopupMediator } from '@/view';
import type { GuMuFriendView, GuMuInvitedView } from './partners';

export class GuMuFriendViewMediator extends AbstractPopupMediator<GuMuFriendView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GuMotherService);
    view.on('GUMU_FRIEND_INVITE', service, service.sendGuMuInfoToFriend);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_MATCH_SUCC', this.closeHandler);
  }
}

export class GuMuInvitedViewMediator extends AbstractPopupMediator<GuMuInvitedView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GuMotherService);
    view.on('GUMU_INVITE_OK', null, ({ profileId }: GuMuInfo) => service.operateGuMuInvite(profileId, true));
    view.on('GUMU_INVITE_NO', null, ({ profileId }: GuMuInfo) => service.operateGuMuInvite(profileId, false));
    view.clearBtn.on('click', service, service.clearInviteList);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_INVITE_LIST_REFRESH', () => this.view.draw());
  }
}
