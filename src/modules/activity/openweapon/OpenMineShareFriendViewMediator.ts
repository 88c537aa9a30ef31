import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { PrivateChatService } from '@/model/service/common/social/PrivateChatService';
import { AbstractPopupMediator } from '@/view';
import type { OpenMineShareFriendView } from './OpenMineShareFriendView';

export class OpenMineShareFriendViewMediator extends AbstractPopupMediator<OpenMineShareFriendView> {
  override closeWhenPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.relationData);
    view.on('E_SHARE', this, (id: number) => this.getService(OpenWeaponService).doShareToFriend(id, view.mineId));
    view.on('PRIVATE_CHAT', this, (id: number) => this.getService(PrivateChatService).startPrivateChat(id));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.removeMediator(this));
  }
}
